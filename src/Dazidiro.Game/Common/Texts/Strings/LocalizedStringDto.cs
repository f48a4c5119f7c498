namespace Dazidiro.Common;

/// <summary>A text that the maker sends.</summary>
/// <param name="ProviderType">Where its translations are.</param>
/// <param name="LocalKey">One of the game's own terms.</param>
/// <param name="TranslationsList">Texts by the code of their language.</param>
public sealed record LocalizedStringDto(ProviderType ProviderType, string? LocalKey, IReadOnlyDictionary<string, string?>? TranslationsList)
    : IMultiLanguageString
{
    public bool TryGetLocalized(string languageCode, out string localized)
    {
        localized = "";
        if (ProviderType == ProviderType.Local)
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
        var provider = string.IsNullOrEmpty(legacy.LocalKey) ? ProviderType.Embedded : ProviderType.Local;
        return new(provider, legacy.LocalKey, new Dictionary<string, string?> { ["en"] = legacy.English });
    }
}
