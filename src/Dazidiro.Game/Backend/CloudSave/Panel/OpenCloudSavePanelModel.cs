using System.Reactive.Linq;
using Dazidiro.Analytics;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>Opens the panel for whoever asks, and once by itself when the player has to choose between two games.</summary>
public sealed class OpenCloudSavePanelModel(
    ICloudSaveSynchronizer synchronizer, ICloudSavePanelMediatorModel mediator, IPanelManagementService panels, IPlatformAccountProvider platformAccount,
    IFeatureUnlockCollectionModel features, IDebugPlayerPrefs debugPreferences, ICloudSaveUploader uploader, ILoadingScreenModel loadingScreen,
    ITutorialResolver tutorials, IDisposer disposer, IDataPlatformSdk? dataPlatform = null)
    : IOpenCloudSavePanelModel, ITogglableFeature, IInitializable
{
    const float SecondsToSettle = 0.5f;

    readonly ReactiveProperty<bool> enabled = new ReactiveProperty<bool>(true).AddTo(disposer);
    bool hasAsked; // in this game

    public TogglableFeatureId FeatureId => TogglableFeatureId.OpenCloudSavePanel;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;
    public IReadOnlyReactiveProperty<bool> HasConflict => uploader.HasConflict;
    public bool IsPanelOpen => panels.IsPanelOpen(typeof(CloudSaveMasterPanelView));
    public void SetIsEnabled(bool value) => enabled.Value = value;

    public void Initialize()
    {
        mediator.Status.Where(status => status == CloudSavePanelStatus.Conflict).SubscribeBlind(() => hasAsked = true).AddTo(disposer);
        HasConflict.CombineUsingAnd(enabled, features[Common.FeatureId.CloudSave].IsUnlocked)
            .IfTrue()
            .Where(_ => !debugPreferences.ForceBlockCloudSaveConflictPanel)
            .Take(1)
            .SubscribeAwait((_, token) => OpenByItself(token), AwaitOperation.Drop)
            .AddTo(disposer);
        platformAccount.IsAuthenticated.IfTrue().Take(1).SubscribeBlind(() => Look().Forget()).AddTo(disposer);
    }

    public void OpenFromSettings()
    {
        dataPlatform?.Publish(new UiInteractionPayload("Settings", "OpenCloudSaveButton", null));
        mediator.StartCloudSaveProgress();
        panels.OpenPanel<CloudSaveMasterPanelView>();
    }

    async Task OpenByItself(CancellationToken token)
    {
        do
        {
            await Wait.Until(IsQuiet, token);
            await Wait.UnscaledSeconds(SecondsToSettle, token); // as one tutorial may follow another
        } while (!IsQuiet());
        // Meanwhile the player may have found the question himself, and answered it or not.
        if (HasConflict.Value && !hasAsked) OpenFromSettings();
    }

    bool IsQuiet() => enabled.Value && !loadingScreen.IsOffloading && !panels.IsAnyPanelOpen.Value && !tutorials.IsAnyRunning.Value;

    async Task Look()
    {
        try
        {
            await synchronizer.EvaluateStatus();
        }
        catch (CloudSaveSyncException)
        {
            // Then there is nothing to choose from.
        }
    }
}
