using System.Numerics;

namespace CardEngine;

/// <summary>Where its melds lie, and how large they are there.</summary>
public partial class MeldFieldScript
{
    // Added to every place, except in a row that closes up.
    public float pilesExtraX;
    public float pilesExtraY;

    /// <summary>Of a meld; its height is that of a row.</summary>
    public Vector3 containersExpectedSize = new(1, 1.3f, 0);

    /// <summary>The least share of a meld that stays visible.</summary>
    public float containersMinVisiblePart = 0.2f;

    /// <summary>From meld to meld in a single row; between two melds in several.</summary>
    public float containersMaxDiffWidth = 0.8f;

    public float containerZMultiplier = -1;

    /// <summary>Melds shrink where they are scrolled out of the field.</summary>
    public bool scaleCardsOutOfBounds = true;

    /// <summary>They may leave it, and don't stop at its edge.</summary>
    public bool moveCardsOutOfBounds;

    /// <summary>From meld to meld in a row that closes up.</summary>
    private float SqueezedStep => Math.Min(containersMaxDiffWidth, containersSpaceWidth / (CountFilled(0, myCards.Count) + 1));

    /// <summary>The height of the last row that is seen.</summary>
    private float LowestRow => containersExpectedSize.Y - containersSpaceHeight;

    public override Vector3 CalcCardLocalPos(int containerNr, bool includeExtraOffset)
    {
        var before = CountFilled(0, containerNr);
        var depth = containerZMultiplier * (IsKept(containerNr) ? 1 : before + 1);
        if (multipleRows)
            return PlaceInRows(containerNr, depth);
        if (IsScrollableMeldsEnabled())
            return PlaceInScrolledRow(before, depth);
        var step = SqueezedStep;
        var isGap = IsPileEmpty(containerNr) && CountFilled(containerNr + 1, myCards.Count) > 0;
        return new Vector3(step * before + (isGap ? step / 2 : step) - containersSpaceWidth / 2, 0, depth);
    }

    public override Vector3 CalcCardLocalScale(BaseItemScript card) => FitToWidth(card);

    public override Vector3 CalcCardLocalScale(int containerNr)
    {
        var scale = FitToWidth(myCards[containerNr]);
        if (multipleRows)
            return scale * InfoOf(containerNr).scale * ShareInRows(containerNr);
        if (IsScrollableMeldsEnabled())
            return scale * ShareInScrolledRow(containerNr);
        var room = containersSpaceWidth / (CountFilled(0, myCards.Count) + 1);
        var needed = baseSize.X * containersMinVisiblePart;
        return room < needed ? scale * (room / needed) : scale;
    }

    private Vector3 PlaceInRows(int containerNr, float depth)
    {
        var info = InfoOf(containerNr);
        var height = -info.verticalOffset;
        if (IsScrollableMeldsEnabled())
        {
            height += scrollYOffset;
            if (!moveCardsOutOfBounds)
            {
                if (height < LowestRow)
                    depth = containerZMultiplier;
                height = Math.Max(Math.Min(height, 0), LowestRow);
            }
        }
        return new Vector3(
            pilesExtraX + info.rowHorOffset - containersSpaceWidth / 2 + baseSize.X / 2, height + pilesExtraY, depth);
    }

    private Vector3 PlaceInScrolledRow(int before, float depth)
    {
        var (place, first, last) = AlongScrolledRow(before);
        if (!moveCardsOutOfBounds)
        {
            // What stops at the end lies below what came before it.
            if (place > last && before > 0)
                depth -= 2 * containerZMultiplier;
            place = Math.Max(Math.Min(place, last), first);
        }
        return new Vector3(pilesExtraX + place - containersSpaceWidth / 2, pilesExtraY, depth);
    }

    private float ShareInRows(int containerNr)
    {
        if (!scaleCardsOutOfBounds || !IsScrollableMeldsEnabled())
            return 1;
        var height = scrollYOffset - InfoOf(containerNr).verticalOffset;
        return ShareWithin(height < LowestRow ? LowestRow - height : height, rowsMaxDiff);
    }

    private float ShareInScrolledRow(int containerNr)
    {
        if (!scaleCardsOutOfBounds)
            return 1;
        var (place, first, last) = AlongScrolledRow(CountFilled(0, containerNr));
        return ShareWithin(Math.Max(place - last, first - place), containersMaxDiffWidth);
    }

    /// <summary>A meld's place from the row's left end, and those of the first and the last one that are seen.</summary>
    private (float Place, float First, float Last) AlongScrolledRow(int before)
    {
        var first = containersMaxDiffWidth / 2;
        return (first + containersMaxDiffWidth * before + scrollXOffset, first, containersSpaceWidth - first);
    }

    /// <summary>What is left of something that lies so far outside.</summary>
    private static float ShareWithin(float outside, float goneAt) => outside <= 0 ? 1 : Math.Max(0, 1 - outside / goneAt);

    private bool IsKept(int containerNr) => myCards.ElementAtOrDefault(containerNr).OrNone() is { } meld && meld == lastEmptyMeld;

    private int CountFilled(int from, int to)
    {
        var count = 0;
        for (var i = from; i < to; i++)
            count += IsPileEmpty(i) ? 0 : 1;
        return count;
    }
}
