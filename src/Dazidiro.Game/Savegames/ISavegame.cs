namespace Dazidiro.Savegames;

/// <summary>What every form of a savegame says about itself, also the one that only carries the packed document.</summary>
public interface ISavegame
{
    string Id { get; }
    int Version { get; }
    MetaDataSavegame MetaDataSavegame { get; set; }
    ResetHistorySavegame ResetHistorySavegame { get; set; }
}

public interface ISavegame<out T> : ISavegame
{
    T Data { get; }
}
