/*
 * Adds one to the saved sum for each finished batch whose station passes a filter on the kind of
 * junk and the item.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Simulation;

namespace Dazidiro.Progression;

/// <summary>Finish so many batches, of one kind of junk or of one thing made of it.</summary>
public sealed class MissionRecycleProgressStrategy : MissionProgressStrategy
{
    const string AnyItem = "Any";

    public MissionRecycleProgressStrategy(
        IMissionProgressPersistence progressPersistence, IMissionDataProvider missionDataProvider, ICoreLoopEventBus coreLoopEventBus,
        RecycleStationCollectionModel recycleStationCollectionModel, IDisposer missionLifecycle)
        : base(progressPersistence, missionDataProvider, missionLifecycle)
    {
        var recycleType = ParseComponent<RecycleType>();
        // The item is read when the batch ends, so what counts is what the station is set to at
        // that moment.
        Accumulate(coreLoopEventBus.OnRecycleStationComplete.Where(id => Counts(recycleStationCollectionModel.Models[id])).Select(_ => 1.0));
        Describe(() => [Numbers.Minified(Data.RequiredAmount), Data.RequiredSubtype == AnyItem
            ? LocalizationService.GetRecycleTypeName(recycleType) : LocalizationService.GetRecycleItemName(Data.RequiredSubtype)]);

        // Both conditions must hold, and each is switched off by its own "Any": with
        // RecycleType.Any and a named item, that item counts from whichever kind of station.
        bool Counts(RecycleStationModel station) =>
            (recycleType == RecycleType.Any || station.RecycleType == recycleType)
                && (Data.RequiredSubtype == AnyItem || station.ItemName.Value == Data.RequiredSubtype);
    }
}
