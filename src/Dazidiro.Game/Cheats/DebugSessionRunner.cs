using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;

namespace Dazidiro.Cheats;

sealed class DebugSessionRunner(IDebugConsole console, GameLaunchProgressEventBus launch, LogConsole output, ILogger logger, FrameLoop loop, IDisposer disposer,
    DebugSession? session = null)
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
            try
            {
                if (path.Length > 0) console.Run(path, value);
                else output.Write(string.Join(Environment.NewLine, console.Options.Select(option => $"{option.Path} {option.Read()}")));
            }
            catch (FormatException e)
            {
                logger.Error(e.Message);
            }
        }
        if (session.Cheats.Any(cheat => cheat.Path.Length == 0)) loop.Quit();
    }
}
