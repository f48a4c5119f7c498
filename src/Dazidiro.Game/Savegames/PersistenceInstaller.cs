using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>Who keeps which section of the savegame. Each feature joins with its line, and one more for the records of its lists.</summary>
public sealed class PersistenceInstaller(Savegame savegame) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        var data = savegame.Data;
        binder.Bind<SessionPersistence>().With(data.SessionSavegame);
    }
}
