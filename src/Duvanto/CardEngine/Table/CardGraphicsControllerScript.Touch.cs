using System.Numerics;

namespace CardEngine;

/// <summary>Turns the finger's way over the table into clicks, drags and scrolls.</summary>
public partial class CardGraphicsControllerScript
{
    public void UpdateBasicMethods() => throw new NotImplementedException();

    public void UpdatePreHit() => throw new NotImplementedException();

    public void UpdateOnHitMethods(BaseItemScript itemHit, BaseItemScript touchedScript) => throw new NotImplementedException();

    public void UpdateOnNoHit() => throw new NotImplementedException();

    public void UpdatePostHit() => throw new NotImplementedException();

    public void ResetTouchVars() => throw new NotImplementedException();

    public void ChangeTouchActionScript(CardContainerScript? newTouchActionScript) => throw new NotImplementedException();

    public bool GetLongClickDistinguishValue(BaseItemScript item) => throw new NotImplementedException();

    public TouchReactionType GetShortClickActionValue(BaseItemScript item) => throw new NotImplementedException();

    public TouchReactionType GetLongClickActionValue(BaseItemScript item) => throw new NotImplementedException();

    public bool GetScrollActionCanBreakToDragValue(BaseItemScript item) => throw new NotImplementedException();

    public CardContainerScript? GetTouchStartActionScript(BaseItemScript? item) => throw new NotImplementedException();

    public CardContainerScript? GetTouchAfterLogicActionScript(BaseItemScript? item) => throw new NotImplementedException();

    public CardContainerScript? GetTouchEndActionScript(BaseItemScript? item) => throw new NotImplementedException();

    public CardContainerScript? GetOnDragFromThisEndActionScript(BaseItemScript? item) => throw new NotImplementedException();

    public void ApplyTouchActionType(CardContainerScript? containerScript, TouchActionType actionType) => throw new NotImplementedException();

    public bool GetShouldActionHappenOnRelease(BaseItemScript touchedObject) => throw new NotImplementedException();

    public void ApplyTouchReaction(out bool objWasSelected, out bool actionWasTaken, BaseItemScript? targetScript = null) => throw new NotImplementedException();

    public void InitSweepTouch(Vector3 touchPos) => throw new NotImplementedException();

    public void SweepTouchUpdate(Vector3 touchPos, Vector3 previousTouchPos) => throw new NotImplementedException();

    public List<Vector3> GetDragPoints(Vector3 currScreenPoint, Vector3 lastScreenPoint) => throw new NotImplementedException();
}
