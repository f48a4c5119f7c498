namespace Dazidiro.Backend;

/// <summary>All that the panel says, in the player's language of the moment.</summary>
public interface ICloudSaveStatusLocalizationProvider
{
    string AreYouSure { get; }
    string GoBack { get; }
    string Update { get; }
    string Confirm { get; }
    string Awesome { get; }
    string SomethingWentWrong { get; }
    string GenericErrorDescription { get; }
    string NoInternetConnectionTitle { get; }
    string NoInternetConnectionDescription { get; }
    string CancelCloudSaveDescription { get; }
    string DownloadCloudsaveDescription { get; }
    string UploadCloudSaveDescription { get; }
    string UpdateGameVersionDescription { get; }
    string SynchronizedDescription { get; }
    string Synchronized { get; }
    string IfYouWishToSwitchPlatformDescription { get; }

    /// <summary>In its place, where the cloud is a folder.</summary>
    string OnThisComputer { get; }

    string ConnectGoogleDescription { get; }
    string Cloudsave { get; }
    string Connect { get; }
    string ConnectGameCenterDescription { get; }
    string Gamecenter { get; }
    string RestoreSaveGame { get; }
    string ConflictDetected { get; }
    string DifferentSavegameDescription { get; }
    string ThisDevice { get; }
    string Cloud { get; }
    string DateCreated { get; }
    string LastModified { get; }
    string TotalPlayTime { get; }

    // For buttons that cannot be pressed yet; at 0 only what they do.
    string GoBackWithSeconds(double seconds);
    string ConfirmWithSeconds(double seconds);
    string CancelWithSeconds(double seconds);
    string DownloadWithSeconds(double seconds);
    string UploadWithSeconds(double seconds);
    string UpdateWithSeconds(double seconds);

    string ErrorCode(int errorCode);
    string Date(DateTime date);

    /// <summary>Also of a game that has hardly begun.</summary>
    string PlayTimeDuration(double seconds);
}
