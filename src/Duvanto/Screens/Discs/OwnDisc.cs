using static Duvanto.PrefsValues;

namespace Duvanto;

/// <summary>Shows a disc as the player has chosen them, also after another choice.</summary>
public sealed class OwnDisc : Component
{
    /// <summary>"white", "plain-black" …, or "tie" for both sides at once.</summary>
    public string Look { get; set; } = "white";

    /// <summary>Always these, if they are given.</summary>
    public StoneSet? Stones { get; set; }

    /// <summary>Likewise.</summary>
    public StoneColors? Colours { get; set; }

    protected override void OnEnabled() => Show();

    /// <summary>Also before the screen is shown, so that the picture is made ahead.</summary>
    public void Show()
    {
        var own = DiscSet.Own;
        var set = new DiscSet(Stones ?? own.Stones, Colours ?? own.Colours);
        Get<Image>()!.Sprite = Look == "tie" ? set.Result(Look) : set.Disc(Look);
    }
}
