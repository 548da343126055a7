namespace Engine;

/// <summary>What a social network knows of the player who is logged in.</summary>
public sealed record Profile
{
    public string UserID { get; init; } = "";

    public string FirstName { get; init; } = "";

    public string MiddleName { get; init; } = "";

    public string LastName { get; init; } = "";

    public string Name { get; init; } = "";

    public string Email { get; init; } = "";

    public string ImageURL { get; init; } = "";

    public string LinkURL { get; init; } = "";

    public string[] FriendIDs { get; init; } = [];

    public DateTime? Birthday { get; init; }

    public ProfileAgeRange? AgeRange { get; init; }

    public ProfilePlace? Hometown { get; init; }

    public ProfilePlace? Location { get; init; }

    public string Gender { get; init; } = "";
}

/// <summary>Either end may be open.</summary>
public sealed record ProfileAgeRange(int? Min, int? Max);

public sealed record ProfilePlace(string ID, string Name);
