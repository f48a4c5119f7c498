/*
 * Holds the trucks of a level by number and ties each entry to the disposer of whoever asked for
 * it.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Simulation;

public sealed class TruckCollectionModel(CustomFactory factory, IDisposer levelDisposer) : ITruckCollectionModel
{
    readonly ReactiveDictionary<int, ITruckModel> trucks = new ReactiveDictionary<int, ITruckModel>().AddTo(levelDisposer);

    public IReadOnlyReactiveDictionary<int, ITruckModel> All => trucks;

    public ITruckModel CreateModel(TruckModelId truckModelId, IDisposer disposer)
    {
        // Of Count + 1 candidates at least one is free, so First finds one: with 0 and 2 taken it
        // tries 0 to 2 and returns 1.
        var entityId = Enumerable.Range(0, trucks.Count + 1).First(id => !trucks.ContainsKey(id));
        // Named before it is added, so the count leaves it out and the first of its kind ends in
        // 0.
        var truck = factory.Create<TruckModel>(entityId, truckModelId, NameOf(truckModelId), disposer);
        trucks.Add(entityId, truck);
        disposer.OnDisposal(() => trucks.Remove(entityId));
        return truck;
    }

    /// <summary>The same in every session, in whatever order the garages send their trucks out: each finds its own load again.</summary>
    string NameOf(TruckModelId id) => id.Type == TruckType.Super
        ? $"truck-{id.StationId}-classic-{id.SuperTruckId}"
        : $"truck-{id.StationId}-{trucks.Values.Count(truck => truck.TruckModelId == id)}";
}
