namespace QuilloZel;

/// <summary>How one player of a match is shown. It goes beside the match state, not in it.</summary>
[Serializable]
public class ZelGamePlayerInfo
{
    /// <summary>The player's id in the match state.</summary>
    public int ID;

    public string? name;

    [NonSerialized]
    public Resource? avatar;

    [NonSerialized]
    public Resource? largeAvatar;

    /// <summary>The player's colour on bars and dialogs.</summary>
    public Color color;

    /// <summary>The person at this device; of two people at one device, the first.</summary>
    public bool mySelf;

    /// <summary>What stands below the name; for the computer its strength.</summary>
    public string? country;
}
