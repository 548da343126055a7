namespace CardEngine;

public partial class CardGraphicsControllerScript
{
    /// <summary>No finger, its first frame, its later ones, and the first frame without it.</summary>
    public enum TouchState { NONE = 0, START = 1, MIDDLE = 2, END = 3 }

    /// <summary>Straight to the pile, or through the point where cards are dealt.</summary>
    public enum CardMoveType { STRAIGHT = 0, MIDDLE = 1 }

    /// <summary>One card's way to another pile.</summary>
    public struct CardMoveData
    {
        public CardMoveType moveType;
        public CardContainerScript? targetContainer;
        public MoveAnimationScript? moveScript;

        /// <summary>Unless it is given, it is the card that moves.</summary>
        public CardScript? cardScript;

        public float delay;

        /// <summary>Seconds; 0 or less puts the card there at once.</summary>
        public float time;

        /// <summary>The card's true owner stays.</summary>
        public bool isPreview;

        /// <summary>Found out when the card moves.</summary>
        public CardContainerScript? sourceContainer;
    }

    /// <summary>The table's cards and piles at a moment, each at the place of its id.</summary>
    public struct CardGameState
    {
        public List<BaseItemScript?> cardsList;
        public List<CardContainerScript?> containersList;

        public static CardGameState MakeNewCardGameState() => new() { cardsList = [], containersList = [] };

        /// <summary>With lists of its own, of the same cards and piles.</summary>
        public static CardGameState CopyGameState(CardGameState state) =>
            new() { cardsList = [.. state.cardsList], containersList = [.. state.containersList] };
    }

    /// <summary>The pictures of one set of cards: all faces, or all backs.</summary>
    public sealed class CardSpriteSetInfo(IEnumerable<Sprite>? sprites = null)
    {
        public List<Sprite>? spritesList = [.. sprites ?? []];

        /// <summary>An index beyond an end gives the picture there.</summary>
        public Sprite? GetSpriteWithIndex(int index) =>
            spritesList is { Count: > 0 } sprites ? sprites[Math.Clamp(index, 0, sprites.Count - 1)] : null;
    }

    /// <summary>How fast a finger may be, in shorter screen sides a second, that a pile catches its cards.</summary>
    public struct SnapConditions
    {
        /// <summary>0 or less for any speed.</summary>
        public float maxSpeed;

        public float minSpeed;
    }
}
