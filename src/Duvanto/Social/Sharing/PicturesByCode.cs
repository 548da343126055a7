namespace Duvanto;

/// <summary>Pictures for languages, made when they are first asked for. A language without one of its own has the English one.</summary>
/// <param name="make">Gives none for a code that has none.</param>
public sealed class PicturesByCode(Func<string, Picture?> make)
{
    private const string English = "en";

    private readonly Dictionary<string, Picture?> known = [];

    public Picture this[string code] => Find(code) ?? Find(English) ?? throw new KeyNotFoundException("There is no English picture.");

    private Picture? Find(string code) => known.TryGetValue(code, out var picture) ? picture : known[code] = make(code);
}
