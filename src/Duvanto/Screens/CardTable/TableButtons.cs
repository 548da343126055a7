using System.Globalization;

namespace Duvanto;

/// <summary>Shows what the player may press: how many cards there are to take, and at the end a new game.</summary>
public sealed class TableButtons : Component
{
    public SampleGameLogicScript? Game { get; set; }

    public SceneObject? Take { get; set; }

    public Label? TakeNumber { get; set; }

    public SceneObject? Again { get; set; }

    protected override void OnFrame()
    {
        var count = Game!.CountToTake();
        // While it goes it still says what it was there for.
        if (count > 0)
            TakeNumber!.Text = count.ToString(CultureInfo.InvariantCulture);
        // Dragged cards go where it stands.
        Switch(Take!, count > 0 && CardGraphicsControllerScript.Instance is { isDraggingCards: false });
        Switch(Again!, Game.currGamePhase == GamePhase.GAME_END);
    }

    private static void Switch(SceneObject button, bool isShown)
    {
        if (isShown != (button.ActiveSelf && !button.Get<Appear>()!.IsLeaving))
            Appear.Switch(button, isShown);
    }
}
