using System.Numerics;
using static Duvanto.PrefsValues;
using static Duvanto.LanguageKeyConstants.KeyName;

namespace Duvanto;

/// <summary>What the values are shown by.</summary>
public static partial class ChoiceScenes
{
    private const float DifficultyField = 50;

    /// <summary>Of the clock's bar, for the times of a group.</summary>
    private static readonly float[] lengths = [0.12f, 0.28f, 0.5f, 1];

    /// <summary>Whose turn it is, one after another: the first one counts.</summary>
    private static void BuildTurns(SceneObject piece, int firstMove)
    {
        List<Image> opponents = [];
        for (var i = 0; i < 6; i++)
        {
            var turn = Make.Box("Turn", piece);
            turn.Rect!.Place(Theme.Centre, new Vector2((i - 2.5f) * Field, 0), new Vector2(Field));
            if (firstMove == (int)ZelRulesSet.FirstMoveMode.RANDOM)
                Make.Disc(turn, "tie", Vector2.Zero, 150, colours: StoneColors.BLACK_WHITE);
            else
                BuildPlayer(turn, isFirst: i % 2 == 0);
            turn.Add<CanvasGroup>().Alpha = i == 0 ? 1 : 0.42f - i * 0.07f;
        }
        // The opponent may be another one than before.
        piece.Add<StartEvent>().Shown.Add(() => opponents.ForEach(it =>
            it.Sprite = Resources.Sprite($"Pictures/Icons/{(PrefsManager.Instance.HumanOpponent == YesNoValue.YES ? "people" : "computer")}")));

        void BuildPlayer(SceneObject turn, bool isFirst)
        {
            // Black begins.
            var sign = Make.SignedDisc(turn, "person", Vector2.Zero, 160, isWhite: !isFirst);
            if (isFirst == (firstMove == (int)ZelRulesSet.FirstMoveMode.OPPONENT))
                opponents.Add(sign);
        }
    }

    /// <summary>The more of six discs are white, the stronger the computer is.</summary>
    private static List<Button> BuildDifficulties(PageFrame page)
    {
        var group = page.AddGroup(rowHeight: 172);
        List<Button> choices = [];
        foreach (var name in ValueNames.Difficulties)
        {
            var choice = group.AddChoice(name, pictureWidth: 3 * DifficultyField);
            Make.Discs(choice.Piece(), DifficultyField, [Row(0), Row(3)], colours: StoneColors.BLACK_WHITE);
            choices.Add(choice);
        }
        return choices;

        string Row(int from) => string.Concat(Enumerable.Range(from, 3).Select(disc => disc <= choices.Count ? 'w' : 'b'));
    }

    /// <summary>Each time with a clock's bar as in a match, as long as the time is in its group.</summary>
    private static List<Button> BuildTimes(PageFrame page)
    {
        List<Button> choices = [page.AddGroup().AddChoice(TIMER_OFF_BTN_KEY)];
        foreach (var times in ValueNames.Times.Skip(1).Chunk(lengths.Length))
        {
            var group = page.AddGroup();
            for (var i = 0; i < times.Length; i++)
            {
                choices.Add(group.AddChoice(times[i]));
                var bar = Make.Picture("Bar", choices[^1].Object, "Pictures/Interface/time-bar");
                bar.Rect.Place(Theme.Right, new Vector2(-300, 0), new Vector2(320, 20));
                Make.Picture("Fill", bar.Object, "Pictures/Interface/time-bar-green").FillAmount = lengths[i];
            }
        }
        return choices;
    }
}
