namespace Duvanto;

/// <summary>A row of discs that turn over one after another, and after a rest back again.</summary>
public sealed class DiscWave : Component
{
    private const float Rest = 3;
    private const float FirstRest = 0.7f;
    private const float FromDiscToDisc = 0.12f;
    private const float TurnSeconds = 0.36f;

    private float time = Rest - FirstRest;
    private int turned;

    public List<TurningDisc> Discs { get; set; } = [];

    protected override void OnFrame()
    {
        time += Time.Delta;
        if (time < Rest + turned * FromDiscToDisc)
            return;
        Discs[turned].Turn(!Discs[turned].IsWhite, TurnSeconds);
        if (++turned == Discs.Count)
            (time, turned) = (0, 0);
    }
}
