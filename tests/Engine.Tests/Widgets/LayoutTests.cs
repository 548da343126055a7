using System.Numerics;

namespace Engine.Tests.Widgets;

public class LayoutTests : WorldTest
{
    [Fact]
    public void Groups_in_groups_are_right_in_their_first_frame()
    {
        var outer = Column("outer", null);
        var inner = Column("inner", outer.Object);
        (inner.Spacing, inner.Padding) = (10, new Margins(5));
        var lines = Enumerable.Range(0, 3).Select(i => new SceneObject($"line {i}", inner.Object)).ToArray();
        foreach (var line in lines)
            line.MakeRect().Size = new Vector2(100, 70);
        Test.Step();
        Assert.Equal((240, 240), (outer.Object.Rect!.Height, inner.Object.Rect!.Height));
        Assert.Equal([80, 0, -80], lines.Select(line => line.LocalPosition.Y));

        lines[0].SetActive(false);
        Test.Step();
        Assert.Equal((160, 40), (outer.Object.Rect.Height, lines[1].LocalPosition.Y));
    }

    private static ColumnLayout Column(string name, SceneObject? parent) =>
        new SceneObject(name, parent).Add<ColumnLayout>(column => column.GrowsWithChildren = true);
}
