/*
 * Carries the launch milestones to GameLaunchProcessTracker, which awaits them in the order of
 * their numbers.
 */
namespace Dazidiro.Frame;

public enum GameLaunchProgressMilestone
{
    PombrookInitializationCompleted = 0,
    LevelLoaded = 1,
    OrlicketSystemConverged = 2,
}

public sealed class GameLaunchProgressEventBus : GenericEventBus<GameLaunchProgressMilestone>;
