using System.Diagnostics.CodeAnalysis;
using QuilloSDK.Internal;

namespace QuilloSDK;

/// <summary>What a user tells the others.</summary>
public sealed class UserProfile
{
    public const int VariableGenderMale = 0;
    public const int VariableGenderFemale = 1;
    public const int VariableGenderOther = 2;

    public UserProfile(IUserProfileImpl impl)
    {
        Impl = impl;
        impl.UserProfile = this;
    }

    public IUserProfileImpl Impl { get; set; }

    public event EventHandler? UpdateEvent
    {
        add => Impl.UpdateEvent += value;
        remove => Impl.UpdateEvent -= value;
    }

    public string? DisplayName => Impl.DisplayName;

    /// <summary>Names the avatar; its picture comes from a <see cref="ResourcesProvider"/>.</summary>
    public string? Avatar => Impl.Avatar;

    /// <summary>One of the gender constants, or none.</summary>
    public int? Gender => Impl.Gender;

    public int? YearOfBirth => Impl.YearOfBirth;

    public string? City => Impl.City;

    /// <summary>A country code.</summary>
    public string? Country => Impl.Country;

    public string? Email => Impl.Email;

    [return: NotNullIfNotNull(nameof(impl))]
    public static UserProfile? Create(IUserProfileImpl? impl) => impl is null ? null : new UserProfile(impl);

    public override string? ToString() => Impl.ToString();
}
