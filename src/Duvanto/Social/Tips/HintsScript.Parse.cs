/*
 * Turns a JSON feed into a HintsSettingsSet. ParseSettingsJson reads the tips first, then just the
 * presets that they name, and lets Completed fill the gaps in each tip from its preset.
 * ParseHintJson serves tips and presets alike, so both know the same keys. What a feed leaves out
 * is marked by -1, an empty text or null, and Completed relies on these marks.
 */
namespace Duvanto;

/// <summary>Reads a feed's tips.</summary>
public sealed partial class HintsScript
{
    /// <summary>The languages that tips are read in.</summary>
    public static readonly IReadOnlyList<string> LANG_CODES =
        ["en", "de", "pl", "fr", "it", "es", "pt", "nl", "jp", "kr", "zh", "ru", "ar", "tr", "hu", "ko", "ja"];

    public static HintsSettingsSet ParseSettingsJson(JsonTree? json) => ParseSettingsJson(json, out _);

    /// <param name="success">Also when the feed switches all tips off.</param>
    public static HintsSettingsSet ParseSettingsJson(JsonTree? json, out bool success)
    {
        var settings = json?["HintsSettings"];
        // Both nodes must be there. Failure makes the caller try another source, whereas a feed
        // that is switched off succeeds with an empty result, so older tips do not come back in
        // its place.
        success = settings is { IsPresent: true } && json!["Hints"].IsPresent;
        if (!success || IsOff(settings!["active"]) || IsOff(settings["activeAndroid"]))
            return default;
        Hint[] hints = [.. json!["Hints"].Children.Select(ParseHintJson)];
        // Distinct reads each preset once, so a missing one is logged once, however many tips name
        // it.
        var presets = settings["presets"] is { IsPresent: true } known
            ? hints.Select(hint => hint.presetName).Where(name => name.Length > 0).Distinct().Select(name => ParsePreset(known[name], name)).ToList()
            : null;
        return new HintsSettingsSet(active: true, settings["randomOrder"].Bool, presets, [.. hints.Select(hint => Completed(hint, presets))]);

        static bool IsOff(JsonTree flag) => flag is { IsPresent: true, Bool: false };
    }

    public static Hint ParseHintJson(JsonTree? json)
    {
        // Not default, which would skip the field initialisers and leave both platforms off and
        // the numbers at 0 instead of -1.
        if (json is not { IsPresent: true })
            return new Hint();
        var message = json["message"];
        return new Hint
        {
            activeAndroid = json["activeAndroid"] is not { IsPresent: true, Bool: false },
            activeiOS = json["activeIOS"] is not { IsPresent: true, Bool: false },
            presetName = json["preset"].Text,
            priority = Number("priority"),
            minLaunchNr = Number("minLaunchNr"),
            maxLaunchNr = Number("maxLaunchNr"),
            minGameVer = json["minGameVersion"].Text,
            maxGameVer = json["maxGameVersion"].Text,
            minHour = json["minHour"] is { IsPresent: true } from ? from.Float : Hint.Unset,
            maxHour = json["maxHour"] is { IsPresent: true } to ? to.Float : Hint.Unset,
            minDate = json["minDate"].Text,
            maxDate = json["maxDate"].Text,
            messages = message.IsPresent
                ? LANG_CODES.Where(code => message[code].IsPresent).ToDictionary(code => code, code => message[code].Text)
                : null,
        };

        // Zero is a real value, so an absent number has to become -1.
        int Number(string key) => json[key] is { IsPresent: true } number ? number.Int : Hint.Unset;
    }

    /// <summary>The first one of that name.</summary>
    public static bool GetHintWithName(List<Hint>? list, string name, out Hint hint)
    {
        // An empty name finds nothing, and the caller then gets a blank tip.
        var place = name.Length > 0 && list is not null ? list.FindIndex(it => it.name == name) : -1;
        hint = place < 0 ? new Hint() : list![place];
        return place >= 0;
    }

    private static Hint ParsePreset(JsonTree json, string name)
    {
        if (!json.IsPresent)
            Log.Error($"HintsScript.ParseSettingsJson: could not find node HintsSettings / presets / {name}.");
        // The name is not read from the JSON, but GetHintWithName searches by it.
        return ParseHintJson(json) with { name = name };
    }

    /// <summary>With what its preset says where it says nothing itself. The platforms are its own.</summary>
    private static Hint Completed(Hint hint, List<Hint>? presets)
    {
        // Such a tip keeps a priority of -1 if it sets none, and UpdateViableHintsList then drops
        // it.
        if (hint.presetName.Length == 0)
            return hint;
        if (GetHintWithName(presets, hint.presetName, out var preset))
        {
            // A tip's own 0 stands; only a negative number gives way, so -1 with a preset of 5
            // becomes 5.
            hint.priority = Number(hint.priority, preset.priority);
            hint.minLaunchNr = Number(hint.minLaunchNr, preset.minLaunchNr);
            hint.maxLaunchNr = Number(hint.maxLaunchNr, preset.maxLaunchNr);
            hint.minGameVer = Text(hint.minGameVer, preset.minGameVer);
            hint.maxGameVer = Text(hint.maxGameVer, preset.maxGameVer);
            hint.minDate = Text(hint.minDate, preset.minDate);
            hint.maxDate = Text(hint.maxDate, preset.maxDate);
            hint.minHour = hint.minHour > Hint.Unset ? hint.minHour : preset.minHour;
            hint.maxHour = hint.maxHour > Hint.Unset ? hint.maxHour : preset.maxHour;
            // All or nothing: a tip with only a German text gets no English one from its preset.
            // The copy keeps tips of one preset from sharing a dictionary.
            if (hint.messages is not { Count: > 0 })
                hint.messages = preset.messages is { } messages ? new(messages) : null;
        }
        else
        {
            // Reached when the feed has no presets node; a preset missing from that node was
            // already reported and stands in the list as a blank one.
            Log.Error($"HintsScript.ParseSettingsJson: could not find preset with name {hint.presetName}");
        }
        return hint with { priority = Math.Max(0, hint.priority) };

        static int Number(int own, int preset) => own < 0 ? preset : own;
        static string Text(string own, string preset) => own.Length == 0 ? preset : own;
    }
}
