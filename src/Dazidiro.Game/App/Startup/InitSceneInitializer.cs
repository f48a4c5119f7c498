using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.App;

/// <summary>Where the start of the program ends and that of the game begins: the player sees the loading screen by now.</summary>
public sealed class InitSceneInitializer(AppStartMetricsProvider metrics) : IInitializable
{
    public void Initialize()
    {
        metrics.MarkProgressionMilestone(AppStartProgression.SplashScreenFinisished);
        metrics.MarkProgressionMilestone(AppStartProgression.LoadingScreenStarted);
    }
}
