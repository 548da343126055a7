namespace Phone;

/// <summary>What this phone is like: a settings asset.</summary>
internal sealed class PhoneSettings
{
    /// <summary>
    /// Messengers that the phone has although the desktop has no program for them, by the scheme of their addresses: "whatsapp", "tg", "line".
    /// </summary>
    public string[] installedApps = [];

    /// <summary>The maker's page in the social network.</summary>
    public string CORVANE_FACEBOOK = "";

    public static PhoneSettings Current => Resources.Settings<PhoneSettings>("Settings/Phone") ?? new PhoneSettings();
}
