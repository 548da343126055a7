namespace QuilloSDK.Internal.Utils.StateMachine;

/// <summary>
/// One event of a machine. Enter and exit events carry the default <see cref="Type"/>, which is also the first ordinary type:
/// a handler tests <see cref="Enter"/> and <see cref="Exit"/> before it looks at the type.
/// </summary>
public class StateMachineEventArgs<TEvent> : EventArgs where TEvent : struct
{
    public StateMachineEventArgs(bool enter, bool exit) => (Enter, Exit) = (enter, exit);

    public StateMachineEventArgs(TEvent type, object? data) => (Type, Data) = (type, data);

    public TEvent Type { get; set; }

    public object? Data { get; set; }

    public bool Enter { get; set; }

    public bool Exit { get; set; }

    public static StateMachineEventArgs<TEvent> EnterEvent(object? data) => new(enter: true, exit: false) { Data = data };

    public static StateMachineEventArgs<TEvent> ExitEvent() => new(enter: false, exit: true);

    public static StateMachineEventArgs<TEvent> CreateEvent(TEvent type, object? data) => new(type, data);

    public override string ToString() => this switch
    {
        { Enter: true } => $"[{nameof(StateMachineEventArgs<>)}: type=Enter]",
        { Exit: true } => $"[{nameof(StateMachineEventArgs<>)}: type=Exit]",
        _ => $"[{nameof(StateMachineEventArgs<>)}: Type={Type}, Data={Data}]",
    };
}
