#:project ../src/QuilloSDK/QuilloSDK.csproj
#:property PublishAot=false
using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using QuilloSDK.Sfs;

// The smallest server that brings players of this machine together: dotnet run tools/match-server.cs [port]
// It keeps everything in memory and answers nobody else. A frame is its length in four bytes and a tree with the entry "do".
var port = args.Length > 0 ? int.Parse(args[0]) : 9339;
var listener = new TcpListener(IPAddress.Loopback, port);
try
{
    listener.Start();
}
catch (SocketException failure)
{
    Console.Error.WriteLine($"Port {port} can't be used: {failure.Message}. Does another match server run?");
    return 1;
}
Console.WriteLine($"Listening on {listener.LocalEndpoint}");
using var watch = new Timer(_ => Player.DropAbsent(), null, 0, 5000);
while (true)
    new Player(listener.AcceptTcpClient()).Start();

/// <summary>A lobby until all seats are taken, then the room of their match.</summary>
/// <param name="zone">The game that is played there.</param>
/// <param name="guests">Who was asked and hasn't answered yet. Their seats are kept for them.</param>
sealed class Room(int id, string zone, int seats, List<Player> guests)
{
    public int Id => id;
    public string Zone => zone;
    public int Seats => seats;
    public List<Player> Guests => guests;
    public List<Player> Players { get; } = [];
    public bool IsFull => Players.Count == seats;

    /// <summary>Who plays the match: all who are there when each of them has seen the board. Nobody before that.</summary>
    public Player[] Participants { get; set; } = [];

    public bool HasBegun => Participants.Length > 0;

    /// <summary>What its players have said of it: "won", "tied" or, who quit it, "lost".</summary>
    public Dictionary<Player, string?> Results { get; } = [];

    public bool HasSeatFor(Player player) => guests.Contains(player) || Players.Count + guests.Count < seats;

    /// <summary>The others have lost only if somebody has won: in some games nobody has when somebody quits.</summary>
    public string? ResultOf(Player player) =>
        Participants.Contains(player) ? Results.GetValueOrDefault(player) ?? (Results.ContainsValue("won") ? "lost" : null) : null;
}

/// <summary>One connection. What any of them does happens under one lock, one after another.</summary>
sealed class Player(TcpClient client)
{
    /// <summary>Players take twice that: what is passed on to them has grown a little.</summary>
    private const int LongestFrame = 1 << 19;

    /// <summary>How long a player may keep the others of a match waiting: five minutes, in milliseconds.</summary>
    private const int Patience = 300_000;

    /// <summary>How much of a list a screen has room for.</summary>
    private const int Rows = 6;

    // Anybody's, in every language. They have as many avatars.
    private static readonly string[] names = ["Robin", "Kim", "Mika", "Noa", "Toni", "Jules", "Sascha", "Alex"];

    private static readonly Lock turn = new();
    private static readonly List<Player> everyone = [];
    private static readonly List<Room> lobbies = [];
    private static int lastPlayer, lastRoom;

    private readonly NetworkStream stream = client.GetStream();
    private readonly SFSObject variables = new();
    private readonly List<Room> matches = [];
    private readonly Dictionary<string, long> points = []; // on each leaderboard
    private Action<int>? press;
    private int lastScreen;
    private Room? room;
    private bool hasLoaded;
    private long? asked; // when the message came that this player hasn't answered yet
    private string zone = "";
    private string? country;
    private int state;
    private int id;

    /// <summary>The first match that this player has neither reported nor quit.</summary>
    private Room? Unreported => matches.Find(match => !match.Results.ContainsKey(this));

    private (string Result, string Opponents)[] Results =>
    [
        .. from match in matches
           let result = match.ResultOf(this)
           where result is not null
           select (result, string.Join(", ", match.Participants.Where(other => other != this).Select(other => other.Name))),
    ];

    private string Name => names[(id - 1) % names.Length] + (id > names.Length ? $" {(id - 1) / names.Length + 1}" : "");

