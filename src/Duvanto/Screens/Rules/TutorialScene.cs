using System.Numerics;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The rules in four pages, each a picture and a few words.</summary>
public static class TutorialScene
{
    private const int Words = 1;

    private static readonly (string Picture, LanguageKeyConstants.KeyName Text)[] pages =
        [("place", TUTORIAL_1_KEY), ("turn", TUTORIAL_2_KEY), ("start", TUTORIAL_3_KEY), ("win", TUTORIAL_4_KEY)];

    public static void Build(Scene scene)
    {
        var it = Make.Canvas("Tutorial", Make.Content());
        var texts = it.Add<TranslationApplyScript>();
        var tutorial = it.Add<ZelTutorialController>();
        Make.Background(it);
        var body = Make.Box("Body", it);
        body.Add<Appear>().From = 1;

        tutorial.backButton = Make.ScreenHead(body, texts, TUTORIAL_DESC_KEY, tutorial.ToLastMenu);
        for (var number = 0; number < pages.Length; number++)
            tutorial.tutorialPages.Add(BuildPage(body, texts, number));
        tutorial.prevPageButton = Turn("Previous", "back", -1, tutorial.SetPrevPage);
        tutorial.nextPageButton = Turn("Next", "next", 1, tutorial.SetNextPage);

        var play = Make.Button("Play", body, "", "primaryButton").Translated(texts, PLAY_KEY);
        play.Object.Rect!.Place(Theme.Bottom, new Vector2(0, 180), new Vector2(560, Theme.ButtonHeight));
        play.Clicked.Bind(tutorial.StartGame);
        tutorial.playGameButton = play.Object;

        Button Turn(string name, string icon, int side, Action operation)
        {
            var button = Make.IconButton(name, body, icon);
            button.Object.Rect!.Place(Theme.Bottom, new Vector2(side * 400, 180), new Vector2(Theme.ButtonHeight));
            button.Clicked.Bind(operation);
            return button;
        }
    }

    private static SceneObject BuildPage(SceneObject body, TranslationApplyScript texts, int number)
    {
        var page = Make.Box($"Page {number}", body);
        page.Add<Appear>().From = 1;
        Make.Skinned("Picture", page, $"rules-{pages[number].Picture}").Rect.Place(Theme.Centre, new Vector2(0, 230), new Vector2(860));
        for (var i = 0; i < pages.Length; i++)
        {
            var dot = Make.Picture("Dot", page, "Pictures/Interface/knob");
            dot.Color = Color.White.WithAlpha(i == number ? 1 : 0.3f);
            dot.Rect.Place(Theme.Centre, new Vector2((i - (pages.Length - 1) / 2f) * 48, -260), new Vector2(26));
        }
        var words = Make.Label("Text", page, "", Theme.ButtonSize).Translated(texts, pages[number].Text, Words);
        words.Alignment = Theme.Top;
        words.BalancesLines = true;
        words.Rect.Place(Theme.Centre, new Vector2(0, -480), new Vector2(900, 340));
        return page;
    }
}
