namespace Dazidiro.Common;

/// <summary>A text in a configuration: a term, or plain English.</summary>
/// <param name="LocalKey">The term; empty for none.</param>
/// <param name="English">What is shown without one.</param>
public readonly record struct LocalizedString(string? LocalKey, string English = "") : IMultiLanguageString
{
    public string English { get => field ?? ""; init; } = English; // also of one that was never made

    public static LocalizedString Create(string fallbackValue) => new(null, fallbackValue);

    public bool TryGetLocalized(string languageCode, out string localized)
    {
        if (string.IsNullOrEmpty(LocalKey))
        {
            localized = English;
            return languageCode == "en";
        }
        localized = LocalizationService.GetTerm(LocalKey);
        return true;
    }
}
