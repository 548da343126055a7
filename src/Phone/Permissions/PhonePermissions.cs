namespace Phone;

/// <summary>Asks the player whether the game may do something, and keeps the answer before the game hears it.</summary>
internal sealed class PhonePermissions : IPermissions
{
    private const string Notifications = "android.permission.POST_NOTIFICATIONS";

    private readonly DesktopPhone phone;
    private readonly KeptFile<Dictionary<string, Answer>> kept = new("permissions.json");

    public PhonePermissions(DesktopPhone phone)
    {
        this.phone = phone;
        phone.BeforeEnd(kept.Finish);
        Java.Register("android.os.Build$VERSION", typeof(AndroidVersion));
    }

    private enum Answer { Unknown, Granted, Never }

    public bool HasUserAuthorized(string permission) => kept.Value.GetValueOrDefault(permission) == Answer.Granted;

    public void Request(string permission, PermissionCallbacks callbacks)
    {
        if (permission != Notifications)
        {
            Log.Warning($"This phone can't give the permission {permission}.");
            MainThread.Post(() => callbacks.Denied(permission));
        }
        else if (kept.Value.GetValueOrDefault(permission) is var answer and not Answer.Unknown)
        {
            MainThread.Post(() => (answer == Answer.Granted ? callbacks.Granted : callbacks.DeniedAndDontAskAgain)(permission));
        }
        else
        {
            phone.Sheets.Open("Permission", OverlayCover.Everything, sheet => Ask(sheet, permission, callbacks));
        }
    }

    private void Ask(Sheet sheet, string permission, PermissionCallbacks callbacks)
    {
        sheet.Column()
            .Ask("bell", PhoneTexts.Of("notifications_question", "@Gametitle", Device.Product), PhoneTexts.Of("notifications_meaning"))
            .Answer((PhoneTexts.Of("not_now"), Deny), (PhoneTexts.Of("allow"), () => Take(Answer.Granted, callbacks.Granted)))
            .Quietly(PhoneTexts.Of("never_ask"), () => Take(Answer.Never, callbacks.DeniedAndDontAskAgain));
        sheet.Escaped = Deny;

        void Deny() => sheet.Close(() => callbacks.Denied(permission));

        void Take(Answer answer, Action<string> callback)
        {
            kept.Value[permission] = answer;
            kept.Save();
            sheet.Close(() => callback(permission));
        }
    }
}
