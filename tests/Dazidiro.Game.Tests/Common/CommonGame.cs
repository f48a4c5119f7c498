using Dazidiro.App;
using Dazidiro.Engine.Composition;
using Dazidiro.Testing;

namespace Dazidiro.Common.Tests;

/// <summary>Only the services that every feature stands on, on a clock that the test turns.</summary>
static class CommonGame
{
    public static PlayedGame Start(Action<Binder>? install = null) => PlayedGame.Start(binder =>
    {
        binder.Install<CommonProjectInstaller>();
        binder.Install<BuildInfoInstaller>();
        install?.Invoke(binder);
    });

    public static void Run(this PlayedGame game, double seconds) => game.Run(TimeSpan.FromSeconds(seconds));
}
