/*
 * Registers the factory through which time windows are made.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Economy;

/// <summary>Game context.</summary>
public sealed class DurationInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<DurationFactory>();
}
