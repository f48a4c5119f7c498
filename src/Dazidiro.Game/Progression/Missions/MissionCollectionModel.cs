/*
 * Keeps the list of shown missions filled from the range of the current milestone, up to the
 * number of mission slots. Initialize has to run first: it subscribes to the milestone and the
 * slots, and a change of either calls AddMissions. CompleteMission takes a mission out and records
 * it, which makes the milestone publish again and so brings in the next one.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;

namespace Dazidiro.Progression;

/// <summary>The missions of the main progression.</summary>
public sealed class MissionCollectionModel(
    IStageMissionPersistenceProvider missionPersistenceProvider, IGameItemCollectionModel gameItemCollectionModel, CustomFactory factory,
    IMilestoneModel milestoneModel, IMissionDataProvider dataProvider, IDisposer disposer) : IMissionCollectionModel, ITogglableFeature, IInitializable
{
    const int AnySlot = 0;

    readonly ReactiveCollection<IMissionModel> allMissions = new ReactiveCollection<IMissionModel>().AddTo(disposer);
    readonly ReactiveProperty<bool> enabled = new ReactiveProperty<bool>(true).AddTo(disposer);

    public IReadOnlyReactiveCollection<IMissionModel> All => allMissions;

    public TogglableFeatureId FeatureId => TogglableFeatureId.MissionCollection;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;

    /// <summary>Only hides them: they go on counting.</summary>
    public void SetIsEnabled(bool value) => enabled.Value = value;

    public void Initialize() =>
        milestoneModel.CurrentMilestone.CombineLatest(gameItemCollectionModel[GameItemType.MissionSlot, AnySlot].Amount)
            .Subscribe((milestone, slots) => AddMissions((int)milestone.RequirementRange.Start, (int)milestone.RequirementRange.End, (int)slots))
                .AddTo(disposer);

    public void CompleteMission(int missionId)
    {
        // Throws for a mission that is not shown, before anything has been changed.
        var mission = allMissions.FirstOrThrow(shown => shown.MissionId == missionId, () => $"mission {missionId}");
        var persistence = missionPersistenceProvider.Current;
        mission.Dispose();
        // Has to leave the list before its id is recorded: the record sets off AddMissions, and a
        // mission still in the list would count as filling its slot.
        allMissions.Remove(mission);
        persistence.CompletedMissions.Add(missionId); // moves the milestone on and fills the slot
        persistence.Remove(missionId);
    }

    /// <summary>What is shown already stays, also with fewer slots or in another range.</summary>
    void AddMissions(int start, int end, int maxSimultaneousMissions)
    {
        // The range holds positions in the row of ids, not ids, and its end is left out: 5 to 10
        // takes the sixth to the tenth. Milestone.None has 0 to 0 and so adds nothing.
        foreach (var id in dataProvider.GetMissionIds().Take(start..end))
        {
            // Missions kept from an earlier range count too. With 3 slots and 2 shown, one is
            // added and the next turn ends the loop.
            if (allMissions.Count >= maxSimultaneousMissions) return;
            if (missionPersistenceProvider.Current.CompletedMissions.Contains(id) || allMissions.Any(shown => shown.MissionId == id)) continue;
            allMissions.Add(factory.Create<MissionModel>(dataProvider.GetMissionData(id)!));
        }
    }
}
