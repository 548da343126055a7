using QuilloSDK;
using QuilloSDK.Internal;

namespace QuilloGame.Testing;

/// <summary>Answers for logged-in users too, which the pictures of the game alone can't.</summary>
internal sealed class TestResources : ResourcesProviderImplVelmar, IResourcesProviderImpl
{
    /// <summary>Always the same colour for the same avatar.</summary>
    public new Color GetAvatarDominantColor(UserProfile userProfile) => Colors[(userProfile.Avatar ?? "").Sum(letter => letter) % Colors.Length];

    public new string GetGenderName(int? gender) => gender switch
    {
        UserProfile.VariableGenderMale => "Male",
        UserProfile.VariableGenderFemale => "Female",
        _ => "Other",
    };

    public new string GetCountryName(string? country) => country is null ? "" : $"Country {country}";
}
