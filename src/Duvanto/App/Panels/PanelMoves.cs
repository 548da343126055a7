using System.Numerics;

namespace Corvane.GUI;

/// <summary>How panels and their shades move.</summary>
internal static class PanelMoves
{
    /// <summary>Grows or shrinks on the spot.</summary>
    public static void GrowTo(
        this MoveAnimationScript content, Vector3 scale, float seconds, SceneObject panel,
        MoveAnimationScript.FrameMethod? then = null, Dictionary<string, float>? parameters = null)
    {
        var frame = MoveAnimationScript.KeyFrame.CreateNewInstance();
        (frame.time, frame.targetObj, frame.scale, frame.rotation) = (seconds, panel, scale, Rotation.None);
        frame.smoothLeft = MoveAnimationScript.SmoothType.SMOOTH_COSINE;
        frame.paramsDictionary = parameters;
        if (then is not null)
            frame.AddFrameAction(then);
        content.InitAnimation([frame], 0, MoveAnimationScript.SmoothType.NONE, null, -1, null, true);
    }

    /// <summary>For a change at once: what still moved would undo it, and hangs below another parent.</summary>
    public static void FinishMove(this MoveAnimationScript? content)
    {
        if (content.OrNone() is { animType: not MoveAnimationScript.AnimationType.NONE } moving)
            moving.ForceStopAnimation(setLastFrameParams: true);
    }
}
