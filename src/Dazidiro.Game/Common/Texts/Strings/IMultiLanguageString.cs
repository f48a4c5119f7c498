namespace Dazidiro.Common;

/// <summary>A text that knows its translations, wherever they come from.</summary>
public interface IMultiLanguageString
{
    /// <param name="languageCode">"en", "pt-BR"…</param>
    /// <param name="localized">The best there is, also when it is not in that language.</param>
    /// <returns>Whether it is in that language.</returns>
    bool TryGetLocalized(string languageCode, out string localized);
}

public static class MultiLanguageStringExtensions
{
    const string English = "en";

    /// <summary>In the player's language, else in English.</summary>
    public static string Localized(this IMultiLanguageString multiLanguageString) =>
        multiLanguageString.TryGetLocalized(LocalizationService.Language.GetStringRepresentation() ?? English, out var text)
            || multiLanguageString.TryGetLocalized(English, out text)
            ? text
            : throw new KeyNotFoundException("No localization or fallback found");

    public static string Localized(this IMultiLanguageString multiLanguageString, params object?[] args) =>
        string.Format(LocalizationService.Culture, multiLanguageString.Localized(), args);
}
