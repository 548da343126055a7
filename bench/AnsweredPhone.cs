/// <summary>A phone whose questions the player has answered before.</summary>
internal static class AnsweredPhone
{
    /// <summary>Before the game begins.</summary>
    public static void Bring(bool servesMaker)
    {
        var answers = Directory.CreateDirectory(Path.Combine(Device.DataFolder, "services")).FullName;
        File.WriteAllText(Path.Combine(answers, "consent.json"), """{"State":"Withheld"}""");
        File.WriteAllText(Path.Combine(answers, "permissions.json"), """{"android.permission.POST_NOTIFICATIONS":"Granted"}""");
        Prefs.SetInt(BannoxManager.PREF_FIRST_CONSENT_POPUP_SHOWN_KEY, 1);
        Phone.DesktopPhone.Bring(servesMaker);
    }
}
