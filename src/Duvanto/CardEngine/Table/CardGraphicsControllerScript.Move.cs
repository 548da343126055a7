using System.Numerics;

namespace CardEngine;

/// <summary>Moves cards from pile to pile: they belong to the new one at once, and their pictures follow.</summary>
public partial class CardGraphicsControllerScript
{
    public bool MoveCards(List<CardMoveData> moveData, bool dontAnimate, bool dontAnimateDragged, List<CardContainerScript>? extraContainersToReArrange, bool keepCardsOrder, Dictionary<int, List<BaseItemScript>>? sortLists, bool deselectMovedCards) => throw new NotImplementedException();

    public bool MoveCards(List<MoveAnimationScript> moveScripts, List<CardContainerScript> targetContainers, List<CardMoveType> moveTypes) => throw new NotImplementedException();

    public bool MoveCards(List<MoveAnimationScript> moveScripts, List<CardContainerScript> targetContainers) => throw new NotImplementedException();

    public bool MoveCards(CardMoveData moveData) => throw new NotImplementedException();

    public void ChangeCardOwners(List<CardMoveData> moveData) => throw new NotImplementedException();

    public bool MoveCard(CardMoveData moveData, float extraDelay) => throw new NotImplementedException();

    public bool MoveCard(MoveAnimationScript moveScript, CardContainerScript? sourceContainer, CardContainerScript targetContainer, CardMoveType moveType, float time, float delay, List<MoveAnimationScript.FrameMethod>? endAnimActions) => throw new NotImplementedException();

    public bool MoveCard(MoveAnimationScript moveScript, CardContainerScript targetContainer, CardMoveType moveType, float time, float delay) => throw new NotImplementedException();

    public void ReArrangeContainers(List<CardContainerScript> containers) => throw new NotImplementedException();

    public void ReArrangeContainers() => throw new NotImplementedException();

    public void InstaEndAllAnimations() => throw new NotImplementedException();

    public void InstaEndAllCardAnimations() => throw new NotImplementedException();

    public void InstaEndAllContainerAnimations() => throw new NotImplementedException();

    public void ApplyCardMidPos(ref Vector3 pos) => throw new NotImplementedException();

    public void CardsToContainer(CardContainerScript? sourceContainer, CardContainerScript targetContainer) => throw new NotImplementedException();

    public void CardsToContainer(CardContainerScript? sourceContainer, List<CardContainerScript> targetContainers) => throw new NotImplementedException();
}
