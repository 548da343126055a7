using System.Globalization;
using System.Numerics;

namespace Duvanto;

/// <summary>Writes into the corner of the screen how long frames take.</summary>
public sealed class FPS : Component
{
    private static readonly Color colour = new(0, 0, 0.5f);

    public bool showFps = true;

    /// <summary>Seconds for a frame, smoothed.</summary>
    public float deltaTime;

    protected override void OnCreated() => Time.TargetRate = 60;

    protected override void OnFrame() => deltaTime += (Time.RealDelta - deltaTime) * 0.1f;

    protected override void OnImmediateLabels(ImmediateLabels labels)
    {
        if (showFps)
            labels.Write(Text, new Vector2(0, Screen.Height), 2 * Screen.Height / 100, colour);
    }

    internal string Text => string.Format(CultureInfo.InvariantCulture, "{0:0.0} ms ({1:0.} fps)", deltaTime * 1000, 1 / deltaTime);
}
