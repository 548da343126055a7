using System.Numerics;

namespace Duvanto;

/// <summary>The ad SDK on a page of its own, without the game's advertising.</summary>
public static class AdsDemoScene
{
    public const string Name = "AdsDemo";

    public static void Build(Scene scene)
    {
        new SceneObject(nameof(BannoxBinding)).Add<BannoxBinding>();
        var page = new ToolPage("Ad SDK");
        var demo = page.Canvas.Add<BannoxDemo>();

        demo.InitPanel = Panel(
            "Start", ("Start the SDK", demo.InitBannox), ("Enable Debug Log", demo.EnableDebugLog), ("Enable Debug Shake", demo.EnableDebugShake),
            ("Banner", demo.OnBannerClicked), ("Full screen", demo.OnFullscreenClicked), ("Banner of many sizes", demo.OnMultisizeClicked));
        demo.versionText = Make.Label("Version", demo.InitPanel, "");
        demo.versionText.Rect.Place(Theme.Top, new Vector2(0, -200), new Vector2(ToolPage.Width, 60));
        demo.shakeText = Caption(demo.InitPanel, "Enable Debug Shake");

        const string autoReload = "Enable Auto-Reload";
        demo.BannerPannel = Panel(
            "Banner", ("Reload", demo.ReloadBanner), (autoReload, demo.EnableBannerAutoReload), ("Next place", demo.ChangeBannerAlignment),
            ("Back", demo.OnBackClicked));
        demo.autoreloadBannerText = Caption(demo.BannerPannel, autoReload);
        demo.FulscreenPanel = Panel(
            "Full screen", ("Reload", demo.ReloadFullscreen), (autoReload, demo.EnableFullscreenAutoReload), ("Show", demo.ShowFullscreen),
            ("Back", demo.OnBackClicked));
        demo.autoreloadInterstitialText = Caption(demo.FulscreenPanel, autoReload);
        demo.MultiSizePanel = Panel(
            "Many sizes", ("Reload", demo.ReloadMultisize), (autoReload, demo.EnableMultisizeAutoReload),
            ("Next place", demo.ChangeMultisizeAlignment), ("Back", demo.OnBackClicked));
        demo.autoreloadMultiSizeText = Caption(demo.MultiSizePanel, autoReload);
        foreach (var panel in (SceneObject[])[demo.BannerPannel, demo.FulscreenPanel, demo.MultiSizePanel])
            panel.SetActive(false);

        SceneObject Panel(string name, params (string, Action)[] buttons)
        {
            var panel = Make.Box(name, page.Canvas);
            // Between the places at which a large banner can stand.
            ToolPage.AddButtons(panel, -770, buttons);
            return panel;
        }

        static Label Caption(SceneObject panel, string button) => panel.Child(button)!.Get<Button>()!.TextLabel();
    }
}
