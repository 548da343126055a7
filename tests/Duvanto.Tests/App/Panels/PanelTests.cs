using System.Numerics;
using Duvanto.Tests.App.Animation;
using static Corvane.GUI.PanelDisplayBaseScript;

namespace Duvanto.Tests.App.Panels;

public sealed class PanelTests : MoveTest
{
    private readonly SceneObject canvas;
    private readonly BlackoutPanelScript shade;

    public PanelTests()
    {
        canvas = Make.Canvas("Canvas");
        Manager.AddGameObjToSceneParentDic(canvas.Scene.Name, Make.Box("Moving", canvas));
        shade = new SceneObject("Shade", canvas, active: false).Add<BlackoutPanelScript>();
        shade.panelShowMethod = BlackoutPanelScript.MessageType.CHANGE_ALPHA;
        var image = Make.Box("Image", shade.Object).Add<Image>(it => it.Color = Color.Hex(0xff0000, 0.3f));
        shade.imageScript = image.Object.Add<BlackImageScript>(it => it.myImage = image);
        shade.panelAnimScript = image.Object.Add<MoveAnimationScript>();
        shade.myButton = Make.Box("Button", shade.Object).Add<Button>();
        shade.myButton.Clicked.Bind(shade.OnBlackButtonClick);
        shade.Object.SetActive(true);
    }

    private Color Shown => shade.imageScript!.myImage.Color;

    [Theory]
    [InlineData(MessageType.ANIMATED, 0, 0, true)]
    [InlineData(MessageType.ANIMATED_AND_DISABLE, 0, 0.05f, false)]
    [InlineData(MessageType.ANIMATED_HORIZONTAL_AND_DISABLE, 0, 1, false)]
    [InlineData(MessageType.ENABLE_DISABLE, 1, 1, false)]
    [InlineData(MessageType.DONT_CHANGE, 1, 1, true)]
    public void A_panel_comes_and_goes_in_its_own_way(MessageType way, float x, float y, bool staysActive)
    {
        var panel = Panel("Panel", way);
        var content = panel.panelObj!;
        Assert.Equal(staysActive, content.Active);
        panel.SetVisibleState(true);
        Pass(0.1f + Frame);
        Assert.Equal(way is MessageType.ENABLE_DISABLE or MessageType.DONT_CHANGE ? panel.Object : canvas.Child("Moving"), content.Parent);
        Pass(0.25f);
        Assert.Equal((true, Vector3.One, panel.Object), (content.Active, content.LocalScale, content.Parent));
        panel.SetVisibleState(false);
        Pass(0.5f);
        Assert.Equal((x, y, staysActive), (content.LocalScale.X, content.LocalScale.Y, content.Active));
    }

    [Fact]
    public void A_panel_that_is_hidden_at_once_while_it_grows_stays_hidden()
    {
        var panel = Panel("Panel", MessageType.ANIMATED);
        panel.SetVisibleState(true);
        Pass(0.125f);
        panel.SetVisibleStateNonAnimated(false);
        Pass(0.5f);
        Assert.Equal((Vector3.Zero, panel.Object), (panel.panelObj!.LocalScale, panel.panelObj.Parent));
    }

    [Fact]
    public void The_back_key_closes_the_panel_that_opened_last()
    {
        var (one, other) = (Panel("One"), Panel("Other", MessageType.DONT_CHANGE));
        one.SetVisibleState(true);
        other.SetVisibleState(true);
        World.Keys.Press(Key.Escape);
        Pass(Frame);
        Assert.Equal((true, false), (one.isVisible, other.isVisible));
        World.Keys.Press(Key.Escape);
        Pass(Frame);
        Assert.False(one.isVisible || PopUp.IsAnyShown);
    }

