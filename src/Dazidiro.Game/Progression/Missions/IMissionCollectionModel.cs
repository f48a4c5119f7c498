using System.Reactive.Linq;

namespace Dazidiro.Progression;

/// <summary>The missions that are shown: those of the current milestone, as many at once as the player has slots.</summary>
public interface IMissionCollectionModel
{
    /// <summary>In the order in which they came.</summary>
    IReadOnlyReactiveCollection<IMissionModel> All { get; }

    /// <summary>Ends a mission that is shown, whatever its progress, and lets the next one come. It fails for any other.</summary>
    void CompleteMission(int missionId);

    IReadOnlyReactiveProperty<bool> Enabled { get; }
}

public static class MissionCollectionExtensions
{
    /// <summary>How many of them wait for their pay to be taken.</summary>
    public static IObservable<int> ObserveDoneCount(this IMissionCollectionModel missions) => missions.All.ObserveCountChanged(true)
        .Select(_ => missions.All.Select(mission => mission.IsCompleted.Select(isCompleted => isCompleted ? 1 : 0))).Unwrap(all => all.CombineToSum());
}
