namespace QuilloSDK.Internal;

/// <summary>A platform's side of a <see cref="UserProfile"/>.</summary>
public interface IUserProfileImpl
{
    event EventHandler? UpdateEvent;

    /// <summary>The facade that speaks for it.</summary>
    UserProfile? UserProfile { get; set; }

    string? DisplayName { get; }

    string? Avatar { get; }

    int? Gender { get; }

    int? YearOfBirth { get; }

    string? City { get; }

    string? Country { get; }

    string? Email { get; }
}
