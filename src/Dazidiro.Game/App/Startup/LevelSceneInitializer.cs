/*
 * Announces that the game has started when the level scene is initialised.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.App;

public sealed class LevelSceneInitializer(IGameLifecycleEventBus gameLifecycleEventBus) : IInitializable
{
    public void Initialize() => gameLifecycleEventBus.PublishGameStarted();
}
