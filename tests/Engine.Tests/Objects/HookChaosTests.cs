namespace Engine.Tests.Objects;

/// <summary>Hooks that do at random what hooks may do to others: the hooks of each component still come in their order, and nothing gets lost.</summary>
public class HookChaosTests : WorldTest
{
    [Theory]
    [InlineData(3)]
    [InlineData(6)]
    [InlineData(12)]
    public void Every_component_lives_one_life(int calm)
    {
        World.Scenes.Define("Chaos", _ =>
        {
            for (var i = 0; i < 4; i++)
                new SceneObject($"{i}", active: i != 2).Add<Restless>();
        });
        for (var seed = 0; seed < 40; seed++)
        {
            var chaos = Restless.Chaos = new Chaos(new Random(seed), calm);
            for (var frame = 0; frame < 60; frame++)
            {
                chaos.Do();
                Test.Step();
                foreach (var it in chaos.All)
                {
                    Assert.Equal(it is { IsGone: false, Enabled: true, Object.Active: true }, it.IsLive);
                    Assert.True(it.IsGone || it.Object is { IsGone: false, Scene.IsLoaded: true }, $"Seed {seed}: {it} is lost.");
                }
                chaos.All.RemoveAll(it => it.IsGone);
            }
        }
    }

    private sealed class Chaos(Random dice, int calm)
    {
        private int depth;

        public List<Restless> All { get; } = [];

        public void Perhaps()
        {
            if (depth > 5 || dice.Next(calm) > 0)
                return;
            depth++;
            Do();
            depth--;
        }

        public void Do()
        {
            var (it, other) = (Any(), Any());
            var isFull = All.Count > 40;
            switch (dice.Next(isFull ? 8 : 12))
            {
                case 0: it?.Object.SetActive(!it.Object.ActiveSelf); break;
                case 1 when it is not null: it.Enabled = !it.Enabled; break;
                case 2 when it is not null && !other!.Object.IsSelfOrBelow(it.Object): it.Object.SetParent(other.Object); break;
                case 3: it?.Object.SetParent(null); break;
                case 4: it?.Object.Destroy(); break;
                case 5: it?.Destroy(); break;
                case 6: Scenes.Unload(0); break;
                case 7 when dice.Next(4) == 0: it?.Object.SurviveSceneLoads(); break;
                case 8: new SceneObject("new", it?.Object).Add<Restless>(); break;
                case 9: it?.Object.Add<Restless>(); break;
                case 10: it?.Object.Copy(other!.Object); break;
                case 11: _ = dice.Next(4) == 0 ? Scenes.LoadAlone("Chaos") : Scenes.LoadBeside("Chaos"); break;
            }
        }

        private Restless? Any()
        {
            Restless[] there = [.. All.Where(it => it is { IsGone: false, Object: not null })];
            return there.Length == 0 ? null : there[dice.Next(there.Length)];
        }
    }

    private sealed class Restless : Component
    {
        private string told = "";

        public Restless() => Chaos.All.Add(this);

        public static Chaos Chaos { get; set; } = null!;

        protected override void OnCreated() => Tell('c', after: "");
        protected override void OnEnabled() => Tell('e', after: "cd");
        protected override void OnStart() => Tell('s', after: "e");
        protected override void OnFrame() => Tell('f', after: "esf");
        protected override void OnDisabled() => Tell('d', after: "esf");
        protected override void OnDestroyed() => Tell('x', after: "cd");

        private void Tell(char hook, string after)
        {
            var isFirst = told.Length == 0;
            Assert.True(isFirst ? after == "" : after.Contains(told[^1]), $"{hook} after {told}");
            Assert.True(hook != 's' || !told.Contains('s'), $"{hook} after {told}");
            told += hook;
            Chaos.Perhaps();
        }
    }
}
