namespace CardEngine;

/// <summary>Lets the game show what would become of dragged cards, and takes it back.</summary>
public partial class CardGraphicsControllerScript
{
    public bool CheckSnapConditions(SnapConditions conditions) => throw new NotImplementedException();

    public void GeneralSendSnapToLogic() => throw new NotImplementedException();

    public bool SnapStartActions(CardContainerScript affectedContainer, BaseItemScript? hitScript, out bool responseModified, out SelectedResponseScript responseScript, bool newSnap, bool includeDragCards) => throw new NotImplementedException();

    public void RevertToPreviousUpdate(PreviewEndReason endReason, bool touchStart) => throw new NotImplementedException();

    public void RefreshDragContainerCards() => throw new NotImplementedException();
}
