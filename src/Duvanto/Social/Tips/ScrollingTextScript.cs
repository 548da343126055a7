using System.Numerics;

namespace Duvanto;

/// <summary>
/// Lets a tip run from the right to the left, as often in a row as there is room, with a picture before each. The row goes on without a gap.
/// </summary>
public sealed partial class ScrollingTextScript : HintsDisplay
{
    /// <summary>Shown and hidden with the tips. Never this component's own object: it would switch itself off.</summary>
    public SceneObject? mainObj;

    /// <summary>The strip in which the row is seen.</summary>
    public SceneObject? maskParentObj;

    // The first ones of the row, and the templates of all others.
    public Label? textObj;
    public SceneObject? intervalObj;

    /// <summary>Units a second.</summary>
    public float scrollSpeed = 10;

    public List<Label> textObjsList = [];
    public List<SceneObject> intervalObjsList = [];

    public RectArea? myRectTransform;

    // As they were at first.
    public float baseRectHeight;
    public Vector2 intervalBaseSize;

    public float displayFieldWidth;
    public float displayFieldHalfWidth;
    public float textFieldWidth;
    public float textFieldHalfWidth;
    public float imageWidth;
    public float imageHalfWidth;
    public float textImagePairWidth;
    public float textImagePairHalfWidth;

    /// <summary>Where a new tip starts.</summary>
    public float moveStartWidth;

    /// <summary>Where the first one of the row has gone, and the next one becomes the first.</summary>
    public float moveEndWidth;

    /// <summary>Of the first picture, seen from the middle of the strip.</summary>
    public float currentMainTextXOffset;

    public bool inMotion;

    protected override void OnCreated()
    {
        (isWorking, inMotion, currentMainTextXOffset) = (true, false, moveStartWidth);
        textObj = Given(textObj, nameof(textObj), Object.GetBelow<Label>(inactiveToo: true));
        mainObj = Given(mainObj, nameof(mainObj), Object);
        if (!textObj.Exists())
        {
            Log.Error($"{nameof(ScrollingTextScript)}: no textObj was found to display tips");
            isWorking = false;
            return;
        }
        ReInitInternalVars();
        mainObj!.SetActive(false);
    }

    protected override void OnStart()
    {
        mainObj!.SetActive(false);
        ShowFirstHint();
    }

    protected override void OnFrame()
    {
        if (!isWorking || !inMotion)
            return;
        currentMainTextXOffset -= Time.Delta * scrollSpeed;
        Wrap();
        SetTextObjPositions();
    }

    /// <summary>Called by its name.</summary>
    public void OnLanguageChange(string newLangName)
    {
        SetTexts(CurrentHint(newLangName));
        ReCalcAllValues();
    }

    /// <summary>Called by its name, with the values of a layout.</summary>
    public void SetParams(Dictionary<string, float>? newParamsDictionary)
    {
        foreach (var (key, value) in newParamsDictionary ?? [])
            SetParam(key, value);
        ReCalcAllValues();
    }

    /// <summary>Only the height counts. The picture grows with it.</summary>
    public void SetParam(string key, float value)
    {
        if (key != "Height" || myRectTransform is null)
            return;
        myRectTransform.Size = myRectTransform.Size with { Y = value };
        intervalObj!.Rect!.Size = intervalBaseSize * (value / baseRectHeight);
    }

    public void SetTexts(string newValue) => textObjsList.ForEach(text => text.Text = newValue);

    protected override void ShowHint(string text)
    {
        SetTexts(text);
        ReInitInternalVars();
        currentMainTextXOffset = moveStartWidth;
        inMotion = true;
        SetTextObjPositions();
        mainObj!.SetActive(true);
    }

    private void Wrap()
    {
        if (currentMainTextXOffset < moveEndWidth)
            currentMainTextXOffset += textImagePairWidth;
    }
}
