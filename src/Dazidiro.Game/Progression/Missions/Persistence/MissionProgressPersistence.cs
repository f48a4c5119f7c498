using Dazidiro.Savegames;

namespace Dazidiro.Progression;

/// <summary>What a mission that is shown has counted so far.</summary>
public interface IMissionProgressPersistence
{
    int MissionId { get; }
    IReactiveProperty<double> AccumulatedValue { get; }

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
    }

    public int MissionId => savegame.MissionId;
    public IReactiveProperty<double> AccumulatedValue { get; }

    public double GetOrSetStartingValue(double startingValue) =>
        double.IsNaN(savegame.StartingValue) ? savegame.StartingValue = startingValue : savegame.StartingValue;
}
