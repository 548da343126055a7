namespace QuilloZel.Pawns;

/// <summary>The clips of the disc. A is its white face, B the black one.</summary>
public partial class ZelPawn
{
    /// <summary>The clips' parameter that sends a disc lifted from its tray on its way.</summary>
    public const string FlyingParameter = "flying";

    // Patterns until the stone set is put in.
    public string ANIMATION_IDLE_TRAY = "piece_duvanto{0}_idle_tray";
    public string ANIMATION_IDLE_WHITE = "piece_duvanto{0}_idle-A";
    public string ANIMATION_MOVE_WHITE = "piece_duvanto{0}_move-A";
    public string ANIMATION_TRAY_TO_WHITE = "piece_duvanto{0}_tray-to-A";
    public string ANIMATION_MOVE_WHITE_TO_BLACK = "piece_duvanto{0}_A-to-B";
    public string ANIMATION_IDLE_BLACK = "piece_duvanto{0}_idle-B";
    public string ANIMATION_MOVE_BLACK = "piece_duvanto{0}_move-B";
    public string ANIMATION_TRAY_TO_BLACK = "piece_duvanto{0}_tray-to-B";
    public string ANIMATION_MOVE_BLACK_TO_WHITE = "piece_duvanto{0}_B-to-A";
    public string ANIMATION_WHITE_TO_TRAY = "piece_duvanto{0}_A-to-tray";
    public string ANIMATION_BLACK_TO_TRAY = "piece_duvanto{0}_B-to-tray";

    public SpriteClips? animatorPawn { get; private set; }

    private bool IsBlack => LogicSymbol == ZelField.BoardValue.BLACK;

    public void SetAnimationsNames()
    {
        var skin = PrefsManager.Instance.StoneSet switch
        {
            PrefsValues.StoneSet.PEBBLE => 2,
            PrefsValues.StoneSet.LEGACY => 3,
            PrefsValues.StoneSet.IVORY => 4,
            _ => 1,
        };
        PutIn(ref ANIMATION_IDLE_TRAY);
        PutIn(ref ANIMATION_IDLE_WHITE);
        PutIn(ref ANIMATION_MOVE_WHITE);
        PutIn(ref ANIMATION_TRAY_TO_WHITE);
        PutIn(ref ANIMATION_MOVE_WHITE_TO_BLACK);
        PutIn(ref ANIMATION_IDLE_BLACK);
        PutIn(ref ANIMATION_MOVE_BLACK);
        PutIn(ref ANIMATION_TRAY_TO_BLACK);
        PutIn(ref ANIMATION_MOVE_BLACK_TO_WHITE);
        PutIn(ref ANIMATION_WHITE_TO_TRAY);
        PutIn(ref ANIMATION_BLACK_TO_TRAY);

        void PutIn(ref string name)
        {
            name = string.Format(name, skin);
            logger.Warning("skinPawnAnimationName: {0}", name);
        }
    }

    /// <summary>Answers whether it took a second try.</summary>
    public bool PlayIdleTraySpriteMode()
    {
        logger.Debug("PlayIdleTraySpriteMode");
        animatorPawn!.Play(ANIMATION_IDLE_TRAY);
        if (isIdleTrayMode())
            return false;
        animatorPawn.Play(ANIMATION_IDLE_TRAY);
        return true;
    }

    public bool isIdleTrayMode() => animatorPawn!.Current == ANIMATION_IDLE_TRAY;

    public void PlayIdleAnimationMode() => animatorPawn!.Play(IsBlack ? ANIMATION_IDLE_BLACK : ANIMATION_IDLE_WHITE);

    public void PlayTurnToOppositeColorAnimation()
    {
        logger.Debug("PlayTurnToOppositeColorAnimation");
        animatorPawn!.Play(IsBlack ? ANIMATION_MOVE_BLACK_TO_WHITE : ANIMATION_MOVE_WHITE_TO_BLACK);
        LogicSymbol = Other(LogicSymbol);
    }

    public void PlayMovePawnFromTrayAnimation()
    {
        logger.Debug("PlayMovePawnFromTrayAnimation");
        animatorPawn!.Play(IsBlack ? ANIMATION_TRAY_TO_BLACK : ANIMATION_TRAY_TO_WHITE);
    }

    /// <summary>The way back, when its placement is undone.</summary>
    public void PlayReturnToTrayAnimation() => animatorPawn!.Play(IsBlack ? ANIMATION_BLACK_TO_TRAY : ANIMATION_WHITE_TO_TRAY);

    public void EnabledAnimator() => animatorPawn!.Enabled = true;

    /// <summary>Leaves the disc as it lies on the board, with its own face.</summary>
    public void DisabledAnimator()
    {
        PlayIdleAnimationMode();
        animatorPawn!.Enabled = false;
    }
}
