namespace CardEngine;

/// <summary>Updates that wait until the one before has been seen.</summary>
public partial class CardGraphicsInterfaceScript
{
    private const float RetrySeconds = 1;

    /// <summary>The update that is passed on need not wait, or has done so.</summary>
    private bool isNextDue;

    protected override void OnFrame()
    {
        if (isBusyTimer > 0)
        {
            isBusyTimer -= Time.Delta;
            if (isBusyTimer <= 0)
                afterBusyMethodsCalled = false;
            return;
        }
        // A game may also put an update into the queue while nothing moves.
        if (afterBusyMethodsCalled && pendingUpdates.Count == 0)
            return;
        while (pendingUpdates.Count > 0 && isBusyTimer <= 0)
        {
            var next = pendingUpdates[0];
            pendingUpdates.RemoveAt(0);
            isNextDue = true;
            UpdateGraphics(next);
            isNextDue = false;
        }
        if (pendingUpdates.Count == 0 && isBusyTimer <= 0)
            RaiseAnimationsFinished();
        afterBusyMethodsCalled = true;
    }

    /// <param name="targetIndex">Its place in the queue; negative for the end.</param>
    public void AddUpdateToPendingList(
        List<SimpleCardStruct>? cardsList, List<CardContainerScript>? containersList, List<SimpleContainerStruct>? simpleContainersList,
        CardUpdateInfoScript? updateScript, UpdateType updateType, float timeForUpdate, int targetIndex)
    {
        Trace($"Adding update of type {updateType} to pending updates!");
        var isInside = targetIndex >= 0 && targetIndex < pendingUpdates.Count;
        pendingUpdates.Insert(isInside ? targetIndex : pendingUpdates.Count, new UpdateGraphicsData
        {
            simpleCardsList = cardsList,
            containersList = containersList,
            simpleContainersList = simpleContainersList,
            updateScript = updateScript,
            updateType = updateType,
            timeForUpdate = timeForUpdate,
        });
    }

    private void ForgetWaitingPreviews() => pendingUpdates.RemoveAll(static update => update.updateType == UpdateType.PREVIEW);

    /// <summary>Whether an update waits: for the one before, or for a table. Only a preview is shown while others move, if no other waits.</summary>
    private bool MustWait(in UpdateGraphicsData update)
    {
        var isDue = isNextDue;
        isNextDue = false;
        var isFirst = pendingUpdates.Count == 0;
        var mayShow = isDue || isFirst && (isBusyTimer <= 0 || update.updateType == UpdateType.PREVIEW);
        if (mayShow && CardGraphicsControllerScript.Instance is not null)
            return false;
        if (mayShow)
            isBusyTimer = RetrySeconds;
        else
            Trace("InsideUpdateGraphics did not go off, cause other updates are in progress. Sending this one to wait in a queue.");
        // The game is asked in every frame until it is seen.
        if (update.updateType == UpdateType.PREVIEW)
            ForgetWaitingPreviews();
        AddUpdateToPendingList(
            update.simpleCardsList, update.containersList, update.simpleContainersList, update.updateScript, update.updateType,
            update.timeForUpdate, targetIndex: mayShow ? 0 : -1);
        return true;
    }
}
