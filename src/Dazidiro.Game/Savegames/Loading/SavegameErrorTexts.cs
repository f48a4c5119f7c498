namespace Dazidiro.Savegames;

/// <summary>What the player reads when there is no savegame to play with, and the mail that asks for help.</summary>
public static class SavegameErrorTexts
{
    public static string ForPlayer(this ILoadError error) => error.Reason == LoadErrorReason.SavegameVersionTooHigh
        ? LocalizationService.ErrorTextSavegameVersionTooHigh
        : LocalizationService.ErrorTextMigrationErrorDuringSavegameLoading;

    /// <param name="error">What the mail to the support is about.</param>
    /// <param name="clientInfo">Who asks, and with which game.</param>
    public static string GetEmailBody(this ILoadError error, string clientInfo) => LocalizationService.ErrorEmailBody(error.Reason.ToString(), clientInfo);
}
