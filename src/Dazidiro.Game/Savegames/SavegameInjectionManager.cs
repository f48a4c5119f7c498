namespace Dazidiro.Savegames;

/// <summary>A service that outlives savegames and must know the one that is being played.</summary>
public interface ISavegameDependentService
{
    void SetSavegame(Savegame savegame);
}

public sealed class SavegameInjectionManager
{
    public SavegameInjectionManager(
        Savegame savegame, IEnumerable<ISavegameDependentService> services, IEnumerable<ISessionSavegameDependentService> sessionServices)
    {
        foreach (var service in services) service.SetSavegame(savegame);
        foreach (var service in sessionServices) service.SetSessionSavegame(savegame.Data.SessionSavegame);
    }
}
