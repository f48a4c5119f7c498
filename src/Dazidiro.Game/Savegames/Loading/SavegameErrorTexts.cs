namespace Dazidiro.Savegames;

/// <summary>What the player reads when there is no savegame to play with, and the mail that asks for help.</summary>
public static class SavegameErrorTexts
{
    public static string ForPlayer(this ILoadError error) => error.Reason == LoadErrorReason.SavegameVersionTooHigh
        ? LocalizationService.ErrorTextSavegameVersionTooHigh
        : LocalizationService.ErrorTextMigrationErrorDuringSavegameLoading;

    /// <summary>The address of a mail that is ready to be sent.</summary>
    /// <param name="error">What it is about.</param>
    /// <param name="mailbox">Of the support, with its scheme.</param>
    /// <param name="accountId">Who asks.</param>
    public static string SupportMail(this ILoadError error, string mailbox, string accountId) =>
        WebLinks.Mail(mailbox, LocalizationService.ErrorEmailSubject, LocalizationService.ErrorEmailBody(error.Reason.ToString(), accountId));
}
