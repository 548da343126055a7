namespace Duvanto;

/// <summary>What descriptions can ask of the screen.</summary>
public partial class OrientationControllerScript
{
    public const float LONG_RATIO_HW = 2.1f;
    public const float SMALL_SCREEN_INCHES = 5;
    public const string LONG_RATIO_NAME = "onLongRatio";

    /// <summary>Means the same.</summary>
    public const string LONG_RATIO_ALT_NAME = "onIphoneX";

    public const string SMALL_INCHES_NAME = "onSmallInches";

    /// <summary>Those of all holders; collected anew before each load.</summary>
    public List<ConditionType> conditionsList = [];

    // What held when the descriptions were read.
    private bool currUsedIPhoneXRes;
    private bool currSmallRes;
    private readonly List<bool> currConditionsMetList = [];

    public static float CalcResolutionRatio(float x, float y) => MathF.Max(x, y) / MathF.Min(x, y);

    public float GetScreenRatio() => CalcResolutionRatio(Screen.Width, Screen.Height);

    public bool IsLongRatio() => GetScreenRatio() >= LONG_RATIO_HW;

    public bool IsIphoneXRes() => IsLongRatio();

    /// <summary>The screen's diagonal.</summary>
    public float GetScreenInch()
    {
        var inches = Screen.Size.Length() / Screen.Dpi;
        Log.Write($"GetScreenInch called! diagonalInches = {inches}");
        return inches;
    }

    public bool IsSmallRes()
    {
        if (showExtraDebugLogs)
            Log.Write($"IsSmallRes called! Screen.dpi = {Screen.Dpi}");
        return GetScreenInch() <= SMALL_SCREEN_INCHES;
    }

    public bool IsCustomConditionMet(ConditionType condition) =>
        (condition.requiredRatio == 0 || MathF.Abs(GetScreenRatio() - condition.requiredRatio) <= condition.acceptedRatioDiff)
        && (condition.maxDpi == 0 || Screen.Dpi <= condition.maxDpi)
        && (condition.minDpi == 0 || Screen.Dpi >= condition.minDpi);

    /// <summary>Whether the custom conditions are met and missed as they were when the descriptions were read.</summary>
    public bool DoCustomConditionsMatchCurrValues()
    {
        for (var i = 0; i < conditionsList.Count; i++)
        {
            if (i >= currConditionsMetList.Count || currConditionsMetList[i] != IsNamedAndMet(conditionsList[i]))
                return false;
        }
        return true;
    }

    /// <summary>A description applies when one of its sets of conditions holds, or when it has none.</summary>
    public bool CheckBaseNodeConditions(JsonTree root)
    {
        const string key = "Conditions";
        var set = root[key];
        if (!set.IsPresent)
            return true;
        for (var number = 1; set.IsPresent; number++)
        {
            if ((set.IsArray ? set.Children : [set]).All(name => IsConditionMet(name.Text)))
                return true;
            set = root[key + number];
        }
        return false;
    }

    private bool IsConditionMet(string name) => name switch
    {
        LONG_RATIO_NAME or LONG_RATIO_ALT_NAME => IsLongRatio(),
        SMALL_INCHES_NAME => IsSmallRes(),
        _ => conditionsList.Exists(condition => condition.name == name)
            && conditionsList.TrueForAll(condition => condition.name != name || IsCustomConditionMet(condition)),
    };

    private bool IsNamedAndMet(ConditionType condition) => !string.IsNullOrEmpty(condition.name) && IsCustomConditionMet(condition);

    private void NoteConditions()
    {
        currUsedIPhoneXRes = IsLongRatio();
        currSmallRes = IsSmallRes();
        currConditionsMetList.Clear();
        currConditionsMetList.AddRange(conditionsList.Select(IsNamedAndMet));
    }
}
