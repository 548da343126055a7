namespace Phone.Tests;

public class GameServiceTests : PhoneTest
{
    private readonly IGameService service;

    public GameServiceTests() => service = Platform.GameService!;

    [Fact]
    public void Steps_add_up_to_a_notice_and_are_kept()
    {
        service.Increment("achievement_apprentice", 4, Answer);
        service.Increment("achievement_nobody", 4, Answer);
        Test.Step(3);
        Assert.Equal(("True False", 0), (Game.Take(), Notices()));
        service.Increment("achievement_apprentice", 4, Answer);
        service.ReportProgress("achievement_welcome", 100, Answer);
        service.ReportProgress("achievement_welcome", 100, Answer);
        IAchievement[] loaded = [];
        service.LoadAchievements(all => loaded = all);
        Test.StepUntil(() => Notices() == 1);
        Assert.Equal(
            "achievement_welcome 100, achievement_apprentice 100",
            string.Join(", ", loaded.Where(it => it.completed).Select(it => $"{it.id} {it.percentCompleted}")));
        // A sheet hides the first one for a while.
        service.ShowAchievements();
        Test.Step(60 * 8);
        Assert.Equal(1, Notices());
        World.Keys.Press(Key.Escape);
        Test.Step(60 * 8);
        Assert.Equal(0, Notices());

        World.Overlay.Root.Destroy();
        Test.Step();
        DesktopPhone.Bring(servesMaker: false);
        Platform.GameService!.LoadAchievements(all => loaded = all);
        Test.Step();
        Assert.Equal(2, loaded.Count(it => it.completed));
    }

    [Fact]
    public void Who_has_signed_out_comes_back_on_the_list_and_the_game_hears_of_it_when_that_closes()
    {
        service.ShowAchievements();
        Test.StepUntil(() => Sheet("Achievements") is not null);
        Test.Step();
        // It stands at the end of the list.
        Sheet("Achievements")!.GetBelow<ScrollView>()!.VerticalPosition = 0;
        Press("Achievements", "Sign out", isLast: false);
        World.Keys.Press(Key.Escape);
        Test.Step(60);
        Game.Take();
        service.Authenticate(Answer);
        service.ReportProgress("achievement_welcome", 100, Answer);
        Test.Step(3);
        Assert.Equal(("False False", ""), (Game.Take(), service.UserName));

        service.Authenticate(Answer);
        service.ShowAchievements();
        Press("Achievements", "Sign in", isLast: false);
        World.Keys.Press(Key.Escape);
        Test.Step(60);
        Assert.Equal(("blur pause resume focus True", true), (Game.Take(), service.Authenticated));
    }

    private void Answer(bool success) => Game.Note(success.ToString());

    private int Notices() => World.Overlay.Root.Tree().Count(it => it.Name == "Notice");
}
