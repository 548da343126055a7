using System.Numerics;

namespace Samples;

/// <summary>What stands below every game: what is to be done, and the ways out.</summary>
public static class GameFoot
{
    public static (Label Message, Button Quit, Button Finish) Build(SceneObject canvas, Action quit, Action finish)
    {
        var message = Make.Label("Message", canvas, "", Theme.DialogTitleSize, bold: true);
        // Two lines when somebody has left.
        message.Rect.Place(Theme.Centre, new Vector2(0, -670), new Vector2(960, 150));
        return (message, Way("Quit", "Quit", quit, "normalButton"), Way("Finish", CommonStrings.CommonOk, finish, "primaryButton"));

        Button Way(string name, string text, Action action, string look)
        {
            var button = Make.Button(name, canvas, text, look);
            button.Object.Rect!.Place(Theme.Centre, new Vector2(0, -836), new Vector2(426, Theme.ButtonHeight));
            button.Object.Add<PressedByBackKey>();
            button.Clicked.Bind(action);
            return button;
        }
    }
}
