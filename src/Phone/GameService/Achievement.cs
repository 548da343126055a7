namespace Phone;

/// <summary>Something that the game service honours.</summary>
/// <param name="Id">Also names its texts.</param>
/// <param name="Steps">How often it must be earned.</param>
/// <param name="Sign">What its disc carries.</param>
internal sealed record Achievement(string Id, int Steps, string Sign)
{
    /// <summary>All there are, as the list shows them.</summary>
    public static readonly Achievement[] All =
    [
        new("achievement_welcome", 1, "computer"),
        new("achievement_good_to_know", 1, "rules"),
        new("achievement_beginners_luck", 1, "crown"),
        new("achievement_on_your_own", 1, "profile"),
        new("achievement_more_fun", 1, "star"),
        new("achievement_apprentice", 5, "crown"),
        new("achievement_journeyman", 10, "crown"),
        new("achievement_baron", 25, "crown"),
        new("achievement_master", 50, "crown"),
        new("achievement_king", 100, "crown"),
        new("achievement_a_good_start", 1, "computer"),
        new("achievement_getting_there", 5, "computer"),
        new("achievement_regular", 10, "computer"),
        new("achievement_slow_and_steady", 25, "computer"),
        new("achievement_the_cpus_worst_nightmare", 50, "computer"),
        new("achievement_test_yourself", 1, "computer"),
        new("achievement_persistency", 5, "computer"),
        new("achievement_bulldog", 10, "computer"),
        new("achievement_like_a_rock", 25, "computer"),
        new("achievement_whos_the_boss", 50, "computer"),
        new("achievement_in_need_of_a_challenge", 1, "computer"),
        new("achievement_piece_of_cake", 5, "computer"),
        new("achievement_duck_soup", 10, "computer"),
        new("achievement_no_sweat", 25, "computer"),
        new("achievement_mastery", 50, "computer"),
        new("achievement_lucky_streak", 1, "star"),
        new("achievement_on_fire", 1, "star"),
        new("achievement_unbeatable", 1, "star"),
        new("achievement_rocket", 1, "speed"),
        new("achievement_lightning", 1, "speed"),
        new("achievement_corner_boys", 1, "board"),
        new("achievement_everybody_wins", 1, "tie"),
        new("achievement_everybody_wins_again", 3, "tie"),
        new("achievement_everybody_always_wins", 5, "tie"),
        new("achievement_hooked", 5, "clock"),
        new("achievement_traveller", 15, "clock"),
        new("achievement_supporter", 20, "clock"),
        new("achievement_addicted", 50, "clock"),
        new("achievement_you_are_still_there", 100, "clock"),
        new("achievement_lazy_afternoon", 1, "clock"),
        new("achievement_get_a_life", 1, "clock"),
        new("achievement_hello_world", 1, "online"),
        new("achievement_face_off", 1, "online"),
        new("achievement_tactician", 5, "online"),
        new("achievement_pro", 10, "online"),
        new("achievement_expert", 25, "online"),
        new("achievement_inhuman", 50, "online"),
        new("achievement_endboss", 100, "online"),
        new("achievement_sleeping_beauty", 1, "online"),
        new("achievement_gentlemens_agreement", 1, "tie"),
        new("achievement_on_par", 3, "tie"),
        new("achievement_tie_again", 5, "tie"),
    ];

    public string Title => PhoneTexts.Of(Id);

    public string Description => PhoneTexts.Of(Id + "_text");
}
