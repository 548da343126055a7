using System.Numerics;

namespace Duvanto;

/// <summary>One cell of the rules' board: a disc, the sign that one can go there, and the one that nobody can.</summary>
public sealed class RulesCell : Component
{
    private const float FadeSeconds = 0.2f;
    private const float TurnSeconds = 0.4f;

    /// <summary>Of the pictures of discs and lights, by that of a cell.</summary>
    private const float PictureSize = 128 / 119.15f;

    private readonly List<(char[] Marks, CanvasGroup Group)> parts = [];
    private TurningDisc disc = null!;

    protected override void OnCreated()
    {
        disc = Part(Make.Box("Disc", Object), ['w', 'b']).Add<TurningDisc>();
        Part(Make.Skinned("Hint", Object, "hint").Object, ['*']);
        Part(Make.Skinned("Refusal", Object, "touch").Object, ['x']).Get<Image>()!.Color = Theme.Refusal;

        SceneObject Part(SceneObject it, char[] marks)
        {
            it.Rect!.Place(Theme.Centre, Vector2.Zero, Object.Rect!.Size * PictureSize);
            parts.Add((marks, it.Add<CanvasGroup>()));
            return it;
        }
    }

    /// <summary>Shows what lies there at once.</summary>
    public void Set(char mark)
    {
        foreach (var (marks, group) in parts)
            group.Alpha = marks.Contains(mark) ? 1 : 0;
        disc.Turn(mark != 'b', seconds: 0);
    }

    /// <summary>One step towards what is to lie there. Answers whether its disc begins to turn.</summary>
    public bool Follow(char mark, bool mayTurn)
    {
        foreach (var (marks, group) in parts)
        {
            var step = Time.Delta / FadeSeconds;
            group.Alpha = Math.Clamp(group.Alpha + (marks.Contains(mark) ? step : -step), 0, 1);
        }
        if (mark is not ('w' or 'b') || disc.IsWhite == (mark == 'w'))
            return false;
        var isSeen = parts[0].Group.Alpha > Time.Delta / FadeSeconds;
        if (isSeen && !mayTurn)
            return false;
        disc.Turn(mark == 'w', isSeen ? TurnSeconds : 0);
        return isSeen;
    }
}
