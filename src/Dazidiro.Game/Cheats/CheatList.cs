using Dazidiro.App;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Cheats;

/// <summary>Prints what the debug console offers in a new game, which needs no window for it and leaves nothing behind.</summary>
public static class CheatList
{
    /// <param name="service">Binds what stands behind the game.</param>
    public static void Print(Installer service, TextWriter output)
    {
        var folder = Directory.CreateTempSubdirectory("dazidiro-cheats-");
        try
        {
            using var host = Autoplay.Open(new(folder.FullName), new(Autoplay.FirstMorning), new WithConsole(service));
            foreach (var option in host.Project.Resolve<SceneManager>().Innermost.Resolve<IDebugConsole>().Options)
                output.WriteLine($"{option.Path} {CheatOption.Plain(option.Read())}");
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    sealed class WithConsole(Installer service) : Installer
    {
        public override void InstallBindings(Binder binder)
        {
            binder.Install(service);
            binder.Instance(new DebugSession([]));
        }
    }
}
