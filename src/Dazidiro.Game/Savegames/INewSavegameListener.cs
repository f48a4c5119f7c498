namespace Dazidiro.Savegames;

/// <summary>Knows something of the savegame that does not hold for a new one.</summary>
public interface INewSavegameListener
{
    void OnNewSavegame();
}
