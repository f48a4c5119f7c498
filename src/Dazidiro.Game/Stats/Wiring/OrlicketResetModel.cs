using System.Reactive;
using System.Reactive.Subjects;

namespace Dazidiro.Stats;

/// <summary>
/// Clears the engine for the next stage: all stats, all listeners, all waiting work. Whoever lives longer than a level
/// must register his stats and ask for his listeners again.
/// </summary>
public interface IOrlicketResetModel
{
    void Reset();

    /// <summary>The engine has just been cleared.</summary>
    IObservable<Unit> OnReset { get; }
}

public sealed class OrlicketResetModel(
    StatsCalculatorsResetter statsCalculatorsResetter, IStatListenerRegistry statListenerRegistry, IStatRegistry statRegistry, StatSystem statSystem)
    : IOrlicketResetModel
{
    readonly Subject<Unit> onReset = new();

    public IObservable<Unit> OnReset => onReset;

    public void Reset()
    {
        foreach (var statId in statRegistry.AllStats.Keys.ToArray()) statRegistry.UnregisterStat(statId);
        statsCalculatorsResetter.ResetCalculatorCaches();
        statListenerRegistry.Dispose();
        statSystem.Reset(); // after the others, which have set everybody to work
        onReset.OnNext(Unit.Default);
    }
}

/// <summary>Makes the calculators forget the rows of the stage before when the player moves on.</summary>
public sealed class StatsCalculatorsResetter
{
    readonly IStatCalculatorRegistry calculators;

    public StatsCalculatorsResetter(ICurrentStage currentStage, IStatCalculatorRegistry calculators, IDisposer disposer)
    {
        this.calculators = calculators;
        currentStage.CurrentId.RegisterIncrease().SubscribeBlind(ResetCalculatorCaches).AddTo(disposer);
    }

    public void ResetCalculatorCaches()
    {
        foreach (var calculator in calculators.RegisteredCalculators) calculator.ResetCache();
    }
}
