using System.Reactive.Linq;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Frame;

/// <summary>Keeps the launch screen up until the first level can be played, and tells how far it is.</summary>
public sealed class GameLaunchProcessTracker(ILoadingScreenModel loadingScreenModel, ILoadingScreenView view,
    GameLaunchProgressEventBus gameLaunchProgressEventBus, AppStartMetricsProvider metrics)
    : IInitializable
{
    public void Initialize() => FollowLaunch().Forget();

    async Task FollowLaunch()
    {
        // From the beginning: the first milestones may be reached while the screen still appears.
        var milestones = gameLaunchProgressEventBus.OnEvent.Replay();
        using var listening = milestones.Connect();
        await loadingScreenModel.ShowOrEnqueueLoadingScreen(LoadingScreenType.Launch, async () =>
        {
            view.SetProgress(0);
            await Reached(GameLaunchProgressMilestone.PombrookInitializationCompleted);
            view.SetProgress(0.5f);
            await Reached(GameLaunchProgressMilestone.LevelLoaded);
            view.SetProgress(0.9f);
            await Reached(GameLaunchProgressMilestone.OrlicketSystemConverged);
            view.SetProgress(1);
            metrics.MarkProgressionMilestone(AppStartProgression.LoadingScreenFinished);
        });

        async Task Reached(GameLaunchProgressMilestone milestone) => await milestones.FirstAsync(reached => reached == milestone);
    }
}
