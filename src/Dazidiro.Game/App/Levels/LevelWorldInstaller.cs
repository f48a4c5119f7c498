using Dazidiro.Engine.Composition;

namespace Dazidiro.App;

/// <summary>Offers the <see cref="LevelWorld"/> of a level that has a file.</summary>
public sealed class LevelWorldInstaller(LevelScene level) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        if (!LevelFile.Exists(level.Id)) return;
        binder.Bind<LevelBuilder>();
        binder.Make(resolver => resolver.Resolve<LevelBuilder>().Build(level.Id, level.Node)).Eager();
        binder.Bind<TrucksOnRails>();
    }
}
