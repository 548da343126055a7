using System.Collections;

namespace Duvanto;

/// <summary>Composes the pictures that are shared. There is none until sharing comes.</summary>
public abstract class TexturesScript : Component
{
    public enum TargetSocialService { TWITTER = 0, INSTAGRAM = 1 }

    private static readonly PerRun<TexturesScript> registered = new();

    public static TexturesScript? Instance { get => registered.Value; protected set => registered.Value = value; }

    public abstract Picture? GenerateShareImage(TargetSocialService service);

    /// <summary>A routine that keeps the screen as it is seen in this frame.</summary>
    public abstract IEnumerator SaveScreenshot();
}
