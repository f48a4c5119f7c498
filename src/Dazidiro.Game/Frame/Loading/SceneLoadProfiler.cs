using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Time;

namespace Dazidiro.Frame;

/// <summary>Made first of all in its scene and called last: what lies between is the time that the scene takes.</summary>
public sealed class SceneLoadProfiler(SceneId scene, bool isFirst, AppStartMetricsProvider metrics, GameClock clock) : IInitializable
{
    readonly TimeSpan start = clock.Monotonic;

    public void Initialize() => metrics.AddScene(new(scene, isFirst, clock.Monotonic - start));
}