    [Fact]
    public void The_shade_stays_as_long_as_a_panel_needs_it()
    {
        Assert.Equal(Color.Hex(0xff0000, 0), Shown);
        var (one, other) = (Panel("One"), Panel("Other"));
        List<string> clicked = [];
        one.onBlackImageClickEvent.Add(() => clicked.Add("one"));
        other.onBlackImageClickEvent.Add(() => clicked.Add("other"));
        one.SetVisibleState(true);
        Pass(0.25f);
        Assert.Equal(0.8f, Shown.A);
        other.SetVisibleState(true);
        shade.myButton!.Clicked.Raise();
        one.SetVisibleState(false);
        Pass(0.5f);
        Assert.Equal((0.8f, true), (Shown.A, shade.myButton!.Object.Active));
        other.SetVisibleState(false);
        Assert.False(shade.myButton.Object.Active);
        Pass(0.5f + Frame);
        Assert.Equal((0, shade.Object), (Shown.A, shade.imageScript!.Object.Parent));
        Assert.Equal(["other"], clicked);

        one.SetVisibleStateNonAnimated(true);
        shade.SetVisibleStateNonAnimated(false, "", true, null);
        Assert.Equal((0, false), (Shown.A, shade.isVisible));
        Assert.Empty(shade.panelsEnabled);
    }

    [Fact]
    public void Showing_a_panel_hides_others_fills_it_and_closing_drops_what_waits()
    {
        List<string> happened = [];
        var other = Panel("Other", MessageType.ENABLE_DISABLE);
        other.EventPanelHide += () => happened.Add("other hidden");
        var panel = Panel("Panel");
        panel.panelsToHideWhenThisShows = [other];
        panel.EventPanelShow += () => happened.Add("shown");
        panel.scrollRectToReset = Make.Box("View", panel.panelObj!).Add<ScrollView>();
        panel.scrollRectToReset.Content = Make.Box("Rows", panel.scrollRectToReset.Object);
        panel.scrollRectToReset.Content.Rect!.Size += new Vector2(0, 500);
        panel.scrollRectToReset.VerticalPosition = 0;
        panel.SetVisibleState(true);
        Assert.Equal(["other hidden", "shown"], happened);
        Assert.Equal(1, panel.scrollRectToReset.VerticalPosition);

        panel.SetActionAfterTimeTillThisCloses(() => happened.Add("replaced"), 0.25f);
        panel.SetActionAfterTimeTillThisCloses(() => happened.Add("waited"), 0.5f);
        Pass(0.5f + Frame);
        Assert.Equal("waited", happened[^1]);
        panel.SetActionAfterTimeTillThisCloses(() => happened.Add("too late"), 0.5f);
        Assert.True(Manager.HasActionQueuedWithName("Panel_method"));
        panel.SetVisibleState(false);
        Pass(1);
        Assert.Equal(3, happened.Count);
    }

    [Fact]
    public void A_row_lies_at_once_and_moves_from_then_on()
    {
        var mover = Make.Box("Mover", canvas).Add<ObjsMoverScript>();
        MoveAnimationScript[] parts = [Mover(mover.Object), Mover(canvas)];
        var row = ObjsMoverScript.MoveDataSet.NewMoveDataSet();
        row.moveScriptsList = [parts[0], null!, parts[1]];
        (row.applyPos, row.firstPos, row.nextPosOffset) = (true, new Vector3(10, 0, 0), new Vector3(100, 0, 0));
        (row.applyRot, row.rotOffset) = (true, new Vector3(0, 0, 45));
        mover.moveDatasList = [row];
        mover.SetParam("UpdateIndex", -0.5f);
        mover.SetParam("Update", 1);
        Assert.Equal((210, 90, mover.Object), Place(parts[1]));

        row.firstPos = Vector3.Zero;
        mover.moveDatasList[0] = row;
        mover.SetParam("UpdateIndex", 0.7f);
        Assert.Equal(210, canvas.ToLocal(parts[1].Object.Position).X, 3);
        Pass(0.5f);
        Assert.Equal((200, 90, mover.Object), Place(parts[1]));
        Assert.Equal((0, 0, mover.Object), Place(parts[0]));

        static (float, float, SceneObject?) Place(MoveAnimationScript it) =>
            (it.Object.LocalPosition.X, MathF.Round(Rotation.AngleAboutZ(it.Object.LocalRotation), 3), it.Object.Parent);
    }

    private PanelDisplayBaseScript Panel(string name, MessageType way = MessageType.ANIMATED)
    {
        var it = Make.Box(name, canvas);
        var content = Make.Box("Content", it);
        return it.Add<PanelDisplayBaseScript>(panel =>
        {
            (panel.panelShowMethod, panel.blackImageScript, panel.panelObj) = (way, shade, content);
            panel.panelAnimScript = content.Add<MoveAnimationScript>();
        });
    }
}
