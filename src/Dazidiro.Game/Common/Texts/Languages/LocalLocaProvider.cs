using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Common;

/// <summary>Texts of ours that a message of the backend names by key.</summary>
public interface ILocalLocaProvider
{
    bool TryLocalize(string locaKey, string countryCode, [NotNullWhen(true)] out string? localized);
}

/// <summary>The same for the offers of the shop.</summary>
public interface IShopLocalizationProvider
{
    bool TryGetLocalized(string locaKey, string countryCode, [NotNullWhen(true)] out string? localized);

    /// <summary>Stands in for a price that is on its way.</summary>
    string LoadingDots();
}

/// <summary>Only answers in the language that the game speaks: whoever asks for another has mixed up two texts.</summary>
public sealed class LocalLocaProvider(ILogger logger) : ILocalLocaProvider, IShopLocalizationProvider
{
    static string? CurrentCode => LocalizationService.Language.GetStringRepresentation();

    public bool TryGetLocalized(string locaKey, string countryCode, [NotNullWhen(true)] out string? localized) =>
        TryLocalize(locaKey, countryCode, out localized);

    public bool TryLocalize(string locaKey, string countryCode, [NotNullWhen(true)] out string? localized)
    {
        if (countryCode != CurrentCode) logger.Error("Can't Localize '{0}'", locaKey);
        localized = TryLocalize(locaKey, countryCode).ValueOr("");
        return localized.Length > 0;
    }

    public IOptional<string> TryLocalize(string locaKey, string countryCode) =>
        countryCode == CurrentCode && LocalizationService.Localize(locaKey) is { Length: > 0 } localized ? Optional.Of(localized) : Optional.Empty<string>();

    public string LoadingDots() => LocalizationService.LoadingDots();
}
