namespace Look;

/// <summary>A message that goes by itself, or at once when it is touched.</summary>
public sealed class Notice : Component
{
    private const float Seconds = 2.5f;
    private const float LeaveSeconds = 0.2f;

    private float left;

    protected override void OnEnabled() => left = Seconds;

    protected override void OnPointerDown(PointerEvent pointer) => left = Math.Min(left, LeaveSeconds + 0.001f);

    protected override void OnFrame()
    {
        var before = left;
        left -= Time.RealDelta;
        if (before > LeaveSeconds && left <= LeaveSeconds)
            Get<Appear>()!.Leave(LeaveSeconds);
        if (left <= 0)
            Object.SetActive(false);
    }
}
