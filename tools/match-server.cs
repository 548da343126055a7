#:project ../src/QuilloSDK/QuilloSDK.csproj
#:property PublishAot=false
using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using QuilloSDK.Sfs;

// The smallest server that brings two players of this machine together: dotnet run tools/match-server.cs [port]
// It keeps everything in memory and answers nobody else. A frame is its length in four bytes and a tree with the entry "do".
var listener = new TcpListener(IPAddress.Loopback, args.Length > 0 ? int.Parse(args[0]) : 9339);
listener.Start();
Console.WriteLine($"Listening on {listener.LocalEndpoint}");
while (true)
    new Player(listener.AcceptTcpClient()).Start();

/// <summary>A lobby until all are there, then the room of their match.</summary>
sealed class Room(int id, string zone, int seats, string password, bool isOpen)
{
    public int Id => id;
    /// <summary>The game that is played there.</summary>
    public string Zone => zone;
    public int Seats => seats;
    public string Password => password;
    /// <summary>Anyone may join, not only who was invited.</summary>
    public bool IsOpen => isOpen;
    public List<Player> Players { get; } = [];
    public bool IsFull => Players.Count == seats;
}

/// <summary>One connection. What any of them does happens under one lock, one after another.</summary>
sealed class Player(TcpClient client)
{
    private const int LongestFrame = 1 << 20;
    private static readonly Lock turn = new();
    private static readonly List<Player> everyone = [];
    private static readonly List<Room> lobbies = [];
    private static int lastId;

    private readonly NetworkStream stream = client.GetStream();
    private readonly SFSObject variables = new();
    private readonly List<(bool Won, long Score)> matches = [];
    private Action<int>? press;
    private Room? room;
    private bool hasReported;
    private string zone = "";
    private int state;
    private int id;

    private string Name => $"Player {id}";

    public void Start() => new Thread(Listen) { IsBackground = true }.Start();

    private void Listen()
    {
        try
        {
            client.NoDelay = true;
            stream.WriteTimeout = 1000;
            var length = new byte[4];
            while (true)
            {
                stream.ReadExactly(length);
                var size = BinaryPrimitives.ReadInt32BigEndian(length);
                if (size is < 0 or > LongestFrame)
                    throw new InvalidDataException($"A frame of {size} bytes.");
                var frame = new byte[size];
                stream.ReadExactly(frame);
                lock (turn)
                    Do(SFSObject.NewFromBinaryData(frame));
            }
        }
        catch (Exception failure) when (failure is IOException or InvalidDataException or InvalidCastException or NullReferenceException)
        {
            lock (turn)
            {
                everyone.Remove(this);
                Leave();
            }
            client.Dispose();
            Console.WriteLine($"{Name} is gone: {failure.Message}");
        }
    }

    private void Do(SFSObject request)
    {
        var what = Text(request, "do");
        Console.WriteLine($"{Name}: {request.GetDump(false)}");
        if (id == 0 && what != "login")
            throw new InvalidDataException("Not logged in.");
        switch (what)
        {
            case "login" when id == 0:
                id = ++lastId;
                zone = Text(request, "zone");
                everyone.Add(this);
                Tell("user", Profile());
                Tell("login", new() { ["user"] = id });
                break;
            case "variables":
                foreach (var key in Tree(request, "values").GetKeys())
                    variables.Put(key, Tree(request, "values").Find(key)!);
                TellRoom("user", Profile());
                break;
            case "presence":
                state = Number(request, "state");
                Tell("presence", new() { ["state"] = state });
                break;
            case "show":
                Show(Text(request, "screen"), request);
                break;
            case "press":
                (var pressed, press) = (press, null);
                pressed?.Invoke(Number(request, "button"));
                break;
            case "loaded":
                TellRoom("loaded", new() { ["user"] = id });
                break;
            case "send":
                // Who sends is known here, and nobody outside the room hears it.
                var recipients = (int[]?)request.Find("to")?.Read(SFSDataType.IntArray);
                foreach (var other in room?.Players.Where(other => recipients?.Contains(other.id) ?? other != this).ToArray() ?? [])
                    other.Tell("message", new() { ["user"] = id, ["data"] = Tree(request, "data") });
                break;
            case "leave":
                Leave();
                break;
            case "score":
                Tell("done", new() { ["nr"] = Number(request, "nr") });
                break;
            case "report":
                hasReported = true;
                matches.Add(((bool)request.Find("winner")!.Data!, (long)request.Find("score")!.Data!));
                Tell("done", new() { ["nr"] = Number(request, "nr") });
                break;
            case "statistics":
                var (wins, ties) = (matches.Count(match => match.Won), matches.Count(match => match is { Won: false, Score: > 0 }));
                Tell("done", new() { ["nr"] = Number(request, "nr"), ["wins"] = wins, ["ties"] = ties, ["losses"] = matches.Count - wins - ties });
                break;
            default:
                throw new InvalidDataException($"Nobody knows how to '{what}'.");
        }
    }

