using System.Numerics;

namespace CardEngine;

/// <summary>Cards on one stack: a few lie exactly on each other, the next few a little aside and a little larger.</summary>
public abstract partial class StackScript : CardContainerScript
{
    /// <summary>As large as the cards here.</summary>
    public SpriteRenderer? myBaseSprite;

    /// <summary>How the cards lie now.</summary>
    private protected abstract Steps CardSteps { get; }

    public override Vector3 GetBaseSize() => myBaseSprite.OrNone() is { } image ? new Vector3(image.Size, 0) : Vector3.One;

    public override Vector3 CalcCardLocalScale(BaseItemScript card) => FitToWidth(card);

    public override Vector3 CalcCardLocalScale(int cardNr) => CalcCardLocalScale(myCards[cardNr]) * CalcScaleMultiplier(cardNr);

    public override float CalcScaleMultiplier(int cardNr) => 1 + CardSteps.GroupScale * CardSteps.GroupOf(cardNr);

    public override Vector3 CalcCardLocalPos(int cardNr, bool includeExtraOffset)
    {
        var steps = CardSteps;
        return new Vector3(steps.GroupOffset * steps.GroupOf(cardNr), steps.Depth * cardNr);
    }

    /// <param name="GroupSize">So many cards lie exactly on each other; 0 for all.</param>
    /// <param name="GroupScale">By how much each group is larger than the one below.</param>
    /// <param name="Depth">From card to card.</param>
    private protected readonly record struct Steps(int GroupSize, Vector2 GroupOffset, float GroupScale, float Depth)
    {
        public int GroupOf(int cardNr) => GroupSize == 0 ? 0 : cardNr / GroupSize;
    }
}