    /// <summary>And not only in a lobby.</summary>
    private bool IsInMatch => room is not null && !lobbies.Contains(room);

    public void Start() => new Thread(Listen) { IsBackground = true }.Start();

    /// <summary>A window that was minimised and forgotten, or a program that hangs, would keep the others in their match for good.</summary>
    public static void DropAbsent()
    {
        lock (turn)
        {
            foreach (var match in everyone.Where(player => player is { IsInMatch: true, room.Players.Count: > 1 }).GroupBy(player => player.room))
            {
                // Who has loaded waits for who hasn't.
                if (match.MinBy(player => (player.hasLoaded, player.asked ?? long.MaxValue)) is { } last && Environment.TickCount64 - last.asked > Patience)
                    last.stream.Close();
            }
        }
    }

    private void Listen()
    {
        try
        {
            client.NoDelay = true;
            // Who doesn't read would keep all others waiting.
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
        catch (Exception failure)
        {
            // Whatever it was, it ends this connection only.
            lock (turn)
            {
                everyone.Remove(this);
                Refuse();
                Leave();
            }
            client.Dispose();
            Console.WriteLine($"Player {id} is gone: {failure.Message}");
        }
    }

    private void Do(SFSObject request)
    {
        var what = Get<string>(request, "do");
        Console.WriteLine($"Player {id}: {request.GetDump(false)}");
        if ((id == 0) != (what == "login"))
            throw new InvalidDataException("A player logs in first, and once.");
        // This may come when the next match is sought or has begun.
        if (what is "loaded" or "send" or "leave" && Get<int>(request, "room") != room?.Id)
            return;
        switch (what)
        {
            case "login":
                zone = Get<string>(request, "zone");
                // Others read it: nothing but a code is passed on.
                country = request.Find("country")?.Data is string { Length: 2 } code && code.All(char.IsAsciiLetterUpper) ? code : null;
                id = ++lastPlayer;
                everyone.Add(this);
                TellProfile(this);
                Tell("login", ("user", id));
                break;
            case "variables":
                var values = Get<SFSObject>(request, "values");
                foreach (var key in values.GetKeys())
                    variables.Put(key, values.Find(key)!);
                if (variables.ToBinary().Length > 10_000)
                    throw new InvalidDataException("Too many variables.");
                foreach (var player in room?.Players ?? [this])
                    TellProfile(player);
                break;
            case "presence":
                state = Get<int>(request, "state");
                Tell("presence", ("state", state));
                break;
            case "show":
                Show(Get<string>(request, "screen"), request);
                break;
            case "press":
                // What was pressed while the next screen was on its way isn't meant for that one.
                if (Get<int>(request, "screen") != lastScreen)
                    break;
                (var pressed, press) = (press, null);
                pressed?.Invoke(Get<int>(request, "button"));
                break;
            case "loaded":
                hasLoaded = true;
                if (!room!.HasBegun && room.Players.Count > 1 && room.Players.TrueForAll(player => player.hasLoaded))
                {
                    room.Participants = [.. room.Players];
                    // Who waited for the last one has all the time for the first move.
                    room.Players.ForEach(player => player.asked = Environment.TickCount64);
                }
                TellRoom("loaded", ("user", id));
                break;
            case "send":
                // Who sends is known here, and nobody outside the room hears it.
                var recipients = request.ContainsKey("to") ? Get<int[]>(request, "to") : null;
                asked = null;
                foreach (var other in room!.Players.Where(other => recipients?.Contains(other.id) ?? other != this))
                {
                    other.asked ??= Environment.TickCount64;
                    other.Tell("message", ("user", id), ("data", Get<SFSObject>(request, "data")));
                }
                break;
            case "leave":
                // Who quits a match has lost it, if it has begun. Who goes on to the next one has yet to report it.
                room!.Results.TryAdd(this, room.HasBegun ? "lost" : null);
                Leave();
                break;
            case "score":
                var board = Get<string>(request, "board");
                // The match's report comes after it.
                if (Unreported is { HasBegun: true })
                    points[board] = points.GetValueOrDefault(board) + Get<long>(request, "score");
                Tell("done", ("nr", Get<int>(request, "nr")));
                break;
            case "report":
                if (Unreported is { } ended)
                    ended.Results[this] = !ended.HasBegun ? null : Get<bool>(request, "winner") ? "won" : Get<long>(request, "score") > 0 ? "tied" : null;
                Tell("done", ("nr", Get<int>(request, "nr")));
                break;
            case "statistics":
                Tell("done", ("nr", Get<int>(request, "nr")), ("wins", Count("won")), ("losses", Count("lost")), ("ties", Count("tied")));
                break;
            default:
                throw new InvalidDataException($"Nobody knows how to '{what}'.");
        }
    }

    /// <summary>The service's own screens. What they say are keys of texts that the phone has in the player's language.</summary>
    private void Show(string screen, SFSObject request)
    {
        // Who presses twice, as the answer is slow, doesn't want to leave the match that was found meanwhile.
        if (IsInMatch && !hasLoaded)
            return;
        switch (screen)
        {
            case "match":
                LookForMatch(Math.Max(2, Get<int>(request, "players")), Get<int[]>(request, "invitees"));
                return;
            case "lobby" when lobbies.Find(lobby => lobby.Id == Get<int>(request, "lobby") && lobby.Guests.Contains(this)) is { } lobby:
                Leave();
                Join(lobby);
                return;
        }
        // This screen takes the place of a search or an invitation.
        if (!IsInMatch)
            Leave();
        Refuse();
        switch (screen)
        {
            case "lobby":
                Open("online_gone", [], "ok");
                break;
            case "players":
                var free = everyone.Where(IsFree).Take(Rows).ToArray();
                Open("online_players", free.Length == 0 ? ["online_nobody"] : [], [.. free.Select(other => Say("online_invite", other.Name)), "close"], button =>
                {
                    if (button < free.Length)
                        Tell("create", ("invitees", new[] { free[button].id }));
                    else
                        Close();
                });
                break;
            case "profile":
                Open(Name, [$"online_games\t@Counter\t{Results.Length}", $"online_games_won\t@Counter\t{Count("won")}"], "close");
                break;
            case "history":
                var last = Results.TakeLast(Rows).Reverse().Select(match => Say($"online_{match.Result}", match.Opponents)).ToArray();
                Open("online_history", last.Length == 0 ? ["online_no_games"] : last, "close");
                break;
            case "leaderboard":
                var board = Get<string>(request, "board");
                var best = everyone.Where(other => other.zone == zone).Select(other => (other.Name, Points: other.points.GetValueOrDefault(board)));
                Open("online_leaderboard", [.. best.OrderByDescending(it => it.Points).Take(Rows).Select((it, i) => $"{i + 1}. {it.Name} · {it.Points}")], "close");
                break;
        }
    }

    /// <summary>A question would stop the match of somebody who plays.</summary>
    private bool IsFree(Player other) => other != this && other.zone == zone && other.state == 0 &&
        (other.room is null ? !lobbies.Exists(lobby => lobby.Guests.Contains(other)) : lobbies.Contains(other.room) && other.room.HasSeatFor(this));

    /// <summary>Where somebody waits for this player or for anyone, or in a lobby of its own. Who is invited to a match plays it without strangers.</summary>
    private void LookForMatch(int seats, int[] invited)
    {
        Leave();
        var lobby = lobbies.Find(other => other.Zone == zone && other.HasSeatFor(this) &&
            (invited.Length == 0 ? other.Seats == seats : other.Players.Exists(host => invited.Contains(host.id))));
        if (lobby is null)
        {
            var guests = everyone.FindAll(other => invited.Contains(other.id) && IsFree(other));
            if (guests.Count < invited.Length)
            {
                Refuse();
                Open("online_nobody", [], "ok");
                return;
            }
            lobbies.Add(lobby = new Room(++lastRoom, zone, guests.Count > 0 ? guests.Count + 1 : seats, guests));
            foreach (var guest in guests)
                guest.Invite(this, lobby);
        }
        Join(lobby);
    }

    private void Invite(Player host, Room lobby) => Open(Say("online_invitation", host.Name), [], ["play", "not_now"], button =>
    {
        if (button == 0)
        {
            // Who was asked is known here: nobody needs a password.
            Tell("join", ("lobby", lobby.Id), ("password", ""));
            return;
        }
        Close();
        Refuse();
    });

    /// <summary>Nobody waits for this player any longer.</summary>
    private void Refuse()
    {
        foreach (var lobby in lobbies.FindAll(lobby => lobby.Guests.Remove(this)))
        {
            lobbies.Remove(lobby);
            lobby.Guests.ForEach(guest => guest.Close());
            foreach (var player in lobby.Players)
            {
                player.room = null;
                player.Open(Say("online_declined", Name), [], "ok");
            }
        }
    }

    private void Join(Room lobby)
    {
        var wasAwaited = lobby.Guests.Remove(this);
        Refuse();
        room = lobby;
        lobby.Players.Add(this);
        if (!lobby.IsFull)
        {
            foreach (var player in wasAwaited ? lobby.Players : [this])
                player.Wait();
            return;
        }
        lobbies.Remove(lobby);
        foreach (var player in lobby.Players)
        {
            var others = lobby.Players.FindAll(other => other != player);
            (player.hasLoaded, player.asked) = (false, Environment.TickCount64);
            player.matches.Add(lobby);
            // Everything about the match is known before it starts.
            others.ForEach(other => other.TellProfile(player));
            player.Tell("room", ("id", lobby.Id), ("users", lobby.Players.Select(other => other.id).ToArray()), ("starts", lobby.Players[0].id));
            player.Close();
            player.Tell("start", ("room", lobby.Id));
        }
    }

    private void Wait()
    {
        var guests = string.Join(", ", room!.Guests.Select(guest => guest.Name));
        Open(guests == "" ? "online_searching" : Say("online_waiting", guests), [], ["cancel"], _ =>
        {
            Leave();
            Close();
        });
    }

    private void Leave()
    {
        if (room is not { } left)
            return;
        if (IsInMatch)
            TellRoom("left", ("user", id));
        room = null;
        left.Players.Remove(this);
        if (left.Players.Count == 0 && lobbies.Remove(left))
            left.Guests.ForEach(guest => guest.Close());
    }

    private void Open(string title, string[] lines, string button) => Open(title, lines, [button], _ => Close());

    private void Open(string title, string[] lines, string[] buttons, Action<int> pressed)
    {
        press = pressed;
        Tell("screen", ("nr", ++lastScreen), ("title", title), ("lines", lines), ("buttons", buttons));
    }

    private void Close()
    {
        press = null;
        Tell("close");
    }

    private int Count(string result) => Results.Count(match => match.Result == result);

    private void TellProfile(Player listener) =>
        listener.Tell("user", ("id", id), ("name", Name), ("avatar", (id - 1) % names.Length), ("country", country), ("variables", variables));

    private void TellRoom(string what, params (string, object?)[] values) => room?.Players.ForEach(player => player.Tell(what, values));

    private void Tell(string what, params (string Key, object? Value)[] values)
    {
        var notice = new SFSObject();
        notice.Put("do", new(SFSDataType.String, what));
        foreach (var (key, value) in values)
        {
            notice.Put(key, SFSDataWrapper.Of(value switch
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

    private static string Say(string text, string name) => $"{text}\t@OpponentName\t{name}";

    private static T Get<T>(SFSObject tree, string key) => tree.Find(key)?.Data is T value ? value : throw new InvalidDataException($"No {key}.");
}
