using System.Numerics;

namespace Samples;

/// <summary>A board of three by three cells. Menus lay their ways on it, games their pieces.</summary>
public static class SmallBoard
{
    private const float Pitch = 318;

    /// <summary>At the same place on every screen, so that it stays where it is when the screen changes. Gives the cells, row by row.</summary>
    public static SceneObject[] Build(SceneObject canvas)
    {
        var board = Make.Skinned("Board", canvas, "smallBoard").Object;
        board.Rect!.Place(Theme.Centre, new Vector2(0, -60), new Vector2(1200));
        var cells = new SceneObject[9];
        for (var i = 0; i < cells.Length; i++)
        {
            cells[i] = Make.Box($"Cell {i}", board);
            cells[i].Rect!.Place(Theme.Centre, new Vector2(2 + (i % 3 - 1) * Pitch, -1 - (i / 3 - 1) * Pitch), new Vector2(Pitch - 12));
        }
        return cells;
    }

    /// <summary>What a cell says, below its picture; dark on a light board.</summary>
    public static Label Text(SceneObject cell, string text)
    {
        var label = Make.Label("Text", cell, text, Theme.SmallestSize, bold: true);
        label.Rect.Place(Theme.Centre, new Vector2(0, -102), new Vector2(290, 56));
        OnBoard(label);
        return label;
    }

    /// <summary>Gives a text the colour that can be read on the skin's board.</summary>
    public static void OnBoard(Label label) =>
        label.Object.Add<SkinBaseObjScript>(skin => (skin.applySkin, skin.applyFontColor, skin.fontColorId) = (false, true, 6));
}
