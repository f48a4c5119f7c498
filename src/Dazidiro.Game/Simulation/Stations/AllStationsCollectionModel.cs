/*
 * Joins the station collections of the several kinds into one: a flat list in the order in which
 * they are given, and lookups by kind and id that go on to the collection concerned.
 */
namespace Dazidiro.Simulation;

public sealed class AllStationsCollectionModel(IReadOnlyList<IStationCollectionModel> models) : IAllStationsCollectionModel
{
    /// <summary>
    /// ToDictionary throws on a second collection of the same kind.
    /// </summary>
    readonly Dictionary<StationType, IStationCollectionModel> collections = models.ToDictionary(collection => collection.StationType);

    public IReadOnlyList<IStationModel> All { get; } = [.. models.SelectMany(collection => collection.Models)];
    public IReadOnlyList<IStationModel> this[StationType stationType] => collections[stationType].Models;
    public IStationModel this[StationType stationType, int id] => collections[stationType][id];
}
