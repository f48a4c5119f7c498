using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Remote;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Closes a season with the player as soon as it is over, also if that was long ago.</summary>
public sealed class SeasonPassEndingModel(ISeasonPassFeatureModel feature, ISeasonPassCompletionFlow completionFlow, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        var watch = CustomLifecycle.Create(disposer);
        feature.Current.Subscribe(current =>
        {
            watch.Reset();
            current.IfPresent(season => season.State.Where(state => state == EventState.Expired)
                .SubscribeAwait((_, token) => completionFlow.Run(season, token), AwaitOperation.Drop).AddTo(watch));
        }).AddTo(disposer);
    }
}

public interface ISeasonPassCompletionFlow
{
    Task Run(ISeasonPassModel seasonPassModel, CancellationToken token);
}

/// <summary>
/// Collects what is done, shows the ladder a last time and pays whatever was reached. The last step ends the season, and so
/// the context in which this runs.
/// </summary>
public sealed class SeasonPassCompletionFlow(
    ISeasonPassTaskCollectionModel tasks, IPanelManagementService panels, ITutorialResolver tutorials, ILoadingScreenModel loadingScreen,
    IUserInputModel userInput, IRemoteContentInstallationModel installation)
    : ISeasonPassCompletionFlow
{
    public async Task Run(ISeasonPassModel seasonPassModel, CancellationToken token)
    {
        if (!seasonPassModel.HasSeenEndPopup)
        {
            await Wait.Frames(1, token);
            foreach (var task in tasks.All)
                while (!task.HasCollectedOnCurrentDay.Value && task.TryCollectTask()) { } // yesterday's and today's
            if (!panels.IsPanelOpen(typeof(SeasonPassPanelView)))
            {
                await installation.TryInstall<SeasonPassRemoteContentService>();
                while (!IsPlayerFree()) await Wait.Until(IsPlayerFree, token); // an event that ends, too, may have gone first
                panels.OpenPanel<SeasonPassPanelView>();
            }
            seasonPassModel.ProgressModel.ClaimUnclaimedRewards();
            seasonPassModel.MarkEventEndPopupAsSeen();
            await Wait.Until(() => !panels.IsPanelOpen(typeof(SeasonPassPanelView)), token);
        }
        seasonPassModel.ProgressModel.ClaimUnclaimedRewards(); // a ticket may have come meanwhile
        seasonPassModel.MarkEventAsEnded();
    }

    bool IsPlayerFree() => !panels.IsAnyPanelOpen.Value && !tutorials.IsAnyRunning.Value && !loadingScreen.IsOffloading && userInput.IsEnabled.Value;
}
