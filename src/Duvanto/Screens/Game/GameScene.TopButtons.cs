using System.Numerics;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The buttons above the upper player's bar.</summary>
public static partial class GameScene
{
    private const int ButtonTexts = 3;

    private static readonly Vector2 topButtonSize = new(244, 140);

    private static void BuildTopButtons(SceneObject content, ZelGameSceneController screen)
    {
        var row = Make.Box("TopButtons", Make.Canvas("TopButtonsCanvas", content).LaidOut());
        PlaceOutwards(row.Rect!, new Vector2(0, 869 + BarGrowth), new Vector2(1080 - 2 * 34, topButtonSize.Y));
        var layout = row.Add<RowLayout>();
        layout.Spacing = ZelGameSceneController.SpacingOfButtons;
        screen.horizLayoutMenuButtons = layout;

        var buttons = row.Add<MenuButtons>();
        buttons.menuButton = Build("Menu", "menu", GAME_MENU_BTN_KEY);
        buttons.newGameButton = Build("New", "new", GAME_NEW_GAME_BTN_KEY);
        buttons.undoButton = Build("Undo", "undo", GAME_UNDO_KEY);
        buttons.tieButton = Build("Draw", "draw", TIE_SENTENCE_KEY, "normalButton");
        buttons.menuButton.Clicked.Bind(screen.OnMenuButtonClick);
        buttons.newGameButton.Clicked.Bind(screen.OnNewGameButtonClick);
        buttons.undoButton.Clicked.Bind(screen.OnUndoClick);
        buttons.tieButton.Clicked.Bind(screen.OnOfferDrawClick);
        screen.menuButtons = buttons;
        screen.undoButton = buttons.undoButton;
        buttons.undoButton.Object.Add<UndoLook>(look => (look.Screen, look.Group) = (screen, look.Object.Add<CanvasGroup>()));

        var offers = buttons.tieButton.Object.Add<TieButtonCounter>();
        offers.drawButton = buttons.tieButton;
        offers.canGroupDrawButton = buttons.tieButton.Object.Add<CanvasGroup>();
        offers.tieAnimator = BuildOffers(buttons.tieButton.Object, new Vector2(88, -66), [Count(3), Count(2), Count(1), Count(0)]);
        offers.tieAnimator.Object.LocalScale = new Vector3(0.5f, 0.5f, 1);
        offers.tieAnimator.Object.LocalRotation = Rotation.AboutZ(90);
        offers.tieAnimator.Transitions = [Counted(1), Counted(2), Counted(3)];
        screen.tieBtnCounter = offers;

        static Clip Count(int left) => new($"offers_{left}", [Offers(left)]);

        static ClipTransition Counted(int used) =>
            new(null, $"offers_{TieCounter.MAX_USE_LIMIT - used}", TieCounter.TRANSITION_ANIM_PARAM, used);

        Button Build(string name, string icon, LanguageKeyConstants.KeyName key, string look = "toolButton")
        {
            var button = Make.ToolButton(name, row, icon, name, look).Translated(screen.translator!, key, ButtonTexts);
            button.Object.Rect!.Size = topButtonSize;
            return button;
        }
    }
}
