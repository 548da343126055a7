namespace Duvanto;

/// <summary>Turns the device by a quarter, as a hand would: with the space bar as well.</summary>
public sealed class DeviceTurner : Component
{
    public void Turn() => Device.Orientation =
        Screen.Orientation == ScreenOrientation.Portrait ? DeviceOrientation.LandscapeLeft : DeviceOrientation.Portrait;

    protected override void OnFrame()
    {
        if (Keys.WentDown(Key.Space))
            Turn();
    }
}
