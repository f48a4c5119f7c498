/*
 * Reports presses on the cloud save's buttons to the data platform. The public methods choose the
 * parent, the element and, for going back and confirming, a reason; all end in Publish, which
 * turns the enum members into text and sends one UiInteractionPayload.
 */
using Dazidiro.Analytics;

namespace Dazidiro.Backend;

// All of them are sent by name.

public enum CloudSaveElementType
{
    /// <summary>
    /// Renaming a member changes what is sent, while its number is not sent at all.
    /// </summary>
    OpenCloudSaveButton = 1,
    GoBackButton = 2,
    ConnectButton = 3,
    UpdateButton = 4,
    AwesomeButton = 5,
    TakeLocalButton = 6,
    TakeRemoteButton = 7,
    ConfirmButton = 8,
    CancelButton = 9,
}

/// <summary>What the player turns away from.</summary>
public enum UiInteractionGoBackReason
{
    NoInternetConnection = 1,
    NoGooglePlayGamesConnection = 2,
    NoGameCenterConnection = 3,
    GameNeedsUpdate = 4,
    CancelDownloadSavegame = 5,
    CancelUploadSavegame = 6,
    CancelQuitCloudSave = 7,
}

/// <summary>What the player agrees to.</summary>
public enum UiInteractionConfirmReason
{
    DownloadSavegame = 1,
    UploadSavegame = 2,
    GenericError = 3,
    BackToSettings = 4,
}

/// <summary>Tells the makers what is pressed in the cloud save's panel, and on the way to it.</summary>
public interface ICloudSaveAnalyticsModel
{
    void PublishOpenCloudSaveButtonEvent();
    /// <summary>
    /// Carries no reason, so the go-back and confirm buttons have methods of their own that ask for
    /// one.
    /// </summary>
    void PublishEvent(CloudSaveElementType element);
    void PublishGoBackButtonEvent(UiInteractionGoBackReason reason);
    void PublishConfirmButtonEvent(UiInteractionConfirmReason reason);
}

public sealed class CloudSaveAnalyticsModel(IDataPlatformRelay dataPlatform) : ICloudSaveAnalyticsModel
{
    /// <summary>
    /// The one press that happens outside the panel, hence "Settings" as its parent.
    /// </summary>
    public void PublishOpenCloudSaveButtonEvent() => Publish("Settings", CloudSaveElementType.OpenCloudSaveButton);
    public void PublishEvent(CloudSaveElementType element) => Publish("CloudSave", element);
    public void PublishGoBackButtonEvent(UiInteractionGoBackReason reason) => Publish("CloudSave", CloudSaveElementType.GoBackButton, reason);
    public void PublishConfirmButtonEvent(UiInteractionConfirmReason reason) => Publish("CloudSave", CloudSaveElementType.ConfirmButton, reason);

    /// <summary>
    /// Takes any Enum so that both kinds of reason fit. Going back for NoInternetConnection sends
    /// "CloudSave", "GoBackButton" and Reason "NoInternetConnection"; without a reason the
    /// dictionary is null, not empty.
    /// </summary>
    void Publish(string parent, CloudSaveElementType element, Enum? reason = null) => dataPlatform.Publish(new UiInteractionPayload(
        parent, element.ToString(), reason is null ? null : new Dictionary<string, object> { ["Reason"] = reason.ToString() }));
}
