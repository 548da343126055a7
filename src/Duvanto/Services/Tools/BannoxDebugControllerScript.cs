using System.Globalization;

namespace Duvanto;

/// <summary>Steps the scale by which the banner's position on a tall screen is divided.</summary>
public sealed class BannoxDebugControllerScript : Component
{
    private const float Step = 0.05f;

    public Label? scaleDisplayText;

    protected override void OnStart() => StartRoutine(Delayed.WaitAndDoAction(1, UpdateContent));

    public void OnPlusClicked() => Change(Step);

    public void OnMinusClicked() => Change(-Step);

    public void OnExtraDebugClicked() => Log.Write(PrefsManager.Instance.IsIphoneXRes() ? "Is iPhoneX" : "Is not iPhoneX");

    public void UpdateContent()
    {
        if (scaleDisplayText.Exists())
            scaleDisplayText.Text = PrefsManager.Instance.phoneScreenMultiplier.ToString("0.##", CultureInfo.InvariantCulture);
    }

    /// <summary>Near 0 the banner would leave the screen for good.</summary>
    private void Change(float step)
    {
        var settings = PrefsManager.Instance;
        settings.phoneScreenMultiplier = Math.Max(Step, settings.phoneScreenMultiplier + step);
        UpdateContent();
        BannoxManager.Instance?.UpdateBannerPosition();
    }
}
