using System.Numerics;

namespace Phone.Tests;

/// <summary>A whole phone around a game that notes what it is told.</summary>
public abstract class PhoneTest : WorldTest
{
    protected PhoneTest()
    {
        Game = new SceneObject("Game").Add<Listener>();
        DesktopPhone.Bring(servesMaker: true);
        Test.Step();
    }

    protected Listener Game { get; }

    protected SceneObject? Sheet(string name) => World.Overlay.Root.Child(name);

    /// <summary>Steps until a sheet stands still, and presses the button with that name on it.</summary>
    /// <param name="isLast">The press closes the sheet.</param>
    protected void Press(string sheet, string button, bool isLast = true)
    {
        Test.StepUntil(() => Sheet(sheet) is not null);
        Test.Step(30);
        var it = Sheet(sheet)!.Tree().First(it => it.Name == button && it.Get<Button>() is not null);
        var corners = it.Rect!.WorldCorners();
        var middle = (corners[0] + corners[2]) / 2;
        // The layer's canvas shows 19.2 world units on the screen's height.
        Test.Click(World.Screen.Size / 2 + new Vector2(middle.X, middle.Y) * World.Screen.Height / 19.2f);
        if (isLast)
            Test.StepUntil(() => Sheet(sheet) is null);
        else
            Test.Step(60);
        Test.Step(3);
    }

    /// <summary>Notes focus, pause and every message of the ad SDK.</summary>
    protected sealed class Listener : Component
    {
        private readonly List<string> told = [];

        public string Take()
        {
            var all = string.Join(' ', told);
            told.Clear();
            return all;
        }

        public void Note(string what) => told.Add(what);

        protected override void OnFocus(bool focused) => Note(focused ? "focus" : "blur");

        protected override void OnPause(bool paused) => Note(paused ? "pause" : "resume");

        public void OnHaveAd(string name) => Note($"have:{name}");

        public void OnNoAd(string name) => Note($"none:{name}");

        public void OnPauseForAd(string name) => Note($"pause for:{name}");

        public void OnResumeAfterAd(string name) => Note($"resume after:{name}");

        public void OnUserEarnedIncentive(string data) => Note("reward");

        public void OnObtainedAdRules(string fromServer) => Note($"rules:{fromServer}");

        public void OnManagedConsentNeedsUserInterface() => Note("needs consent");

        public void OnManagedConsentCMPFinished(string state) => Note($"consent:{state}");

        public void countedImpression(string data) => Note($"impression:{JsonTree.Parse(data)["PlacementName"].Text}");

        public void countedClick(string data) => Note($"click:{JsonTree.Parse(data)["PlacementName"].Text}");

        public void didCountImpression(string data) => Note($"price:{JsonTree.Parse(data)["Price"].Text}");
    }
}
