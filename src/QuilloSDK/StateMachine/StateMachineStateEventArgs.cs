namespace QuilloSDK.Internal.Utils.StateMachine;

/// <summary>The state that a machine entered or left.</summary>
public class StateMachineStateEventArgs<TState>(TState state) : EventArgs where TState : struct
{
    public TState State { get; set; } = state;
}
