namespace QuilloSDK.Internal.Utils.StateMachine;

/// <summary>What a handler tells its machine to do.</summary>
public enum StateMachineCommandType
{
    SwitchState,
    Noop,
    UnexpectedEvent,
    UnexpectedState,
}
