namespace Dazidiro.Common;

// When there is no savegame to play with.
public static partial class LocalizationService
{
    public static string ErrorTextSavegameVersionTooHigh => GetTerm("Savegame.Error.VersionTooHigh");
    public static string ErrorTextMigrationErrorDuringSavegameLoading => GetTerm("Savegame.Error.Loading");
    public static string ErrorTitleSavegameLoading => GetTerm("Savegame.Error.Title");
    public static string ErrorNewGameButton => GetTerm("Savegame.Error.NewGame");
    public static string ErrorNewGameDescription => GetTerm("Savegame.Error.NewGame.Description");
    public static string ErrorEmailButton => GetTerm("Savegame.Error.Mail.Button");
    public static string ErrorEmailSubject => GetTerm("Savegame.Error.Mail.Subject");

    /// <param name="reason">For those who get the mail.</param>
    /// <param name="clientInfo">The player's id as the settings show it, with version and build.</param>
    public static string ErrorEmailBody(string reason, string clientInfo) => GetTerm("Savegame.Error.Mail.Body", reason, clientInfo);
}
