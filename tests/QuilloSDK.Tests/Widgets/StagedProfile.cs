using QuilloSDK.Internal;

namespace QuilloSDK.Tests.Widgets;

internal sealed class StagedProfile : IUserProfileImpl
{
    public event EventHandler? UpdateEvent;

    public int Followers => UpdateEvent?.GetInvocationList().Length ?? 0;

    public UserProfile? UserProfile { get; set; }

    public string? DisplayName { get; private set; } = "Ada";

    /// <summary>An address to load the picture from, or none for the offline avatar.</summary>
    public string? Avatar { get; private set; }

    public int? Gender => null;

    public int? YearOfBirth => null;

    public string? City => null;

    public string? Country => null;

    public string? Email => null;

    public void Change(string displayName, string? avatar = null)
    {
        DisplayName = displayName;
        Avatar = avatar;
        UpdateEvent?.Invoke(UserProfile, EventArgs.Empty);
    }
}
