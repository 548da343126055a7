using System.Numerics;

namespace CardEngine;

/// <summary>Melds in several rows. If they don't fit and can't be scrolled, all become smaller, step by step.</summary>
public partial class MeldFieldScript
{
    public bool multipleRows;

    /// <summary>From row to row.</summary>
    public float rowsMaxDiff = 1;

    /// <summary>A meld takes at least so much of a row.</summary>
    public float containerWidthToReserve = 1.5f;

    public float currentlyUsedScale = 1;
    public List<MeldFieldItemInfo> itemsInfoList = [];

    private const int MostPasses = 5;
    private const float ScaleStep = 0.1f;

    /// <summary>Breaks the melds into rows anew.</summary>
    public void UpdateItemsInfoList()
    {
        if (!multipleRows)
            return;
        while (itemsInfoList.Count < myCards.Count)
            itemsInfoList.Add(default);
        var held = FindHeldMeld();
        for (var pass = 0; pass < MostPasses; pass++)
        {
            currentlyUsedScale = 1 - ScaleStep * pass;
            var lastRow = BreakIntoRows(held);
            if (IsScrollableMeldsEnabled() || rowsMaxDiff * lastRow * currentlyUsedScale <= -LowestRow)
                return;
        }
    }

    /// <summary>The meld below the finger that drags, and what follows it in its row, do not jump to the next row.</summary>
    private int BreakIntoRows(int held)
    {
        var scale = currentlyUsedScale;
        var (row, along, heldRow) = (0, 0f, -1);
        for (var i = 0; i < myCards.Count; i++)
        {
            if (!myCards[i].Exists())
                continue;
            if (i == held)
                heldRow = row;
            var isEmpty = IsPileEmpty(i);
            var width = scale * (isEmpty ? containerWidthToReserve : Math.Max(GetPileSize(myCards[i]).X, containerWidthToReserve));
            var goesOn = along + width < containersSpaceWidth || row == heldRow && itemsInfoList[i].rowNr == row;
            var (itsRow, itsPlace) = goesOn ? (row, along) : (row + 1, 0);
            itemsInfoList[i] = new MeldFieldItemInfo
            {
                rowNr = itsRow,
                verticalOffset = rowsMaxDiff * itsRow * scale,
                rowHorOffset = itsPlace,
                width = isEmpty ? 0 : width,
                scale = new Vector3(scale, scale, 1),
            };
            if (!isEmpty)
                (row, along) = (itsRow, itsPlace + width + containersMaxDiffWidth * scale);
        }
        return row;
    }

    private int FindHeldMeld() => CardGraphicsControllerScript.Instance is { isDraggingCards: true } table && table.itemHit.OrNone() is { } hit
        ? Enumerable.Range(0, myCards.Count).FirstOrDefault(i => DoesCardBelongToMyPile(i, hit), -1)
        : -1;

    private MeldFieldItemInfo InfoOf(int containerNr)
    {
        if (containerNr >= itemsInfoList.Count)
            UpdateItemsInfoList();
        return itemsInfoList.ElementAtOrDefault(containerNr);
    }
}
