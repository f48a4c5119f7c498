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
