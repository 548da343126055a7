using QuilloSDK;

namespace QuilloGame.Tests.ThreeInARow;

/// <summary>Three in a row on two devices. Anna hosts, begins and wins in five moves unless something comes between.</summary>
public sealed class OnlineRowMatch
{
    private const int ThinkingTime = 4;

    /// <summary>Read when the match begins, and perhaps gone when it is put together.</summary>
    private readonly User opponent;

    public OnlineMatch Online { get; } = new();

    public RowPlayer Anna { get; }

    public RowPlayer Ben { get; }

    /// <summary>How often the hosting device was told that its own player has left.</summary>
    public int HostLetGo { get; private set; }

    /// <summary>When each device has loaded and starts the match.</summary>
    public int HostStartsAt { get; init; }

    public int GuestStartsAt { get; init; }

    public int Frame { get; private set; }

    public OnlineRowMatch()
    {
        Anna = new(Online.Host.User.Id, ThinkingTime, 0, 1, 2);
        Ben = new(Online.Guest.User.Id, ThinkingTime, 3, 4);
        opponent = Online.Host.GameRoom.GetUserById(Ben.Id)!;
    }

    public void Step(int frames = 1)
    {
        for (; frames > 0; frames--)
        {
            if (Frame == HostStartsAt && Online.Host.InRoom)
                StartHost();
            if (Frame == GuestStartsAt && Online.Guest.InRoom)
                StartGuest();
            Frame++;
            Online.Step();
            Anna.Step();
            Ben.Step();
        }
    }

    public void StepUntil(Func<bool> isSo)
    {
        for (var frames = 500; !isSo(); frames--)
        {
            Assert.True(frames > 0, "It doesn't come.");
            Step();
        }
    }

    public void StartHost()
    {
        Anna.Plays = true;
        var (quillo, room) = (Online.Host.Quillo, Online.Host.GameRoom);
        var (local, remote) = (new QuilloLocalPlayer(quillo, room, Anna), new QuilloRemotePlayer(quillo, room, opponent, new RowSerializer()));
        local.GamePlayerStateChangeEvent += (_, e) => HostLetGo += e.GameState!.HasPlayerQuit(Anna.Id) ? 1 : 0;
        new GameLocalHost(new RowGame(Anna.Id, Ben.Id), [local, remote]).StartGame();
    }

    private void StartGuest()
    {
        Ben.Plays = true;
        var (quillo, room) = (Online.Guest.Quillo, Online.Guest.GameRoom);
        new QuilloGameRemoteHost(quillo, room, Ben, new RowState([Anna.Id, Ben.Id]), new RowSerializer()).StartGame();
    }
}
