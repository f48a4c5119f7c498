namespace Dazidiro.Progression;

/// <summary>All managers of the balance in force, or all classics. A new balance brings new models.</summary>
public interface IManagerCollectionModel
{
    /// <summary>Null for an id that the balance does not have.</summary>
    IManagerModel? this[int id] { get; }

    IReadOnlyReactiveProperty<IReadOnlyList<IManagerModel>> Managers { get; }

    IManagerModel? FindManagerForStation(StationType stationType, int stationId);

    /// <summary>Whether the player may see the collection.</summary>
    IReadOnlyReactiveProperty<bool> Enabled { get; }
}
