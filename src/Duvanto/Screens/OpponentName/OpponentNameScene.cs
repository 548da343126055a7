using System.Numerics;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>The opponent's name, written where it will be read: in the player's bar.</summary>
public static class OpponentNameScene
{
    /// <summary>More would not fit there.</summary>
    public const int LongestName = 16;

    public static void Build(Scene scene)
    {
        var page = new PageFrame("OpponentName", OPPONENT_NAMES_TITLE_KEY);
        var it = page.LedBy<ZelOppNameSelectionController>(it => it.ToPreSettingScene);
        var bar = Make.Skinned("Bar", page.Column, "playerBar", isTouchTarget: true);
        bar.Rect.Size = new Vector2(PageFrame.Width, 236);
        it.portraits = [Portrait("computer"), Portrait("blue")];
        var input = it.opponentInputField = Make.Input("Name", bar.Object);
        input.FontSize = Theme.ButtonSize;
        input.CharacterLimit = LongestName;
        input.Rect.Fill(236, 58, 48, 58);

        // As in a match, a little smaller.
        const float scale = 0.9f;
        var board = Make.Skinned("Board", page.Column, "board");
        board.Rect.Size = new Vector2(1200 * scale);
        Make.Discs(board.Object, 119.15f * scale, ["wb", "bw"]);

        SceneObject Portrait(string avatar)
        {
            var portrait = Make.Portrait(avatar, bar.Object, avatar, 152);
            portrait.Rect.Place(Theme.Left, new Vector2(120, 0), portrait.Rect.SizeDelta);
            return portrait.Object;
        }
    }
}
