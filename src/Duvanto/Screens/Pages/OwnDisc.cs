namespace Duvanto;

/// <summary>Shows a disc of the player's own stone set, also after another one was chosen.</summary>
public sealed class OwnDisc : Component
{
    /// <summary>"white", "plain-black" …; "red", "green", "blue"; or "tie", "win-white" … for one with a sign on it.</summary>
    public string Look { get; set; } = "white";

    /// <summary>Always of this set, 1 to 4, if it is given.</summary>
    public int Set { get; set; }

    protected override void OnEnabled()
    {
        var set = Set > 0 ? Set : (int)PrefsManager.Instance.StoneSet + 1;
        Get<Image>()!.Sprite = Resources.Sprite(Look switch
        {
            "white" or "black" or "plain-white" or "plain-black" => $"Pictures/Discs/duvanto{set}/{Look}",
            "red" or "green" or "blue" => $"Pictures/Discs/colours/{Look}{set}",
            _ => $"Pictures/Results/{Look}{set}",
        });
    }
}
