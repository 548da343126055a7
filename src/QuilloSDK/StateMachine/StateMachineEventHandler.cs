namespace QuilloSDK.Internal.Utils.StateMachine;

/// <summary>All behaviour of a machine: answers an event in a state with a command.</summary>
public delegate StateMachineCommand<TState, TEvent> StateMachineEventHandler<TState, TEvent>(
    TState state, object? sender, StateMachineEventArgs<TEvent> args)
    where TState : struct
    where TEvent : struct;
