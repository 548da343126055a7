using System.Numerics;
using static CardEngine.MoveAnimationScript;

namespace Duvanto.Tests.App.Animation;

/// <summary>Base of tests in which something moves. A frame takes a sixteenth of a second, so that times are exact.</summary>
public abstract class MoveTest : WorldTest
{
    protected const float Frame = 1 / 16f;

    protected MoveTest() => Manager = new SceneObject("Manager").Add<MoveAnimationManagerScript>();

    protected MoveAnimationManagerScript Manager { get; }

    protected static MoveAnimationScript Mover(SceneObject? parent = null) => new SceneObject("It", parent).Add<MoveAnimationScript>();

    protected static KeyFrame At(float time, Vector3 position, SceneObject? target = null) => KeyFrame.CreateNewInstance() with
    {
        time = time,
        targetPos = position,
        targetObj = target,
        scale = Vector3.One,
    };

    protected static void Start(MoveAnimationScript mover, params KeyFrame[] frames) =>
        mover.InitAnimation([.. frames], 0, SmoothType.NONE, null, null, true);

    /// <summary>Steps for so many seconds.</summary>
    protected void Pass(float seconds) => Test.Step((int)(seconds / Frame), Frame);
}
