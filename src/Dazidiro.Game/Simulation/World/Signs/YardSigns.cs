/*
 * Listens to the entity registries and hangs widgets in the yard overlay as entities join. A
 * truck's sign is remembered under its entity, so that it can be destroyed when the truck leaves
 * the registry. A workshop gets two widgets at the same place: its bars go to the layer of the
 * trucks, its pay sign to the marks above.
 */
using Dazidiro.App;

namespace Dazidiro.Simulation;

/// <summary>Hangs a sign over every truck, sorter and workshop that is in the world.</summary>
public sealed class YardSigns
{
    public YardSigns(
        LevelWorld level, YardOverlay overlay, TruckHonk honk, ITruckArchetypeRegistry trucks,
        IStationArchetypeRegistry<DropOffStationTag> sorters, IStationArchetypeRegistry<RecycleStationTag> workshops, IDisposer disposer)
    {
        var signs = new Dictionary<IEntity, TruckSign>();
        trucks.Entities.ObserveAdd(true).Subscribe(added =>
        {
            var sign = signs[added.Value] = overlay.Trucks.Add(new TruckSign(added.Value));
            // Tied to the lifetime of the sign and not to the disposer, so that the subscription
            // ends with its truck.
            sign.Truck.OnClickAsObservable().Subscribe(honk.Play).AddTo(sign.Lifetime);
        }).AddTo(disposer);
        trucks.Entities.ObserveRemove().Subscribe(removed =>
        {
            // Takes the sign out of the dictionary and destroys it in one step; a truck without a
            // sign is passed over.
            if (signs.Remove(removed.Value, out var sign)) sign.Destroy();
        }).AddTo(disposer);
        sorters.Entities.ObserveAdd(true).Subscribe(added => overlay.Trucks.Add(new SorterSign(added.Value))).AddTo(disposer);
        workshops.Entities.ObserveAdd(true).Subscribe(added =>
        {
            // The sign node is found even while it is switched off.
            var place = level.Station(StationType.Recycle, added.Value.Get<RecycleComponent>().StationId).Find(StationNodes.Sign, inactive: true)!;
            overlay.Trucks.Add(new WorkshopSign(added.Value, place));
            overlay.Marks.Add(new PaySign(added.Value, place));
        }).AddTo(disposer);
    }
}
