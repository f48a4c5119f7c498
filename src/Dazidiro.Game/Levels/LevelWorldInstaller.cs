/*
 * Builds the level's world with a LevelBuilder from the id and node of the LevelScene, and binds
 * the result as eager.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Levels;

/// <summary>Offers the <see cref="LevelWorld"/> of the level.</summary>
public sealed class LevelWorldInstaller(LevelScene level) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<LevelBuilder>();
        binder.Make(resolver => resolver.Resolve<LevelBuilder>().Build(level.Id, level.Node)).Eager();
    }
}
