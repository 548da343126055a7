namespace QuilloZel;

/// <summary>Counts draw offers, or refusals: each player has three in a match.</summary>
public class TieCounter : Component
{
    public const int MAX_USE_LIMIT = 3;
    public const string TRANSITION_ANIM_PARAM = "transition_number";

    private static readonly Logger logger = new(typeof(TieCounter));

    public SpriteClips? tieAnimator;

    public int UseNumber { get; set; }

    protected override void OnCreated() => logger.Warning("TieCounter");

    /// <summary>An offer can be made at this turn.</summary>
    public bool CanBeInteractable(int currentTurn) => currentTurn > 0 && UseNumber < MAX_USE_LIMIT;

    public int GetPossibleTieNumber() => MAX_USE_LIMIT - UseNumber;

    public void RunTieSequenceAnimation()
    {
        if (HasAnimator())
            tieAnimator!.SetParameter(TRANSITION_ANIM_PARAM, UseNumber);
    }

    public void RunTieAnimation(string animationName)
    {
        if (HasAnimator())
            tieAnimator!.Play(animationName);
    }

    private bool HasAnimator()
    {
        if (tieAnimator.Exists())
            return true;
        logger.Warning("Animator is null");
        return false;
    }
}
