namespace CardEngine;

/// <summary>Lets touches be heard, of cards and of piles.</summary>
public partial class CardGraphicsControllerScript
{
    private static CardSoundsControllerScript? Sounds => CardSoundsControllerScript.Instance;

    public void PlayObjPressSound(BaseItemScript item)
    {
        if (item.canMakePressSound)
            Play(item, static sounds => sounds.OnCardPress, static sounds => sounds.OnContainerPress);
    }

    public void PlayObjReleaseSound(BaseItemScript item)
    {
        if (item.canMakeReleaseSound)
            Play(item, static sounds => sounds.OnCardRelease, static sounds => sounds.OnContainerRelease);
    }

    public void PlayObjDragEnterSound(BaseItemScript item)
    {
        if (item.canMakeDragEnterSound)
            Play(item, static sounds => sounds.OnCardDragEnter, static sounds => sounds.OnContainerDragEnter);
    }

    public void PlayObjDragLeaveSound(BaseItemScript item)
    {
        if (item.canMakeDragLeaveSound)
            Play(item, static sounds => sounds.OnCardDragLeave, static sounds => sounds.OnContainerDragLeave);
    }

    public void PlayObjSelectedSound(BaseItemScript item)
    {
        if (item.canMakeSelectionSound)
            Play(item, static sounds => sounds.OnCardSelection, static sounds => sounds.OnContainerSelection);
    }

    public void PlayObjDragSelectionSound(BaseItemScript item) =>
        Play(item, static sounds => sounds.OnCardDragSelection, static sounds => sounds.OnContainerDragSelection);

    /// <summary>The game did something.</summary>
    public void PlayActionAcceptedSound(int containerId) => Sounds?.OnActionCalled(containerId);

    public void PlayActionAcceptedSound(CardContainerScript? container) => PlayActionAcceptedSound(container.OrNone()?.index ?? -1);

    public void PlayActionAcceptedSound(BaseItemScript? item) =>
        PlayActionAcceptedSound(item.OrNone()?.GetContainerScript() ?? item.OrNone()?.myOwner);

    public void PlayDragStartSound(CardContainerScript container) => Sounds?.OnDragStart(container.index);

    public void PlayDragEndSound(CardContainerScript? container)
    {
        if (container.OrNone() is { } from)
            Sounds?.OnDragEnd(from.index);
    }

    public void PlayReArrangeStartSound(CardContainerScript container) => Sounds?.OnReArrangeStart(container.index);

    public void PlayReArrangeEndSound(CardContainerScript container) => Sounds?.OnReArrangeEnd(container.index);

    private static void Play(
        BaseItemScript item, Func<CardSoundsControllerScript, Action<int>> ofCard, Func<CardSoundsControllerScript, Action<int>> ofPile)
    {
        if (Sounds is { } sounds)
            (item.GetCardScript() is null ? ofPile : ofCard)(sounds)(item.index);
    }
}
