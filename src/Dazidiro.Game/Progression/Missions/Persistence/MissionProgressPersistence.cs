using Dazidiro.Savegames;

namespace Dazidiro.Progression;

/// <summary>What a mission that is shown has counted so far.</summary>
public interface IMissionProgressPersistence
{
    int MissionId { get; }
    IReactiveProperty<double> AccumulatedValue { get; }

    /// <summary>Whether its pay waits to be taken. Only known of the jobs of an event, which may end while the player is elsewhere.</summary>
    IReactiveProperty<bool> IsDone { get; }

    /// <summary>Where the counting began: the first value that is ever given here.</summary>
    double GetOrSetStartingValue(double startingValue);
}

public sealed class MissionProgressPersistence : AbstractPersistence, IMissionProgressPersistence
{
    readonly MissionProgressSavegame savegame;

    public MissionProgressPersistence(MissionProgressSavegame savegame, IDisposer disposer) : base(disposer)
    {
        this.savegame = savegame;
        AccumulatedValue = CreateSyncedAmount(savegame.AccumulatedValue, value => savegame.AccumulatedValue = value);
        IsDone = CreateSyncedProperty(savegame.IsDone, value => savegame.IsDone = value);
    }

    public int MissionId => savegame.MissionId;
    public IReactiveProperty<double> AccumulatedValue { get; }
    public IReactiveProperty<bool> IsDone { get; }

    public double GetOrSetStartingValue(double startingValue) =>
        double.IsNaN(savegame.StartingValue) ? savegame.StartingValue = startingValue : savegame.StartingValue;
}
