namespace Duvanto;

/// <summary>What the game service calls the game's achievements.</summary>
public static class GPGConstants
{
    public const string achievement_welcome = "achievement_welcome";
    public const string achievement_hello_world = "achievement_hello_world";
    public const string achievement_king = "achievement_king";
    public const string achievement_master = "achievement_master";
    public const string achievement_baron = "achievement_baron";
    public const string achievement_journeyman = "achievement_journeyman";
    public const string achievement_apprentice = "achievement_apprentice";
    public const string achievement_beginners_luck = "achievement_beginners_luck";
    public const string achievement_on_your_own = "achievement_on_your_own";
    public const string achievement_the_cpus_worst_nightmare = "achievement_the_cpus_worst_nightmare";
    public const string achievement_slow_and_steady = "achievement_slow_and_steady";
    public const string achievement_regular = "achievement_regular";
    public const string achievement_getting_there = "achievement_getting_there";
    public const string achievement_a_good_start = "achievement_a_good_start";
    public const string achievement_whos_the_boss = "achievement_whos_the_boss";
    public const string achievement_like_a_rock = "achievement_like_a_rock";
    public const string achievement_bulldog = "achievement_bulldog";
    public const string achievement_persistency = "achievement_persistency";
    public const string achievement_test_yourself = "achievement_test_yourself";
    public const string achievement_mastery = "achievement_mastery";
    public const string achievement_no_sweat = "achievement_no_sweat";
    public const string achievement_duck_soup = "achievement_duck_soup";
    public const string achievement_piece_of_cake = "achievement_piece_of_cake";
    public const string achievement_in_need_of_a_challenge = "achievement_in_need_of_a_challenge";
    public const string achievement_endboss = "achievement_endboss";
    public const string achievement_inhuman = "achievement_inhuman";
    public const string achievement_expert = "achievement_expert";
    public const string achievement_pro = "achievement_pro";
    public const string achievement_tactician = "achievement_tactician";
    public const string achievement_face_off = "achievement_face_off";
    public const string achievement_sleeping_beauty = "achievement_sleeping_beauty";
    public const string achievement_lucky_streak = "achievement_lucky_streak";
    public const string achievement_on_fire = "achievement_on_fire";
    public const string achievement_unbeatable = "achievement_unbeatable";
    public const string achievement_rocket = "achievement_rocket";
    public const string achievement_lightning = "achievement_lightning";
    public const string achievement_everybody_always_wins = "achievement_everybody_always_wins";
    public const string achievement_everybody_wins_again = "achievement_everybody_wins_again";
    public const string achievement_everybody_wins = "achievement_everybody_wins";
    public const string achievement_tie_again = "achievement_tie_again";
    public const string achievement_on_par = "achievement_on_par";
    public const string achievement_gentlemens_agreement = "achievement_gentlemens_agreement";
    public const string achievement_you_are_still_there = "achievement_you_are_still_there";
    public const string achievement_addicted = "achievement_addicted";
    public const string achievement_supporter = "achievement_supporter";
    public const string achievement_traveller = "achievement_traveller";
    public const string achievement_hooked = "achievement_hooked";
    public const string achievement_lazy_afternoon = "achievement_lazy_afternoon";
    public const string achievement_get_a_life = "achievement_get_a_life";
    public const string achievement_corner_boys = "achievement_corner_boys";
    public const string achievement_good_to_know = "achievement_good_to_know";
    public const string achievement_more_fun = "achievement_more_fun";
}
