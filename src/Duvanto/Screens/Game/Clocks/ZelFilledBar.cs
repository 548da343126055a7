namespace QuilloZel;

/// <summary>What a clock looks like: the share of time left, green, and red when little is left.</summary>
public sealed class ZelFilledBar : Component
{
    public const string BOTTOM_FILLED_BAR_TAG = "BottomQlFilledBarTag";
    public const string UPPER_FILLED_BAR_TAG = "UpperQlFilledBarTag";

    private const float LittleTime = 0.35f;

    private static readonly Logger logger = new(typeof(ZelFilledBar));

    public Image mainFilledBar = null!;
    public Sprite? redSpriteBar;
    public Sprite? greenSpriteBar;
    public ZelTimeBarManager? timerBarManager;
    public ZelGameSceneController? gameSceneController;

    protected override void OnStart()
    {
        timerBarManager = ZelTimeBarManager.FindTagged();
        gameSceneController = ZelGameSceneController.FindTagged();
    }

    /// <summary>Takes a share off the time left. An empty bar reports itself, again with every call.</summary>
    public void UpdateFillAmount(float timeToSubtract)
    {
        mainFilledBar.FillAmount -= MathF.Abs(timeToSubtract);
        if (mainFilledBar.FillAmount <= 0)
        {
            if (gameSceneController.OrNone()?.qgmGameState is { rulesSet.timerMode: not ZelRulesSet.TimerMode.TIMER_MODE_OFF })
                FinishTime();
        }
        else if (mainFilledBar.FillAmount <= LittleTime && mainFilledBar.Sprite == greenSpriteBar)
        {
            ChangeBarColorToRed();
        }
    }

    public void ResetFillAmount() => mainFilledBar.FillAmount = 1;

    public void ChangeBarColorToRed() => mainFilledBar.Sprite = redSpriteBar;

    public void ResetBarColor() => mainFilledBar.Sprite = greenSpriteBar;

    public void FinishTime()
    {
        logger.Debug("FinishTime: {0}", Object.Tag);
        timerBarManager.OrNone()?.FinishTime(Object.Tag);
    }
}
