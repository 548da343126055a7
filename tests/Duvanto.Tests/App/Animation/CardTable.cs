using System.Numerics;

namespace Duvanto.Tests.App.Animation;

/// <summary>A pile whose cards lie face down, one on the other.</summary>
internal sealed class Pile : CardContainerScript
{
    public override bool GetCardHidden(BaseItemScript card) => true;

    public override bool CanMyCardDisplayCounter(BaseItemScript card) => true;

    public override Vector3 CalcCardLocalScale(int cardNr) => Vector3.One;

    public override void ReArrangeCards(bool ignoreAnimating, bool includeExtraOffset) { }

    public override void ReArrangeOneCardAnimated(
        int cardIndex, float animTime, MoveAnimationScript.FrameMethod? endAnimAction, bool instaApplyZ, bool dontChangeAnimTime)
    { }
}

internal sealed class Table : CardGraphicsControllerScript
{
    public override void PlayDragEndSound(CardContainerScript? dragContainer) { }
}

internal sealed class Sounds : CardSoundsControllerScript
{
    public List<string> Heard { get; } = [];

    public override void OnCardVisualMoveStart(int sourceContainerId, int targetContainerId) =>
        Heard.Add($"leaves {sourceContainerId} for {targetContainerId}");

    public override void OnContainerVisualMoveStart(int sourceContainerId, int targetContainerId) { }

    public override void OnSingleCardMoveEnd(float delay, int sourceContainerId, int targetContainerId) =>
        Heard.Add($"arrives from {sourceContainerId} on {targetContainerId}");
}
