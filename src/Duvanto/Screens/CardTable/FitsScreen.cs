namespace Duvanto;

/// <summary>Fits what a scene shows into the screen, at first and whenever its shape changes.</summary>
public sealed class FitsScreen : Component
{
    private float aspect;

    /// <summary>Gets the width over the height of what the camera sees.</summary>
    public Action<float>? Fit { get; set; }

    protected override void OnEnabled() => OnFrame();

    protected override void OnFrame()
    {
        if (Camera.Main is not { Aspect: var now } || now == aspect)
            return;
        aspect = now;
        Fit!(now);
    }
}