    /// <summary>The service's own screens: a title, some lines and buttons, which the program only draws.</summary>
    private void Show(string screen, SFSObject request)
    {
        switch (screen)
        {
            case "match": // a new lobby, or the one where somebody waits for anyone
                Leave();
                var invited = ((int[]?)request.Find("invitees")?.Read(SFSDataType.IntArray) ?? []).Where(guest => guest != id).ToArray();
                var lobby = invited.Length > 0 ? null : lobbies.Find(other => other.Zone == zone && other.IsOpen && !other.IsFull && other.Seats == Number(request, "players"));
                if (lobby is null)
                    lobbies.Add(lobby = new Room(++lastId, zone, Math.Clamp(Number(request, "players"), 2, 4), $"{Random.Shared.Next():x}", invited.Length == 0));
                foreach (var guest in everyone.Where(other => invited.Contains(other.id) && other.room is null))
                    guest.Invite(this, lobby);
                Join(lobby);
                break;
            case "lobby":
                Leave();
                var asked = lobbies.Find(other => other.Id == Number(request, "lobby") && other.Password == Text(request, "password") && !other.IsFull);
                if (asked is null)
                    Open("This match is gone.", [], ["OK"], _ => Close());
                else
                    Join(asked);
                break;
            case "players":
                // A question would stop the match of somebody who plays.
                var others = everyone.Where(other => other != this && other.zone == zone && other.room is null && other.state == 0).ToArray();
                Open("Players", others.Length == 0 ? ["Nobody else is free."] : [], [.. others.Select(other => $"Play with {other.Name}"), "Close"], button =>
                {
                    if (button < others.Length)
                        Tell("create", new() { ["invitees"] = new[] { others[button].id } });
                    else
                        Close();
                });
                break;
            case "profile":
                Open(Name, [$"Matches: {matches.Count}, won: {matches.Count(match => match.Won)}"], ["Close"], _ => Close());
                break;
            case "history":
                Open("Your matches", [.. matches.Select(match => match.Won ? "Won" : match.Score > 0 ? "Tie" : "Lost")], ["Close"], _ => Close());
                break;
            case "leaderboard":
                var best = everyone.Where(other => other.zone == zone).OrderByDescending(other => other.matches.Sum(match => match.Score));
                Open("Leaderboard", [.. best.Select(other => $"{other.Name}  {other.matches.Sum(match => match.Score)}")], ["Close"], _ => Close());
                break;
        }
    }

    private void Invite(Player host, Room lobby) => Open($"{host.Name} wants to play with you.", [], ["Play", "No"], button =>
    {
        if (button == 0)
            Tell("join", new() { ["lobby"] = lobby.Id, ["password"] = lobby.Password });
        else
            Close();
    });

    private void Join(Room lobby)
    {
        room = lobby;
        lobby.Players.Add(this);
        if (!lobby.IsFull)
        {
            Open("Looking for an opponent …", [], ["Cancel"], _ =>
            {
                Leave();
                Close();
            });
            return;
        }
        lobbies.Remove(lobby);
        foreach (var player in lobby.Players)
        {
            player.hasReported = false;
            // Everything about the match is known before it starts.
            foreach (var other in lobby.Players.Where(other => other != player))
                player.Tell("user", other.Profile());
            player.Tell("room", new() { ["id"] = lobby.Id, ["users"] = lobby.Players.Select(other => other.id).ToArray(), ["starts"] = lobby.Players[0].id });
            player.Close();
            player.Tell("start", new() { ["room"] = lobby.Id });
        }
    }

    private void Leave()
    {
        if (room is null)
            return;
        var left = room;
        if (!lobbies.Contains(left))
        {
            // Who quits a match has lost it.
            if (!hasReported)
                matches.Add((false, 0));
            TellRoom("left", new() { ["user"] = id });
        }
        left.Players.Remove(this);
        room = null;
        if (left.Players.Count == 0)
            lobbies.Remove(left);
    }

    private void Open(string title, string[] lines, string[] buttons, Action<int> pressed)
    {
        press = pressed;
        Tell("screen", new() { ["title"] = title, ["lines"] = lines, ["buttons"] = buttons });
    }

    private void Close()
    {
        press = null;
        Tell("close", []);
    }

    private Dictionary<string, object> Profile() => new() { ["id"] = id, ["name"] = Name, ["avatar"] = id % 8, ["variables"] = variables };

    private void TellRoom(string what, Dictionary<string, object> values)
    {
        foreach (var player in room?.Players.ToArray() ?? [this])
            player.Tell(what, values);
    }

    private void Tell(string what, Dictionary<string, object> values)
    {
        var notice = new SFSObject();
        notice.Put("do", new(SFSDataType.String, what));
        foreach (var (key, value) in values)
        {
            notice.Put(key, new(value switch
            {
                int => SFSDataType.Int,
                string => SFSDataType.String,
                int[] => SFSDataType.IntArray,
                string[] => SFSDataType.StringArray,
                _ => SFSDataType.Object,
            }, value));
        }
        var bytes = notice.ToBinary();
        var frame = new byte[4 + bytes.Length];
        BinaryPrimitives.WriteInt32BigEndian(frame, bytes.Length);
        bytes.CopyTo(frame, 4);
        try
        {
            stream.Write(frame);
        }
        catch (Exception failure) when (failure is IOException or ObjectDisposedException)
        {
            // Its own thread finds out and takes it out of everything.
            client.Close();
        }
    }

    private static string Text(SFSObject tree, string key) => (string?)tree.Find(key)?.Read(SFSDataType.String) ?? throw new InvalidDataException($"No {key}.");
    private static int Number(SFSObject tree, string key) => (int?)tree.Find(key)?.Read(SFSDataType.Int) ?? throw new InvalidDataException($"No {key}.");
    private static SFSObject Tree(SFSObject tree, string key) => (SFSObject?)tree.Find(key)?.Read(SFSDataType.Object) ?? throw new InvalidDataException($"No {key}.");
}
