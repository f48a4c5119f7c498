using System.Reactive.Concurrency;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

public interface IDebugOpenCloudSavePanelModel
{
    /// <summary>Then the panel never opens by itself.</summary>
    bool ForceBlock { set; }
}

/// <summary>Opens the panel by itself, once, when the player has to choose between two games.</summary>
public sealed class OpenCloudSavePanelModel(
    ICloudSaveSynchronizer synchronizer, IOpenCloudSavePanelModifier cloudSavePanel, ICloudSavePanelStatusSelectionModel selection,
    IPanelManagementService panels, IPlatformAccountProvider platformAccount, IFeatureUnlockCollectionModel features, IDebugPlayerPrefs debugPreferences,
    ICloudSaveUploader uploader, ILoadingScreenModel loadingScreen, ITutorialResolver tutorials, IScheduler scheduler, IDisposer disposer)
    : IOpenCloudSavePanelModel, IDebugOpenCloudSavePanelModel, ITogglableFeature, IInitializable
{
    const float SecondsToSettle = 0.5f, SecondsToSignIn = 5;

    readonly ReactiveProperty<bool> enabled = new ReactiveProperty<bool>(true).AddTo(disposer);
    readonly ReactiveProperty<bool> canOpen = new ReactiveProperty<bool>(!debugPreferences.ForceBlockCloudSaveConflictPanel).AddTo(disposer);
    bool hasAsked; // in this game

    public TogglableFeatureId FeatureId => TogglableFeatureId.OpenCloudSavePanel;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;
    public IReadOnlyReactiveProperty<bool> HasConflict => uploader.HasConflict;
    public IReadOnlyReactiveProperty<bool> NeedsPlayer { get; } =
        uploader.HasConflict.CombineUsingOr(platformAccount.IsAuthenticated.Negate()).ToReactiveProperty().AddTo(disposer);
    public bool IsPanelOpen => panels.IsPanelOpen(typeof(CloudSaveMasterPanelView));
    public bool ForceBlock { set => canOpen.Value = !value; }
    public void SetIsEnabled(bool value) => enabled.Value = value;

    public void Initialize()
    {
        selection.Selected.Where(status => status == CloudSavePanelStatus.Conflict).SubscribeBlind(() => hasAsked = true).AddTo(disposer);
        HasConflict.CombineUsingAnd(enabled, canOpen, features[Common.FeatureId.CloudSave].IsUnlocked)
            .IfTrue()
            .Take(1)
            .SubscribeAwait((_, token) => OpenByItself(token), AwaitOperation.Drop)
            .AddTo(disposer);
        // Whoever signs in later does so in the panel, which looks for itself.
        platformAccount.IsAuthenticated.IfTrue().Take(1).TakeUntil(Observable.Timer(TimeSpan.FromSeconds(SecondsToSignIn), scheduler))
            .SubscribeBlind(() => Look().Forget()).AddTo(disposer);
    }

    async Task OpenByItself(CancellationToken token)
    {
        do
        {
            await Wait.Until(IsQuiet, token);
            await Wait.UnscaledSeconds(SecondsToSettle, token); // as one tutorial may follow another
        } while (!IsQuiet());
        // Meanwhile the player may have found the question himself, and answered it or not.
        if (HasConflict.Value && !hasAsked) cloudSavePanel.OpenFromSettings();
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
