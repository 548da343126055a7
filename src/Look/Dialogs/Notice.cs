namespace Look;

/// <summary>A message that goes by itself, or at once when it is touched.</summary>
public sealed class Notice : Component
{
    private const float Seconds = 2.5f;

    private float left;

    public void Show()
    {
        left = Seconds;
        Appear.Show(Object);
    }

    protected override void OnPointerDown(PointerEvent pointer) => left = 0;

    protected override void OnFrame()
    {
        left -= Time.RealDelta;
        if (left <= 0)
            Appear.Hide(Object);
    }
}
