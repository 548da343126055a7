namespace Duvanto;

/// <summary>A row of discs that turn over one after another, and after a rest back again.</summary>
public sealed class DiscWave : Component
{
    private const float Rest = 3;
    private const float FirstRest = 0.7f;
    private const float FromDiscToDisc = 0.12f;

    private float time = Rest - FirstRest;
    private int turned;
    private bool showsBlack;

    /// <summary>Below each stand the disc and its shadow, with clips of the same names.</summary>
    public List<SceneObject> Discs { get; set; } = [];

    /// <summary>The clips that turn a disc to black and to white.</summary>
    public string ToBlack { get; set; } = "";
    public string ToWhite { get; set; } = "";

    protected override void OnFrame()
    {
        time += Time.Delta;
        if (time < Rest + turned * FromDiscToDisc)
            return;
        foreach (var part in Discs[turned++].Children)
            part.Get<SpriteClips>()!.Play(showsBlack ? ToWhite : ToBlack);
        if (turned < Discs.Count)
            return;
        (time, turned, showsBlack) = (0, 0, !showsBlack);
    }
}
