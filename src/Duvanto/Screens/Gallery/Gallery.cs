/*
 * Handles the clicks of the gallery screen and, frame by frame, drains its time bar and turns its
 * discs. Bar must be set before the first frame, since OnFrame writes to it every time.
 */
namespace Duvanto;

/// <summary>What the gallery's controls do.</summary>
public sealed class Gallery : Component
{
    private const float BarSeconds = 8;
    private const float TurnSeconds = 1.5f;

    private float sinceTurn;
    private bool showWhite = true;

    public SceneObject? Dialog { get; set; }

    public Image? Bar { get; set; }

    public List<SpriteClips> Discs { get; set; } = [];

    public void Speak(SystemLanguage language) => Object.SendBelow("OnLanguageChange", language.ToString());

    public void ChangeSkin()
    {
        var skins = SkinsManager.instance!;
        // Works for the ids 0 and 1: 1 - 0 gives 1, and 1 - 1 gives 0.
        skins.SwitchSkin(1 - skins.GetCurrentSkinId());
    }

    public void Ask() => PopUp.Open(Dialog);

    protected override void OnFrame()
    {
        // At 10 seconds the remainder is 2, so the fill is 1 - 2 / 8 = 0.75.
        Bar!.FillAmount = 1 - Time.SinceStart % BarSeconds / BarSeconds;
        sinceTurn += Time.Delta;
        if (sinceTurn < TurnSeconds)
            return;
        sinceTurn = 0;
        showWhite = !showWhite;
        foreach (var disc in Discs)
            disc.Play(disc.Clips.First(clip => clip.Name.EndsWith(showWhite ? "B-to-A" : "A-to-B")).Name);
    }
}
