using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Dazidiro.Common;

/// <summary>A text that the maker sends.</summary>
/// <param name="ProviderType">Where its translations are.</param>
/// <param name="LocalKey">One of the game's own terms.</param>
/// <param name="TranslationsList">Texts by the code of their language.</param>
public sealed record LocalizedStringDto(LocalizedStringDto.Provider ProviderType, string? LocalKey, IReadOnlyDictionary<string, string>? TranslationsList)
    : IMultiLanguageString
{
    [JsonConverter(typeof(StringEnumConverter))]
    public enum Provider
    {
        Local = 0,
        Embedded = 1,
        Custom = 2,
    }

    public bool TryGetLocalized(string languageCode, out string localized)
    {
        localized = "";
        if (ProviderType == Provider.Local)
        {
            if (LocalKey is null || !LocalizationService.TryGetTerm(LocalKey, out var term)) return false;
            localized = term;
        }
        else localized = TranslationsList?.GetValueOrDefault(languageCode) ?? "";
        return !string.IsNullOrWhiteSpace(localized);
    }
}

public static class LocalizedStringExtensions
{
    /// <summary>What was sent, else the text that older configurations hold.</summary>
    public static LocalizedStringDto? MergeWithFallback(this LocalizedStringDto? localizedString, LocalizedString? legacyStringFallback)
    {
        if (localizedString is not null || legacyStringFallback is not { } legacy) return localizedString;
        var provider = string.IsNullOrEmpty(legacy.LocalKey) ? LocalizedStringDto.Provider.Embedded : LocalizedStringDto.Provider.Local;
        return new(provider, legacy.LocalKey, new Dictionary<string, string> { ["en"] = legacy.English });
    }
}
