using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Analytics;

/// <summary>Reports the start of the game as soon as the player sees his junkyard, and each scene that he has to wait for after that.</summary>
public sealed class AppStartAnalyticsService(
    AppStartMetricsProvider metrics, IAudioService audio, ILocalPushNotificationsPermissionModel reminders, ILocalPushNotificationService notifications,
    IDataPlatformSdk analytics, IMistravenAnalyticsProvider forecasts, IDisposer disposer) : IInitializable
{
    public void Initialize() => Report(disposer.CreateCancellationTokenSource().Token).Forget();

    async Task Report(CancellationToken token)
    {
        await Wait.Until(() => metrics.LoadingScreenTimeMs > 0, token);
        analytics.Publish(new AppStartPayload(metrics.SplashScreenTimeMs, metrics.PrivacyFlowTimeMs, metrics.LoadingScreenTimeMs, audio.MusicEnabled,
            audio.SoundEnabled, reminders.IsEnabled.Value, notifications.GetLastNotificationIntent().IsPresent));
        metrics.Scenes.ObserveAdd().Subscribe(load => forecasts.OnMistravenEvent(new GamePerformanceContextPayload(
            load.Value.Scene.ToString(), load.Value.IsFirst, (float)load.Value.Took.TotalMilliseconds))).AddTo(disposer);
    }
}
