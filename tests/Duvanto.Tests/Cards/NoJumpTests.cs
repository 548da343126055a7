using System.Numerics;

namespace Duvanto.Tests.Cards;

/// <summary>Somebody taps and drags at random, and the eye follows every card.</summary>
public sealed class NoJumpTests : WorldTest
{
    /// <summary>In pixels; a card is some 200 wide.</summary>
    private const float Noticed = 40;

    private readonly Random dice = new(7);
    private readonly Dictionary<BaseItemScript, Vector2[]> seen = [];
    private Vector2 finger;
    private float fingerWay;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whatever_the_finger_does_cards_glide(bool isInDepth)
    {
        AppServices.Build();
        Test.Load(isInDepth ? CardTableScene.BuildInDepth : CardTableScene.BuildFlat);
        for (var touch = 0; touch < 250; touch++)
        {
            World.Pointer.Press(finger = Somewhere());
            Pass(dice.Next(1, 5));
            for (var strokes = dice.Next(3); strokes > 0; strokes--)
            {
                var (from, to, steps) = (finger, Somewhere(), dice.Next(15, 40));
                fingerWay = Vector2.Distance(from, to) / steps;
                for (var i = 1; i <= steps; i++)
                {
                    World.Pointer.Move(finger = Vector2.Lerp(from, to, (float)i / steps));
                    Pass(1);
                }
            }
            World.Pointer.Release(finger);
            Pass(dice.Next(1, 40));
        }
    }

    /// <summary>On a card of the player's hand, on the played cards, or beside them.</summary>
    private Vector2 Somewhere()
    {
        var piles = CardGraphicsControllerScript.Instance!.containersList;
        var hand = piles.ElementAtOrDefault(2)?.myCards ?? [];
        var place = dice.Next(4) > 0 && hand.Count > 0 ? hand[dice.Next(hand.Count)].Object : piles.ElementAtOrDefault(1)?.Object;
        return Camera.ToScreen(Camera.Main, place?.Position ?? default) + new Vector2(dice.Next(-80, 80), dice.Next(-80, 80));
    }

    private void Pass(int frames)
    {
        for (; frames > 0; frames--)
        {
            Test.Step();
            foreach (var card in CardGraphicsControllerScript.Instance!.cardsList)
                Follow(card!);
        }
    }

    private void Follow(BaseItemScript card)
    {
        var now = Camera.ToScreen(Camera.Main, card.Object.Position);
        Vector2[] places = seen[card] = [.. seen.GetValueOrDefault(card, [now, now, now, now])[1..], now];
        // In the shuffled stock cards that look alike change places.
        if (card.myOwner is DeckControllerScript)
            return;
        // A flight is as fast a frame before or after; a jump is not.
        var (before, way, after) = (Way(0), Way(1), Way(2));
        Assert.True(way <= Math.Max(before, after) + fingerWay + Noticed, $"{card.Object.Name} jumps by {way} pixels.");

        float Way(int i) => Vector2.Distance(places[i], places[i + 1]);
    }
}
