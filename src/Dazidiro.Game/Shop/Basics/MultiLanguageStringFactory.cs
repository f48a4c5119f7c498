/*
 * Turns the sent form of a text into an object that can be asked for it by language code. Create
 * chooses between two kinds: one reads from the dictionary it was given, the other keeps only a
 * key and asks the localization provider again at each call. Both answer false with an empty
 * string when they have no text, while Create itself answers null when there is nothing to build
 * from.
 */
namespace Dazidiro.Shop;

public interface IMultiLanguageStringFactory
{
    /// <returns>Nothing for nothing, and for a text that cannot be told.</returns>
    IMultiLanguageString? Create(LocalizedStringDto? dto);
}

public sealed class MultiLanguageStringFactory(IShopLocalizationProvider localizationProvider, ILogger logger) : IMultiLanguageStringFactory
{
    public IMultiLanguageString? Create(LocalizedStringDto? dto)
    {
        switch (dto)
        {
            case null:
                return null;
            // A null list fails this pattern just as an empty one does, so both fall to the next
            // case, which takes the embedded texts that are left and must stay below this one.
            case { ProviderType: ProviderType.Embedded, TranslationsList.Count: > 0 }:
                return new EmbeddedMultiLanguageString(dto.TranslationsList);
            case { ProviderType: ProviderType.Embedded }:
                logger.Error("Embedded provider was detected but translationsList was null");
                return null;
            case { ProviderType: ProviderType.Local }:
                return new LocalMultiLanguageString(dto.LocalKey ?? "", localizationProvider, logger);
            default:
                logger.Error("Invalid localization provider type {0} was detected.", dto.ProviderType);
                return null;
        }
    }
}

/// <summary>A text that came with its translations.</summary>
public sealed class EmbeddedMultiLanguageString(IReadOnlyDictionary<string, string?> translations) : IMultiLanguageString
{
    public bool TryGetLocalized(string languageCode, out string localized)
    {
        // A language that is missing and one whose value is null both end as false; an empty
        // translation counts as found.
        var text = translations.GetValueOrDefault(languageCode);
        localized = text ?? "";
        return text is not null;
    }
}

/// <summary>One of the game's own texts.</summary>
public sealed class LocalMultiLanguageString(string key, IShopLocalizationProvider localizationProvider, ILogger logger) : IMultiLanguageString
{
    public bool TryGetLocalized(string languageCode, out string localized)
    {
        // Set before the try, because the refusal and the exception both leave by the last return
        // and need a value here.
        localized = "";
        try
        {
            if (localizationProvider.TryGetLocalized(key, languageCode, out var text))
            {
                localized = text;
                return true;
            }
            logger.Error("Cannot localize '{0}' for language: '{1}'", key, languageCode);
        }
        catch (Exception e)
        {
            logger.Error("Error when localizing '{0}' for language: '{1}'", e, key, languageCode);
        }
        return false;
    }
}
