namespace CardEngine;

/// <summary>What is to be called later.</summary>
public sealed partial class MoveAnimationManagerScript
{
    public List<ActionToCallStruct> actionsToUpdate = [];

    /// <summary>The action that is being called; -1 for none.</summary>
    private int current = -1;

    private bool isCurrentCancelled;

    public struct ActionToCallStruct
    {
        public float timerLeft;
        public Action actionToCall;

        /// <summary>Empty for one that nobody asks for.</summary>
        public string nameString;

        public static ActionToCallStruct New(float newTimer, Action newAction, string newName) =>
            new() { timerLeft = newTimer, actionToCall = newAction, nameString = newName };
    }

    /// <summary>Calls something after that time. While an action of the same name waits, it does nothing.</summary>
    public void CallActionAfterTime(Action methodToCall, float timeDelay, string idName)
    {
        if (string.IsNullOrEmpty(idName) || IndexOf(idName) < 0)
            actionsToUpdate.Add(ActionToCallStruct.New(timeDelay, methodToCall, idName ?? ""));
    }

    public bool HasActionQueuedWithName(string idName) => IsNamed(idName, nameof(HasActionQueuedWithName)) && IndexOf(idName) >= 0;

    /// <summary>Answers whether there was one.</summary>
    public bool CancelActionToCall(string idName)
    {
        if (!IsNamed(idName, nameof(CancelActionToCall)) || IndexOf(idName) is var index && index < 0)
            return false;
        actionsToUpdate.RemoveAt(index);
        isCurrentCancelled |= index == current;
        if (index <= current)
            current--;
        return true;
    }

    public int GetActionQueueIdWithName(string idName) => IsNamed(idName, nameof(GetActionQueueIdWithName)) ? IndexOf(idName) : -1;

    private int IndexOf(string name) => actionsToUpdate.FindIndex(action => action.nameString == name);

    private static bool IsNamed(string idName, string operation)
    {
        if (!string.IsNullOrEmpty(idName))
            return true;
        Log.Error($"MoveAnimationManagerScript.{operation} called with empty idName!");
        return false;
    }

    private void CallDueActions()
    {
        for (current = 0; current < actionsToUpdate.Count; current++)
        {
            var action = actionsToUpdate[current];
            action.timerLeft -= Time.Delta;
            actionsToUpdate[current] = action;
            if (action.timerLeft > 0)
                continue;
            // It counts as waiting until it has been called, and may cancel itself and others.
            isCurrentCancelled = false;
            CEAnimTools.Call(action.actionToCall);
            if (!isCurrentCancelled)
                actionsToUpdate.RemoveAt(current--);
        }
        current = -1;
    }
}
