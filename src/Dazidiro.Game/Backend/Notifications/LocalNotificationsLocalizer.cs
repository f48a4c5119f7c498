namespace Dazidiro.Backend;

[ClientImplementation]
public interface ILocalNotificationLocalizer
{
    /// <returns>Whether there is something to read.</returns>
    bool TryGetTranslation(LocalizedStringDto? text, out string localized);
}

/// <summary>Finds the text in the player's language, else in English.</summary>
public sealed class LocalNotificationsLocalizer : ILocalNotificationLocalizer
{
    public bool TryGetTranslation(LocalizedStringDto? text, out string localized)
    {
        localized = "";
        return text is not null && (text.TryGetLocalized(LocalizationService.Language.GetStringRepresentation() ?? "en", out localized)
            || text.TryGetLocalized("en", out localized));
    }
}
