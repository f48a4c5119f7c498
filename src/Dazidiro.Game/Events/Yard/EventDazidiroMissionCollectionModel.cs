/*
 * Keeps up to three missions of an event on show and refills a slot as soon as its mission is
 * completed. Initialize first restores the saved missions, then FillSlots tops them up, regular
 * missions before repeating ones. CompleteMission takes a mission out of the shown list, records
 * it in the savegame and fills the gap. The shown list and the savegame have to stay in step, so
 * Add ties each mission to its saved record.
 */
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Progression;

namespace Dazidiro.Events;

/// <summary>The jobs of an event never run dry: after those of its list come others, drawn by lot.</summary>
public sealed class EventDazidiroMissionCollectionModel(
    IStageMissionPersistenceProvider missionPersistenceProvider, IMissionDataProvider missionData, IRepeatingMissionDataProvider repeatingMissions,
    IGameItemCollectionModel gameItems, CustomFactory factory, IDisposer disposer) : IMissionCollectionModel, IInitializable
{
    const int AnySlot = 0, MostSlots = 3;

    readonly ReactiveCollection<IMissionModel> all = new ReactiveCollection<IMissionModel>().AddTo(disposer);
    /// <summary>
    /// Read once, when the model is made: a MaxAmount of 2 gives two slots, one of 5 gives three.
    /// </summary>
    readonly int slots = (int)Math.Min(MostSlots, gameItems[GameItemType.MissionSlot, AnySlot].MaxAmount);

    public IReadOnlyReactiveCollection<IMissionModel> All => all;
    public IReadOnlyReactiveProperty<bool> Enabled { get; } = new ReactiveProperty<bool>(true).AddTo(disposer);

    public void Initialize()
    {
        var saved = missionPersistenceProvider.Current;
        // ToArray copies the ids first, because Remove changes the saved list during the loop.
        // Records beyond the slots or without a row are thrown away.
        foreach (var id in saved.All.Select(mission => mission.MissionId).ToArray())
            if (all.Count < slots && missionData.GetMissionData(id) is { } row) Add(row);
            else saved.Remove(id);
        saved.CompletedMissions.ObserveAdd().Subscribe(completed => TryDrop(completed.Value)).AddTo(disposer); // also those that the event's end pays
        FillSlots(idToAvoid: null);
    }

    public void CompleteMission(int missionId)
    {
        // Dropping comes first, so the subscription made in Initialize finds nothing more to drop
        // when the id is added below.
        if (!TryDrop(missionId)) throw new InvalidOperationException($"Mission {missionId} is not shown");
        missionPersistenceProvider.Current.CompletedMissions.Add(missionId);
        missionPersistenceProvider.Current.Remove(missionId);
        // Must follow the entry in CompletedMissions, or FindNextRegular would offer the same
        // mission again.
        FillSlots(missionId);
    }

    /// <param name="idToAvoid">What has just been done does not come again at once.</param>
    void FillSlots(int? idToAvoid)
    {
        // With three slots, one mission shown and one regular left, Take(2) gives that one and one
        // drawn by lot. ToArray settles the choice before Add changes what is shown.
        foreach (var row in FindNextRegular().Concat(DrawRepeating(idToAvoid)).Take(slots - all.Count).ToArray()) Add(row);
    }

    IEnumerable<MissionsSheet.Row> FindNextRegular()
    {
        var completed = missionPersistenceProvider.Current.CompletedMissions;
        return missionData.GetMissionIds().Where(id => !completed.Contains(id) && !IsShown(id)).Select(id => missionData.GetMissionData(id)!);
    }

    /// <summary>With too few of them a slot stays empty.</summary>
    IEnumerable<MissionsSheet.Row> DrawRepeating(int? idToAvoid)
    {
        // A null idToAvoid differs from each id, so at the start nothing is held back.
        var ids = repeatingMissions.MissionIds.Where(id => id != idToAvoid && !IsShown(id)).ToArray();
        RandomSource.Current.Shuffle(ids);
        return ids.Select(id => repeatingMissions.GetMissionData(id)!.ToMissionRow());
    }

    bool TryDrop(int id)
    {
        // False means not shown: an error for CompleteMission, but of no account to the
        // subscription.
        if (all.FirstOrDefault(shown => shown.MissionId == id) is not { } mission) return false;
        mission.Dispose();
        return all.Remove(mission);
    }

    bool IsShown(int id) => all.Any(shown => shown.MissionId == id);

    void Add(MissionsSheet.Row row)
    {
        var mission = factory.Create<MissionModel>(row);
        mission.IsCompleted.ChannelTo(missionPersistenceProvider.Current[row.Id].IsDone).AddTo(disposer);
        all.Add(mission);
    }
}
