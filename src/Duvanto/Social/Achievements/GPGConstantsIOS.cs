namespace Duvanto;

/// <summary>The same achievements at the game service of Apple's devices.</summary>
public static class GPGConstantsIOS
{
    public const string achievement_welcome = "duvanto.welcome";
    public const string achievement_hello_world = "duvanto.hello_world";
    public const string achievement_king = "duvanto.king";
    public const string achievement_master = "duvanto.master";
    public const string achievement_baron = "duvanto.baron";
    public const string achievement_journeyman = "duvanto.journeyman";
    public const string achievement_apprentice = "duvanto.apprentice";
    public const string achievement_beginners_luck = "duvanto.beginners_luck";
    public const string achievement_on_your_own = "duvanto.on_your_own";
    public const string achievement_the_cpus_worst_nightmare = "duvanto.the_cpus_worst_nightmare";
    public const string achievement_slow_and_steady = "duvanto.slow_and_steady";
    public const string achievement_regular = "duvanto.regular";
    public const string achievement_getting_there = "duvanto.getting_there";
    public const string achievement_a_good_start = "duvanto.a_good_start";
    public const string achievement_whos_the_boss = "duvanto.whos_the_boss";
    public const string achievement_like_a_rock = "duvanto.like_a_rock";
    public const string achievement_bulldog = "duvanto.bulldog";
    public const string achievement_persistency = "duvanto.persistency";
    public const string achievement_test_yourself = "duvanto.test_yourself";
    public const string achievement_mastery = "duvanto.mastery";
    public const string achievement_no_sweat = "duvanto.no_sweat";
    public const string achievement_duck_soup = "duvanto.duck_soup";
    public const string achievement_piece_of_cake = "duvanto.piece_of_cake";
    public const string achievement_in_need_of_a_challenge = "duvanto.in_need_of_a_challenge";
    public const string achievement_endboss = "duvanto.endboss";
    public const string achievement_inhuman = "duvanto.inhuman";
    public const string achievement_expert = "duvanto.expert";
    public const string achievement_pro = "duvanto.pro";
    public const string achievement_tactician = "duvanto.tactician";
    public const string achievement_face_off = "duvanto.face_off";
    public const string achievement_sleeping_beauty = "duvanto.sleeping_beauty";
    public const string achievement_lucky_streak = "duvanto.lucky_streak";
    public const string achievement_on_fire = "duvanto.on_fire";
    public const string achievement_unbeatable = "duvanto.unbeatable";
    public const string achievement_rocket = "duvanto.rocket";
    public const string achievement_lightning = "duvanto.lightning";
    public const string achievement_everybody_always_wins = "duvanto.everybody_always_wins";
    public const string achievement_everybody_wins_again = "duvanto.everybody_wins_again";
    public const string achievement_everybody_wins = "duvanto.everybody_wins";
    public const string achievement_tie_again = "duvanto.tie_again";
    public const string achievement_on_par = "duvanto.on_par";
    public const string achievement_gentlemens_agreement = "duvanto.gentlemens_agreement";
    public const string achievement_you_are_still_there = "duvanto.you_are_still_there";
    public const string achievement_addicted = "duvanto.addicted";
    public const string achievement_supporter = "duvanto.supporter";
    public const string achievement_traveller = "duvanto.traveller";
    public const string achievement_hooked = "duvanto.hooked";
    public const string achievement_lazy_afternoon = "duvanto.lazy_afternoon";
    public const string achievement_get_a_life = "duvanto.get_a_life";
    public const string achievement_corner_boys = "duvanto.corner_boys";
    public const string achievement_good_to_know = "duvanto.good_to_know";
    public const string achievement_more_fun = "duvanto.more_fun";
}
