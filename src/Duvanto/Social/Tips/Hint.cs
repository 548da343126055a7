namespace Duvanto;

/// <summary>A tip, and when it may be shown. A range whose end lies before its beginning goes round: from 22 to 6 o'clock.</summary>
public record struct Hint()
{
    /// <summary>Of a preset; tips have none.</summary>
    public string? name = null;

    public bool activeAndroid = true;
    public bool activeiOS = true;

    /// <summary>The preset that fills in what is not set.</summary>
    public string presetName = "";

    /// <summary>Only tips of the highest one are shown.</summary>
    public int priority = Unset;

    public int minLaunchNr = Unset;
    public int maxLaunchNr = Unset;

    public string minGameVer = "";
    public string maxGameVer = "";

    // 0 to 23.
    public float minHour = Unset;
    public float maxHour = Unset;

    // Month and day: "12.24".
    public string minDate = "";
    public string maxDate = "";

    /// <summary>The text by the code of its language.</summary>
    public Dictionary<string, string>? messages = null;

    internal const int Unset = -1;
}
