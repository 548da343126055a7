using System.Text;

namespace CardEngine;

/// <summary>Writes into the log what the game has touched in this frame.</summary>
public partial class CardGraphicsInterfaceScript
{
    public void DebugShowItemsAffectedThisFrame() =>
        ShowList("Items affected this frame", CardGraphicsControllerScript.Instance?.itemsAffectedByLogicThisFrame);

    public void DebugShowContainersAffectedThisFrame() =>
        ShowList("Containers affected this frame", CardGraphicsControllerScript.Instance?.containersAffectedByLogicThisFrame);

    public void DebugShowItemMovedThisFrame() =>
        ShowList("Items moved this frame", CardGraphicsControllerScript.Instance?.itemsMovedByLogicThisFrame);

    public void DebugShowContainersWithCardsMovedThisFrame() =>
        ShowList("Containers with cards moved this frame", CardGraphicsControllerScript.Instance?.containersWithItemsMovedByLogicThisFrame);

    private static void ShowList(string what, IEnumerable<BaseItemScript>? items)
    {
        var text = new StringBuilder($"  -= {what} =-\n");
        foreach (var (place, item) in (items ?? []).Index())
            text.Append($"{place} - {item}\n");
        Log.Write(text.ToString());
    }
}
