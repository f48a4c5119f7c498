/*
 * Runs the cheats of a DebugSession through the console, in their order and once, when the launch
 * reports OrlicketSystemConverged; without a session it subscribes to nothing.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Cheats;

sealed class DebugSessionRunner(IDebugConsole console, GameLaunchProgressEventBus launch, ILogger logger, IDisposer disposer, DebugSession? session = null)
    : IInitializable
{
    public void Initialize()
    {
        if (session is null) return;
        launch.OnEvent.Where(milestone => milestone == GameLaunchProgressMilestone.OrlicketSystemConverged)
            .SubscribeBlindOnce(() => Run(session)).AddTo(disposer);
    }

    void Run(DebugSession session)
    {
        foreach (var (path, value) in session.Cheats)
        {
            // Caught per cheat, so the next ones still run. An unknown path or unfit value comes
            // as FormatException and is only logged.
            try
            {
                console.Run(path, value);
            }
            catch (FormatException e)
            {
                logger.Error(e.Message);
            }
            catch (Exception e)
            {
                MainThread.Report(e); // the launch goes on
            }
        }
    }
}
