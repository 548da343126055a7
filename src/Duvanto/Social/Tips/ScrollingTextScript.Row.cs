using System.Numerics;

namespace Duvanto;

/// <summary>How long the row is, and where its parts stand.</summary>
public sealed partial class ScrollingTextScript
{
    /// <summary>After so many sizes that changed nothing, a wider box won't help.</summary>
    private const int MostUnchanged = 8;

    // The width of the box in which the text stands on one line is searched for.
    public float minTextFieldWidth = 500;
    public float maxTextFieldWidth = 3000;
    public float textWidthChangeStep = 100;

    public void ReCalcAllValues()
    {
        ReInitInternalVars();
        SetTextObjPositions();
        Wrap();
    }

    /// <summary>Measures everything anew.</summary>
    public void ReInitInternalVars()
    {
        ResetTextBoxesSizes();
        if (textObj!.Object.Parent != maskParentObj)
            textObj.Object.SetParent(maskParentObj);
        myRectTransform ??= Object.Rect;
        if (baseRectHeight == 0)
            baseRectHeight = myRectTransform!.Height;
        if (intervalBaseSize == Vector2.Zero)
            intervalBaseSize = intervalObj!.Rect!.Size;
        (displayFieldWidth, textFieldWidth, imageWidth) = (maskParentObj!.Rect!.Width, textObj.Rect.Width, intervalObj!.Rect!.Width);
        (displayFieldHalfWidth, textFieldHalfWidth, imageHalfWidth) = (displayFieldWidth / 2, textFieldWidth / 2, imageWidth / 2);
        textImagePairWidth = imageWidth + textFieldWidth;
        textImagePairHalfWidth = textImagePairWidth / 2;
        moveStartWidth = imageHalfWidth + imageWidth + displayFieldHalfWidth;
        moveEndWidth = -displayFieldHalfWidth - textFieldWidth - imageWidth;
        ReInitTextBoxes();
    }

    /// <summary>Makes as many copies as the strip has room for, and one more.</summary>
    public void ReInitTextBoxes()
    {
        foreach (var copy in textObjsList.Where(it => it != textObj))
            copy.Object.Destroy();
        foreach (var copy in intervalObjsList.Where(it => it != intervalObj))
            copy.Destroy();
        (textObjsList, intervalObjsList) = ([textObj!], [intervalObj!]);
        var count = MathF.Ceiling(displayFieldWidth / textImagePairWidth) + 1;
        for (var i = 1; i < count; i++)
        {
            textObjsList.Add(textObj!.Object.Copy(textObj.Object.Parent).Get<Label>()!);
            intervalObjsList.Add(intervalObj!.Copy(intervalObj.Parent));
        }
    }

    public void SetTextObjPositions()
    {
        for (var i = 0; i < textObjsList.Count; i++)
        {
            var place = textImagePairWidth * i + currentMainTextXOffset;
            intervalObjsList[i].LocalPosition = new Vector3(place, 0, 0);
            textObjsList[i].Object.LocalPosition = new Vector3(place + imageHalfWidth + textFieldHalfWidth, 0, 0);
        }
    }

    /// <summary>Finds the narrowest box in which the text stands on one line at its full size, as far as there is one.</summary>
    public void ResetTextBoxesSizes()
    {
        var text = textObj!;
        var (min, max, hadBestFit) = (text.BestFitMin, text.BestFitMax, text.BestFit);
        text.BestFit = true;
        var width = minTextFieldWidth + 20;
        var (lines, size, unchanged) = (-1, -1, 0);
        while (true)
        {
            (text.BestFitMin, text.BestFitMax) = (min <= 2 ? 2 : min - 1, max);
            text.Rect.Size = text.Rect.Size with { X = width };
            ResetBestFitField(text);
            var before = (lines, size);
            (lines, size) = (text.CachedLayout.LineCount, text.BestFitMax);
            unchanged = before == (lines, size) ? unchanged + 1 : 0;
            if (width >= maxTextFieldWidth)
            {
                width = Math.Min(width - textWidthChangeStep * unchanged, maxTextFieldWidth);
                break;
            }
            if (lines <= 1 && unchanged >= MostUnchanged)
            {
                width -= textWidthChangeStep * unchanged;
                break;
            }
            if (lines <= 1 && size >= max)
                break;
            width += textWidthChangeStep;
        }
        text.Rect.Size = text.Rect.Size with { X = width };
        (text.FontSize, text.BestFit, text.BestFitMin, text.BestFitMax) = (size, hadBestFit, min, max);
    }

    /// <summary>Sets the largest size to the one at which the text fits its box.</summary>
    public static void ResetBestFitField(Label text)
    {
        text.CachedLayout.Discard();
        if (!text.CachedLayout.Generate(text.Text, text.Settings(text.Rect.Size) with { ScaleFactor = 1 }))
            Log.Error("Failed to generate fit size");
        text.BestFitMax = (int)text.CachedLayout.ChosenSize;
    }
}
