using System.Numerics;

namespace Phone;

/// <summary>An advertisement over the whole screen. Only its button leads to the game; a touch elsewhere does nothing.</summary>
internal static class FullScreenAdvertisement
{
    /// <param name="opened">Called when it is seen.</param>
    /// <param name="look">Called when somebody wants to know more.</param>
    /// <param name="closed">Called with the seconds that it was open, when the game goes on.</param>
    public static void Open(SheetQueue sheets, CompanionGame game, Action opened, Action look, Action<double> closed) =>
        sheets.Open("Advertisement", OverlayCover.Everything, sheet =>
        {
            var start = DesktopPhone.Current.Clock;
            sheet.Full();
            var picture = SheetParts.Show(SheetParts.Box("Picture", sheet.Surface), $"Games/{game.Key}-screen");
            picture.Rect.Place(new Vector2(0.5f), Vector2.Zero, picture.PreferredSize * (sheet.Surface.Rect!.Width / picture.PreferredSize.X));
            var name = SheetParts.Write("Name", sheet.Surface, game.Name, 110, SheetParts.Text, FontStyle.Bold);
            name.Alignment = new Vector2(0.5f);
            name.Rect.Place(new Vector2(0.5f), new Vector2(0, 560), new Vector2(920, 260));
            var button = SheetParts.Press("Look", sheet.Surface, PhoneTexts.Of("advertisement_look"), "light", () => Leave(look));
            button.Object.Rect!.Place(new Vector2(0.5f, 0), new Vector2(0, 96 + SheetParts.Foot + 60), new Vector2(460, SheetParts.ButtonHeight));
            SheetParts.Cross(sheet.Surface, new Vector2(-96, -96 - SheetParts.Foot), () => Leave(null));
            sheet.Escaped = () => Leave(null);
            opened();

            void Leave(Action? then)
            {
                var seconds = DesktopPhone.Current.Clock - start;
                sheet.Close(() =>
                {
                    closed(seconds);
                    then?.Invoke();
                });
            }
        });
}
