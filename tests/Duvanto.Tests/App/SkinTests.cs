using System.Numerics;

using static Look.SkinsManager;

namespace Duvanto.Tests.App;

public sealed class SkinTests : WorldTest
{
    private static readonly Sprite Green = Make(), Wood = Make(), WoodPressed = Make();
    private static readonly Color Grey = new(0.5f, 0.5f, 0.5f, 0.5f);

    private readonly SkinsInfoHolder skins = new()
    {
        spriteDatabase =
        [
            new SkinSprites { fontColors = [Color.White, Grey], spritesList = [new("board", Green)] },
            new SkinSprites { fontColors = [Color.Black, Grey], spriteSetsList = [new("board", new(Wood, WoodPressed, null))] },
        ],
    };

    [Fact]
    public void A_switch_reaches_what_is_seen_at_once_and_the_rest_when_it_is_shown()
    {
        var manager = CreateNewInstance(skins);
        Assert.Equal(0, manager.GetCurrentSkinId());
        var seen = Element("seen", it => it.applyButtonSkin = true);
        var hidden = Element("hidden");
        hidden.Object.SetActive(false);

        manager.SwitchSkin(1);
        Assert.Equal([Wood, WoodPressed], [seen.myImage!.Sprite, seen.Get<Button>()!.Looks.Pressed]);
        Assert.Same(Green, hidden.myImage!.Sprite);
        hidden.Object.SetActive(true);
        Assert.Same(Wood, hidden.myImage!.Sprite);

        // Nothing is touched again while the skin stays.
        seen.myImage.Sprite = Green;
        seen.Object.SetActive(false);
        seen.Object.SetActive(true);
        Assert.Same(Green, seen.myImage.Sprite);

        manager.SwitchSkin(2);
        Assert.Equal(1, manager.GetCurrentSkinId());
        World.SetFocus(false);
        Assert.Equal(1, World.Prefs.GetInt("SkinsManagerSkinId"));
    }

    [Fact]
    public void Texts_take_their_colours_from_the_palette()
    {
        CreateNewInstance(skins);
        var parent = new SceneObject("Parent");
        Label[] labels = [new SceneObject("A", parent).Add<Label>(), new SceneObject("B", parent).Add<Label>()];
        labels[1].Color = Color.Clear;
        parent.Add<SkinBaseObjScript>(it =>
        {
            (it.applySkin, it.applyFontColor, it.applyFontColorAlpha) = (false, true, false);
            (it.textFindMethod, it.fontColorIds) = (SkinBaseObjScript.TextFindMethodType.FIND_IN_CHILDREN, [1, 0]);
        });
        Assert.Equal([Grey.WithAlpha(1), Color.White.WithAlpha(0)], labels.Select(label => label.Color));
    }

    [Fact]
    public void Without_a_list_of_skins_everything_stays_as_it_is_and_nothing_is_stored()
    {
        World.Prefs.SetInt("SkinsManagerSkinId", 1);
        var element = Element("element");
        Assert.Null(element.myImage);
        World.SetFocus(false);
        Assert.Equal(1, World.Prefs.GetInt("SkinsManagerSkinId"));
    }

    [Fact]
    public void A_button_that_cannot_be_used_fades_and_still_runs_its_press_actions()
    {
        CreateNewInstance(skins);
        new SceneObject("Camera").Add<Camera>();
        var it = new SceneObject("Button", new SceneObject("Canvas").Add<Canvas>().Object);
        it.Add<Image>();
        it.Add<Button>();
        var player = new SceneObject("Audio").Add<AudioManager>();
        player.sfxAudioSource = player.Object.Add<SoundSource>();
        player.pressClip = player.releaseClip = new SoundClip(new short[4800], 48000);
        var button = it.Add<ButtonScript>(script => script.imageIdentifier = "board");
        var (presses, clicks) = (0, 0);
        button.onClickEvent += () => presses++;
        button.myButton = it.Get<Button>();
        button.myButton!.Clicked.Add(() => clicks++);
        Test.Step();

        button.SetInteractibility(false);
        Assert.Equal(Color.White.WithAlpha(0.3f), it.Get<Image>()!.Color);
        Test.Click(new Vector2(540, 960));
        Assert.Equal((1, 0, false), (presses, clicks, player.sfxAudioSource.IsPlaying));

        button.SetInteractibility(true);
        Test.Click(new Vector2(540, 960));
        Assert.Equal((2, 1, true), (presses, clicks, player.sfxAudioSource.IsPlaying));
    }

    [Fact]
    public void Each_board_has_a_skin_and_all_skins_have_the_same_names()
    {
        var shipped = SkinsInfoHolder.Load("Pictures/skins").spriteDatabase;
        Assert.Equal(Enum.GetValues<PrefsValues.BoardStyle>().Length, shipped.Length);
        foreach (var skin in shipped)
        {
            Assert.Equal(shipped[0].spriteSetsList.Select(set => set.key), skin.spriteSetsList.Select(set => set.key));
            Assert.Equal(shipped[0].spritesList.Select(sprite => sprite.key), skin.spritesList.Select(sprite => sprite.key));
            Assert.Equal(shipped[0].fontColors.Length, skin.fontColors.Length);
        }
    }

    private static SkinBaseObjScript Element(string name, Action<SkinBaseObjScript>? setUp = null)
    {
        var it = new SceneObject(name);
        it.Add<Image>();
        it.Add<Button>();
        return it.Add<SkinBaseObjScript>(element =>
        {
            element.imageIdentifier = "board";
            setUp?.Invoke(element);
        });
    }

    private static Sprite Make() => new(new Picture(1, 1));
}
