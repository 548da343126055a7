using System.Net.Sockets;
using System.Text.RegularExpressions;
using QuilloSDK.Sfs;
using QuilloSDK.Tests.Native;

namespace QuilloSDK.Tests.MatchServer;

/// <summary>A player's end of a connection to the match server.</summary>
internal sealed partial class PlayerSide : WireEnd
{
    private readonly List<string> heard = [];
    private int questions;

    public PlayerSide(int port, string zone)
    {
        Client = new TcpClient("127.0.0.1", port);
        Ask("login", ("zone", SFSDataType.String, zone));
        Name = NameIn().Match(heard[0]).Groups[1].Value;
    }

    public string Name { get; }

    /// <summary>The last match that was found.</summary>
    public int Room => int.Parse(RoomIn().Match(Listen().Last(it => it.StartsWith("{do: String room", StringComparison.Ordinal))).Groups[1].Value);

    /// <summary>As the service's screen lists them, the last one first.</summary>
    public string History
    {
        get
        {
            Ask("show", ("screen", SFSDataType.String, "history"));
            return string.Join(", ", ResultIn().Matches(heard.Last(it => it.Contains("online_history"))).Select(it => $"{it.Groups[1]} {it.Groups[2]}"));
        }
    }

    public bool IsSearching => Listen().FindLast(it => it.Contains("String screen") || it.Contains("String start"))?.Contains("online_searching") == true;

    /// <summary>How many messages of others have come.</summary>
    public int Messages => Listen().Count(it => it.StartsWith("{do: String message", StringComparison.Ordinal));

    /// <summary>Asks the server for something, and returns when it is done.</summary>
    public void Ask(string what, params (string Key, SFSDataType Type, object? Value)[] values)
    {
        Tell(what, values);
        Listen();
    }

    public void Search(int players = 2) => Ask(
        "show", ("screen", SFSDataType.String, "match"), ("players", SFSDataType.Int, players), ("invitees", SFSDataType.IntArray, Array.Empty<int>()));

    public void Report(bool won) => Ask("report", ("nr", SFSDataType.Int, 0), ("winner", SFSDataType.Bool, won), ("score", SFSDataType.Long, 0L));

    public void Load() => Ask("loaded", ("room", SFSDataType.Int, Room));

    public void Send(int room) => Ask("send", ("room", SFSDataType.Int, room), ("data", SFSDataType.Object, new SFSObject()));

    public void LeaveRoom(int room) => Ask("leave", ("room", SFSDataType.Int, room));

    /// <summary>All that was heard up to now.</summary>
    private List<string> Listen()
    {
        Tell("statistics", ("nr", SFSDataType.Int, ++questions));
        do
            heard.Add(Hear());
        while (!heard[^1].StartsWith($"{{do: String done, nr: Int {questions},", StringComparison.Ordinal));
        return heard;
    }

    [GeneratedRegex("name: String ([^,]+)")]
    private static partial Regex NameIn();

    [GeneratedRegex("id: Int ([0-9]+)")]
    private static partial Regex RoomIn();

    [GeneratedRegex(@"online_(won|lost|tied)\t@OpponentName\t([^,\]]+)")]
    private static partial Regex ResultIn();
}
