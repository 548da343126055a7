namespace Phone;

/// <summary>Shows an address that no program here opens, ready to be taken elsewhere.</summary>
internal static class LinkSheet
{
    public static bool Open(SheetQueue sheets, string address) => sheets.Open("Link", OverlayCover.Everything, sheet =>
    {
        sheet.Column()
            .Ask("link", PhoneTexts.Of("link_title"), address)
            .Answer((PhoneTexts.Of("close"), () => sheet.Close()), (PhoneTexts.Of("copy"), () =>
            {
                Clipboard.Write(address);
                sheet.Close();
            }
        ));
        sheet.Escaped = () => sheet.Close();
    });
}
