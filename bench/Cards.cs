using System.Numerics;
using static CardEngine.CardGraphicsInterfaceScript;

namespace Bench;

/// <summary>A whole pack flies from its stack to four hands, turning over, and back again, drawn at 540×960 without a graphics card.</summary>
internal static class Cards
{
    private const int Pack = 52;
    private const int Rounds = 3;

    public static void Run()
    {
        using var world = new World(new WorldOptions { Seed = 1 });
        Phone.DesktopPhone.Bring(servesMaker: false);
        using var log = new FrameLog(pace: 4);
        AppServices.PrepareFirstCalls();
        Scenes.Define("Cards", _ => Build());
        Scenes.Define(GameScenes.Services, _ => AppServices.Build());
        Scenes.LoadBeside(GameScenes.Services);
        for (var load = Scenes.LoadBeside("Cards"); !load.IsDone;)
            world.Step();
        Thread.Sleep(1000);
        var bridge = CardGraphicsInterfaceScript.Instance!;
        List<CardContainerScript> piles = [.. world.FindAll<CardContainerScript>().Where(pile => pile.index >= 0).OrderBy(pile => pile.index)];
        Show("lay out", UpdateType.GAME_START, _ => 0);
        for (var i = 0; i < Rounds; i++)
        {
            var part = i == 0 ? "first " : "";
            Show($"{part}deal", UpdateType.MOVE, card => 1 + card % 4);
            Show($"{part}back", UpdateType.MOVE, _ => 0);
        }
        log.Report(longest: 3);

        void Show(string part, UpdateType type, Func<int, int> pileOf)
        {
            log.Part = part;
            bridge.InsideUpdateGraphics(
                [.. Enumerable.Range(0, Pack).Select(card => new SimpleCardStruct { index = card, containerIndex = pileOf(card), frontSpriteIndex = card })],
                piles, null, type, 1);
            while (bridge.isBusyTimer > 0)
                log.Step();
            log.Part = $"{part}, at rest";
            for (var i = 0; i < 60; i++)
                log.Step();
        }
    }

    private static void Build()
    {
        CardTable.FlatCamera();
        CardTable.Ground();
        CardDecks.Build();
        new SceneObject("Settings").Add<SampleGraphicVarInterfaceScript>();
        new SceneObject("Bridge").Add<CardGraphicsInterfaceScript>(bridge => bridge.showBaseDebugLogs = false);
        var table = new CardTable(new SceneObject("Table"));
        table.Stack<DeckControllerScript>("Stock", new Vector2(0, 1.8f), 2.3f).index = 0;
        AddHand(1, new Vector2(0, -6.8f), 2.3f, 0);
        AddHand(2, new Vector2(-5.3f, 1), 1.5f, -90);
        AddHand(3, new Vector2(0, 8.3f), 1.5f, 180);
        AddHand(4, new Vector2(5.3f, 1), 1.5f, 90);

        void AddHand(int index, Vector2 place, float cardWidth, float turn)
        {
            var hand = table.Pile<HandControllerScript>($"Hand {index}", place, cardWidth, turn);
            (hand.index, hand.cardsHidden, hand.cardSpaceWidth, hand.cardVisibleWidth) = (index, index > 1, 3.2f, 4);
        }
    }
}
