namespace Phone.Tests;

public class ServiceScreenTests : PhoneTest
{
    private readonly List<string> pressed = [];

    private string? Title => Sheet("Service")?.Tree().FirstOrDefault(it => it.Name == "Title")?.Get<Label>()?.Text;

    [Fact]
    public void A_service_changes_and_closes_its_screen_from_a_thread_of_its_own_while_the_game_stands_still()
    {
        Open("First", "Play", "No");
        Test.Step(4);
        Assert.Equal("blur", Game.Take()); // takes no more input, and fades out what it has closed
        Press("Service", "Play", isLast: false);
        Open("Second", "Close");
        Test.StepUntil(() => Title == "Second");
        Test.Step(30);
        World.Keys.Press(Key.Escape);
        Test.Step(2);
        Assert.Equal("First: 0, Second: 0", string.Join(", ", pressed));
        Assert.Equal("pause", Game.Take());

        OnThread(Platform.ServiceScreen!.Close);
        Test.StepUntil(() => Sheet("Service") is null);
        Test.Step(5);
        Assert.Equal("resume focus", Game.Take());
    }

    [Fact]
    public void It_opens_in_a_window_that_is_not_in_front_too()
    {
        World.SetFocus(false);
        Open("Invitation", "Play", "No");
        Test.StepUntil(() => Title == "Invitation");
    }

    [Fact]
    public void What_is_closed_at_once_does_not_stay()
    {
        Open("Late", "Close");
        Test.Step();
        OnThread(Platform.ServiceScreen!.Close);
        Test.Step(10);
        Assert.Null(Title);
        Open("Again", "Close");
        Test.StepUntil(() => Title == "Again");
    }

    [Fact]
    public void The_phone_says_it_in_its_language_and_a_service_that_is_silent_locks_nobody_in()
    {
        World.Device.Language = SystemLanguage.German;
        Open("online_waiting\t@OpponentName\tRobin", "play", "cancel");
        Test.StepUntil(() => Title == "Warten auf Robin …");
        Press("Service", "Spielen", isLast: false);
        Press("Service", "Abbrechen");
        Assert.Equal("01", string.Concat(pressed.Select(it => it[^1])));
    }

    private static void OnThread(Action action)
    {
        var thread = new Thread(() => action());
        thread.Start();
        thread.Join();
    }

    private void Open(string title, params string[] buttons)
    {
        var screen = Platform.ServiceScreen!;
        OnThread(() => screen.Open(new ServiceScreenContent(title, ["A line"], buttons, button => pressed.Add($"{title}: {button}"))));
    }
}
