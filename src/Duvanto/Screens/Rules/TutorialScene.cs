using System.Numerics;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The rules in four pages: a few words each, and a board that shows what they say.</summary>
public static class TutorialScene
{
    private const int Words = 1;
    private const float BoardSize = 860;
    private const float PagerY = -268;

    private static readonly LanguageKeyConstants.KeyName[] pages = [TUTORIAL_1_KEY, TUTORIAL_2_KEY, TUTORIAL_3_KEY, TUTORIAL_4_KEY];

    public static void Build(Scene scene)
    {
        var it = Make.Screen("Tutorial");
        var texts = it.Add<TranslationApplyScript>();
        var tutorial = it.Add<ZelTutorialController>();
        Make.Background(it);
        var body = Make.Box("Body", it);
        body.Add<Appear>().From = 1;

        tutorial.backButton = Make.ScreenHead(body, texts, TUTORIAL_DESC_KEY, tutorial.ToLastMenu);
        var board = Make.Skinned("Board", body, "piece-rules");
        board.Rect.Place(Theme.Centre, new Vector2(0, 230), new Vector2(BoardSize));
        board.Object.Add<RulesBoard>().Pages = tutorial;
        for (var number = 0; number < pages.Length; number++)
            tutorial.tutorialPages.Add(BuildPage(body, texts, number));
        var dots = Make.Box("Dots", body);
        dots.Rect!.Place(Theme.Centre, new Vector2(0, PagerY), Vector2.Zero);
        dots.Add<PageDots>().Pages = tutorial;
        tutorial.prevPageButton = Turn("Previous", "back", -1, tutorial.SetPrevPage);
        tutorial.nextPageButton = Turn("Next", "next", 1, tutorial.SetNextPage);

        var play = Make.Button("Play", Make.Foot(body), "", "primaryButton").Translated(texts, PLAY_KEY);
        play.Object.Rect!.Place(Theme.Top, new Vector2(0, Theme.Gap + Theme.ButtonHeight / 2), new Vector2(560, Theme.ButtonHeight));
        play.Clicked.Bind(tutorial.StartGame);
        tutorial.playGameButton = play.Object;

        Button Turn(string name, string icon, int side, Action operation)
        {
            var holder = Make.Box(name, body);
            holder.Rect!.Place(Theme.Centre, new Vector2(side * 190, PagerY), new Vector2(Make.CornerSize));
            var button = Make.CornerButton(name, holder, icon);
            button.Clicked.Bind(operation);
            holder.Add<FadesWhenLocked>().Button = button;
            return button;
        }
    }

    private static SceneObject BuildPage(SceneObject body, TranslationApplyScript texts, int number)
    {
        var page = Make.Box($"Page {number}", body);
        page.Add<Appear>().From = 1;
        var words = Make.Label("Text", page, "", Theme.ButtonSize).Translated(texts, pages[number], Words);
        words.Alignment = Theme.Top;
        words.BalancesLines = true;
        words.Rect.Place(Theme.Centre, new Vector2(0, -510), new Vector2(900, 340));
        return page;
    }
}
