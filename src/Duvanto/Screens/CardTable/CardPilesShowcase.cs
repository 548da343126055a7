using static CardEngine.CardGraphicsInterfaceScript;

namespace Duvanto;

/// <summary>Lays the cards on the piles, and moves them when a button says so.</summary>
public sealed class CardPilesShowcase : Component
{
    public const int SmallestMeld = 3;

    private const float MoveSeconds = 0.5f;
    private const int Ranks = 13;

    private int next;

    public MeldFieldScript[] Fields { get; set; } = [];

    public HandControllerScript? Hand { get; set; }

    /// <summary>By their faces, for each meld and the hand.</summary>
    public int[][] Cards { get; set; } = [];

    /// <summary>The mark on a meld that may have too few cards.</summary>
    public SceneObject? Unfinished { get; set; }

    private CardContainerScript[] Melds => [.. Fields.SelectMany(static area => area.myCards).Cast<CardContainerScript>()];

    /// <summary>A card of the hand goes to the next meld; its field scrolls there.</summary>
    public void Play() => Move(Hand!, Melds[next++ % Melds.Length]);

    /// <summary>The fullest meld gives one back.</summary>
    public void Take() => Move(Melds.MaxBy(static meld => meld.myCards.Count)!, Hand!);

    /// <summary>To the end, and back.</summary>
    public void Scroll()
    {
        var line = Fields[^1];
        line.ScrollToTargetPile(line.scrollXOffset > line.scrollXMinOffset ? line.myCards.Count - 1 : 0);
    }

    /// <summary>Every third card of the hand, or none of them.</summary>
    public void Choose()
    {
        var isChosen = !Hand!.myCards.Exists(static card => card.selected);
        for (var i = 0; i < Hand.myCards.Count; i++)
            Hand.myCards[i].SetSelected(isChosen && i % 3 == 1);
        Hand.FastReArrangeCardsAnimated(false, false);
    }

    public void ShowName() => Hand!.OnTouchStart(default);

    protected override void OnStart()
    {
        List<CardContainerScript> piles = [.. Melds, Hand!];
        for (var i = 0; i < piles.Count; i++)
            piles[i].index = i;
        List<SimpleCardStruct> cards = [];
        for (var pile = 0; pile < Cards.Length; pile++)
        {
            foreach (var face in Cards[pile])
            {
                cards.Add(new SimpleCardStruct
                {
                    index = cards.Count,
                    containerIndex = pile,
                    frontSpriteIndex = face,
                    sortValue = face,
                    cardValue = face % Ranks,
                });
            }
        }
        CardGraphicsInterfaceScript.Instance!.InsideUpdateGraphics(cards, piles, null, UpdateType.GAME_START, -1);
    }

    protected override void OnFrame() =>
        Unfinished!.SetActive(Unfinished.Parent!.Get<CardContainerScript>()!.myCards.Count < SmallestMeld);

    private static void Move(CardContainerScript from, CardContainerScript to)
    {
        if (from.myCards.LastOrDefault() is { } card)
            CardGraphicsControllerScript.Instance!.MoveCards(new CardGraphicsControllerScript.CardMoveData
            {
                targetContainer = to,
                moveScript = card.GetAnimScript(),
                time = MoveSeconds,
            });
    }
}
