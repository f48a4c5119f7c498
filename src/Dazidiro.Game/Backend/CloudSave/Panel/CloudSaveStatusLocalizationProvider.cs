/*
 * Gives the cloud save panel its texts by looking up a key at each call. Plain texts are
 * properties, while captions of buttons that count down combine a term with the seconds left.
 * Dates, error numbers and play times go through LocalizationService too, so this class keeps no
 * text and no state of its own.
 */
namespace Dazidiro.Backend;

public sealed class CloudSaveStatusLocalizationProvider : ICloudSaveStatusLocalizationProvider
{
    /// <summary>
    /// Looked up at each read, here and in the properties below. An initializer would keep the
    /// language in which this object was made.
    /// </summary>
    public string AreYouSure => LocalizationService.Localize("CloudSave.AreYouSure");
    public string GoBack => LocalizationService.Localize("CloudSave.GoBack");
    public string Update => LocalizationService.Localize("CloudSave.Update");
    public string Confirm => LocalizationService.Localize("CloudSave.Confirm");
    public string Awesome => LocalizationService.Localize("CloudSave.Awesome");
    public string SomethingWentWrong => LocalizationService.Localize("CloudSave.SomethingWentWrong");
    public string GenericErrorDescription => LocalizationService.Localize("CloudSave.GenericErrorDescription");
    public string NoInternetConnectionTitle => LocalizationService.Localize("CloudSave.NoInternetConnectionTitle");
    public string NoInternetConnectionDescription => LocalizationService.Localize("CloudSave.NoInternetConnectionDescription");
    public string CancelCloudSaveDescription => LocalizationService.Localize("CloudSave.CancelCloudSaveDescription");
    public string DownloadCloudsaveDescription => LocalizationService.Localize("CloudSave.DownloadCloudsaveDescription");
    public string UploadCloudSaveDescription => LocalizationService.Localize("CloudSave.UploadCloudSaveDescription");
    public string UpdateGameVersionDescription => LocalizationService.Localize("CloudSave.UpdateGameVersionDescription");
    public string SynchronizedDescription => LocalizationService.Localize("CloudSave.SynchronizedDescription");
    public string Synchronized => LocalizationService.Localize("CloudSave.Synchronized");
    public string IfYouWishToSwitchPlatformDescription => LocalizationService.Localize("CloudSave.IfYouWishToSwitchPlatformDescription");
    public string OnThisComputer => LocalizationService.Localize("CloudSave.OnThisComputer");
    public string ConnectGoogleDescription => LocalizationService.Localize("CloudSave.ConnectGoogleDescription");
    public string Cloudsave => LocalizationService.Localize("CloudSave.Cloudsave");
    public string Connect => LocalizationService.Localize("CloudSave.Connect");
    public string ConnectGameCenterDescription => LocalizationService.Localize("CloudSave.ConnectGameCenterDescription");
    public string Gamecenter => LocalizationService.Localize("CloudSave.Gamecenter");
    public string RestoreSaveGame => LocalizationService.Localize("CloudSave.RestoreSaveGame");
    public string ConflictDetected => LocalizationService.Localize("CloudSave.ConflictDetected");
    public string DifferentSavegameDescription => LocalizationService.Localize("CloudSave.DifferentSavegameDescription");
    public string ThisDevice => LocalizationService.Localize("CloudSave.ThisDevice");
    public string Cloud => LocalizationService.Localize("CloudSave.Cloud");
    public string DateCreated => LocalizationService.Localize("CloudSave.DateCreated");
    public string LastModified => LocalizationService.Localize("CloudSave.LastModified");
    public string TotalPlayTime => LocalizationService.Localize("CloudSave.TotalPlayTime");

    /// <summary>
    /// Passes on the localized caption, not its key, so the plain and the counting button share one
    /// term. AfterReading calls such a method whenever the rounded-up seconds change: from 3.5 it
    /// asks for 4, 3, 2, 1 and then 0, where the caption should stand alone.
    /// </summary>
    public string GoBackWithSeconds(double seconds) => LocalizationService.GetTermWithSeconds(GoBack, seconds);
    public string ConfirmWithSeconds(double seconds) => LocalizationService.GetTermWithSeconds(Confirm, seconds);
    /// <summary>
    /// Cancel, Download and Upload use keys that begin with Label instead of CloudSave, and have no
    /// plain property here.
    /// </summary>
    public string CancelWithSeconds(double seconds) => LocalizationService.GetTermWithSeconds(LocalizationService.Localize("Label.Cancel"), seconds);
    public string DownloadWithSeconds(double seconds) => LocalizationService.GetTermWithSeconds(LocalizationService.Localize("Label.Download"), seconds);
    public string UploadWithSeconds(double seconds) => LocalizationService.GetTermWithSeconds(LocalizationService.Localize("Label.Upload"), seconds);
    public string UpdateWithSeconds(double seconds) => LocalizationService.GetTermWithSeconds(Update, seconds);

    /// <summary>
    /// The number is handed over as an argument of the term, not appended here.
    /// </summary>
    public string ErrorCode(int errorCode) => LocalizationService.Localize("CloudSave.ErrorCode", errorCode);
    /// <summary>
    /// The date goes on as it comes: whoever calls decides on its time zone.
    /// </summary>
    public string Date(DateTime date) => LocalizationService.Date(date);

    public string PlayTimeDuration(double seconds)
    {
        // Without the trim, leading white space would reach the label, and a text of nothing but
        // spaces would not count as empty below.
        var text = LocalizationService.DurationAdaptiveShort(seconds, 3).TrimStart();
        // When no text is left, the line reads as zero seconds instead of staying blank beside its
        // title.
        return text.Length > 0 ? text : LocalizationService.Seconds(0);
    }
}
