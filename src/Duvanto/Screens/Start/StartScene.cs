using System.Numerics;
using QuilloSDK.Internal;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>
/// The start menu: the game's name and the ways into a match above a board that lies ready. All else is quiet: other pages are
/// signs in the corners, tips run along the board's frame, and what is not this game lies in the dark below it.
/// </summary>
public static partial class StartScene
{
    private const float ButtonWidth = 680;
    private const int Buttons = 1;

    public static void Build(Scene scene)
    {
        if (MakerServices.AreThere)
            MakerServices.BuildAnalytics();
        var it = Make.Screen("StartMenu");
        var texts = it.Add<TranslationApplyScript>();
        var menu = it.Add<ZelStartMenuController>();

        Make.Background(it);
        Make.Logo(it).Object.Add<Appear>(appear => appear.IsKnown = ZelSceneLoader.FindInstance() is { useSplashLoadingScene: true });
        var body = Make.Box("Body", it);
        body.Add<Appear>();
        var slogan = Make.Label("Slogan", body, "").Translated(texts, SLOGAN_KEY);
        slogan.Color = Theme.QuietText;
        slogan.Rect.Place(Theme.Centre, new Vector2(0, 560), new Vector2(900, 60));
        BuildTips(body, BuildTable(body));
        BuildFoot(body, menu);
        BuildButtons(body, texts, menu);
        BuildCorners(body, menu);

        BuildStartPopUp(it, menu);
        BuildQuestions(it, texts, menu);
        // Each time: the discs may be others.
        it.Add<StartEvent>().Shown.Add(GameBoardScene.Prepare);
        if (MakerServices.AreThere)
            BuildOpinion(it, texts, it.Get<ZelRTGPanelScript>()!);
    }

    private static void BuildButtons(SceneObject body, TranslationApplyScript texts, ZelStartMenuController menu)
    {
        var column = Make.Box("Buttons", body);
        column.Rect!.Place(Theme.Centre, new Vector2(0, 100), new Vector2(ButtonWidth, 700));
        column.Add<ColumnLayout>(layout =>
        {
            layout.Spacing = Theme.Gap;
            layout.Alignment = Theme.Top;
        });
        // With a saved match, going on with it comes first.
        var playLook = ZelLocalGameStateManager.Instance.SavedStateExists() ? "normalButton" : "primaryButton";
        menu.continueOfflineButton = Button("Continue", CONTINUE_OFFLINE_KEY, "primaryButton", menu.ContinueSingleOfflineBtnClick);
        menu.showStartPopUpButton = Button("Play", PLAY_KEY, playLook, menu.ShowStartGamePopUp);
        menu.vsCPUButton = Button("VsComputer", PLAY_KEY, playLook, menu.PlayDefaultOfflineBtnClickWithSureDialog);
        menu.hotSeatButton = Button("TwoPlayers", PLAY_VS_HUMAN_KEY, playLook, menu.PlayDefaultOfflineBtnClickWithSureDialog);
        // A desktop has no multiplayer service, and a button that does nothing isn't shown.
        if (QuilloPlatform.Current.IsOnline)
            Button("Online", PLAY_ONLINE_KEY, "normalButton", menu.PlayOnlineBtnClick);

        Button Button(string name, LanguageKeyConstants.KeyName key, string look, Action operation)
        {
            var button = Make.Button(name, column, "", look).Translated(texts, key, Buttons);
            button.Object.Rect!.Size = new Vector2(ButtonWidth, Theme.ButtonHeight);
            button.Clicked.Bind(operation);
            return button;
        }
    }

    /// <summary>In each upper corner a row of ways to other pages.</summary>
    private static void BuildCorners(SceneObject body, ZelStartMenuController menu)
    {
        var left = Row("Left", 0);
        Corner(left, "Menu", "menu", menu.ToMainMenu);
        // Not as before a first match: the rules then lead into one, which would end a saved match unasked.
        Corner(left, "Rules", "rules", () => ZelMenusManager.Instance.ToTutorialScene());
        var right = Row("Right", 1);
        Corner(right, "Invite", "invite", menu.ToInvite);
        Corner(right, "Settings", "settings", menu.ToSettings);

        SceneObject Row(string name, int side)
        {
            var row = Make.Box(name, body);
            row.Rect!.Pivot = new Vector2(side, 1);
            row.Rect.Place(row.Rect.Pivot, new Vector2((1 - 2 * side) * Theme.Edge, -Theme.Edge), new Vector2(500, Make.CornerSize));
            row.Add<RowLayout>(layout => (layout.Spacing, layout.Alignment) = (Theme.RowGap, new Vector2(side, 0.5f)));
            return row;
        }

        static void Corner(SceneObject row, string name, string icon, Action operation)
        {
            var button = Make.CornerButton(name, row, icon);
            button.Object.Rect!.Size = new Vector2(Make.CornerSize);
            button.Clicked.Bind(operation);
        }
    }
}
