namespace CardEngine;

/// <summary>Lets touches be heard.</summary>
public partial class CardGraphicsControllerScript
{
    public void PlayObjPressSound(BaseItemScript item) => throw new NotImplementedException();

    public void PlayObjReleaseSound(BaseItemScript item) => throw new NotImplementedException();

    public void PlayObjDragEnterSound(BaseItemScript item) => throw new NotImplementedException();

    public void PlayObjDragLeaveSound(BaseItemScript item) => throw new NotImplementedException();

    public void PlayObjSelectedSound(BaseItemScript item) => throw new NotImplementedException();

    public void PlayObjDragSelectionSound(BaseItemScript item) => throw new NotImplementedException();

    public void PlayActionAcceptedSound(int containerId) => throw new NotImplementedException();

    public void PlayActionAcceptedSound(CardContainerScript? container) => throw new NotImplementedException();

    public void PlayActionAcceptedSound(BaseItemScript? item) => throw new NotImplementedException();

    public void PlayDragStartSound(CardContainerScript container) => throw new NotImplementedException();

    public void PlayDragEndSound(CardContainerScript? container)
    {
        if (container.OrNone() is { } from)
            CardSoundsControllerScript.Instance?.OnDragEnd(from.index);
    }

    public void PlayReArrangeStartSound(CardContainerScript container) => throw new NotImplementedException();

    public void PlayReArrangeEndSound(CardContainerScript container) => throw new NotImplementedException();
}
