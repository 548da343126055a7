using System.Numerics;

namespace Phone;

/// <summary>The store's page of a companion game: a picture, what it is, and the way to play it.</summary>
internal static class GameStore
{
    /// <summary>Of the picture, with the gap below it.</summary>
    private const float PictureHeight = 793 + 44;

    public static bool Open(SheetQueue sheets, CompanionGame game) => sheets.Open("Store", OverlayCover.Everything, sheet =>
    {
        sheet.Column();
        var frame = SheetParts.Box("Frame", sheet.Surface, PictureHeight);
        GamePictures.Banner(frame, game, isTall: true).Rect!.OffsetMin = new Vector2(0, 44);
        SheetParts.Cross(frame, new Vector2(-84, -84), () => sheet.Close());
        SheetParts.Paragraph("Text", sheet.Surface, PhoneTexts.Of(game.Key), 40, SheetParts.Text, 48);
        if (CompanionProgram.Of(game) is { } program)
            sheet.Answer((PhoneTexts.Of("play"), () => sheet.Close(() => program.Start(sheets))));
        else
            SheetParts.Paragraph("Soon", sheet.Surface, PhoneTexts.Of("soon"), 40, SheetParts.QuietText, 0);
        sheet.Escaped = () => sheet.Close();
    });
}
