/*
 * Builds in code the two pages between which the panel can be tried out. BuildMenu puts the shelf
 * of games on a canvas, then test buttons, a line for each module version and two hidden-or-shown
 * questions whose labels go to RecGamesMainMenuScript. BuildGame makes the page that its button
 * "To a game" leads to, and from which one comes back.
 */
using System.Numerics;
using static Duvanto.ReplaceTextWithCurrentVersionScript;

namespace Duvanto;

/// <summary>The panel with the other games on a page of its own, and a page that stands for a game in between.</summary>
public static class RecGamesScenes
{
    private const float LineHeight = 56;

    public static void BuildMenu(Scene scene)
    {
        var canvas = new ToolPage("Recommended games").Canvas;
        var menu = canvas.Add<RecGamesMainMenuScript>();
        var games = menu.recGamesPanel = GamesShelf.Build(canvas, offersStars: true);
        games.Object.Rect!.Place(Theme.Top, new Vector2(0, -220 - GamesShelf.Height), games.Object.Rect.SizeDelta);
        var test = canvas.Add<TestClick>();
        (test.panel1, test.panel2, test.panel3) = (games.appPanel1!, games.appPanel2!, games.appPanel3!);
        test.panel1.additionalOnClick.Bind(test.AdditionalClickPanel1);
        test.panel2.additionalOnClick.Bind(test.AdditionalClickPanel2);
        test.panel3.additionalOnClick.Bind(test.AdditionalClickPanel3);

        // AddButtons returns the height at which the lines below go on.
        var y = ToolPage.AddButtons(
            canvas, -470, ("Games", games.SetRecommendedPanelVisible), ("Stars", games.SetRatePanelEnabled),
            ("Native question", menu.ShowNativeRateThisGame), ("To a game", menu.ToGameScene));
        foreach (var kind in Enum.GetValues<VersionKind>())
        {
            // The X.X must match textToReplace of the script added below, which puts the version
            // in its place at its start.
            var line = Make.Label(kind.ToString(), canvas, $"{kind} X.X", Theme.SmallestSize);
            line.Color = Theme.QuietText;
            // Each line is one LineHeight under the last: from a y of -600 they stand at -656,
            // -712 and so on.
            line.Rect.Place(Theme.Top, new Vector2(0, y - LineHeight), new Vector2(ToolPage.Width, LineHeight));
            line.Object.Add<ReplaceTextWithCurrentVersionScript>().versionKind = kind;
            y -= LineHeight;
        }

        (menu.feedbackPanel, menu.feedbackTitleText, menu.feedbackNoText, menu.feedbackYesText) =
            Question("Feedback", "message", menu.DisableFeedbackPanel);
        (menu.ratePanel, menu.rateTitleText, menu.rateNoText, menu.rateYesText) = Question("Rate", "star", menu.ToRateSite);

        (SceneObject, Label, Label, Label) Question(string name, string sign, Action yes)
        {
            var frame = new DialogFrame(Make.Box(name, canvas), 500).Signed(sign);
            var (no, gladly) = (frame.AddButton("No", "No"), frame.AddButton("Yes", "Yes", primary: true));
            no.Clicked.Bind(frame.PopUp.Close);
            gladly.Clicked.Bind(frame.PopUp.Close);
            // Yes closes the question and also runs the given action; for the feedback that action
            // is a second call to close.
            gladly.Clicked.Bind(yes);
            // No comes before Yes, as both callers take them apart. All three are labels, so the
            // compiler wouldn't notice a swap.
            return (frame.PopUp.Object, frame.Text, no.TextLabel(), gladly.TextLabel());
        }
    }

    public static void BuildGame(Scene scene)
    {
        var canvas = new ToolPage("A game").Canvas;
        // The component added for the button also listens for Escape, so both ways lead back.
        ToolPage.AddButtons(canvas, -470, ("Back", canvas.Add<RecGamesGameSceneScript>().ToMainMenu));
    }
}
