/*
 * Starts a container with the stat engine and its calculators and gives tests short ways to write
 * inputs and read results. Set only stores a value; Get runs the system until nothing is left to
 * compute and then reads. SetStation combines several Set calls into one levelled stat.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Tests;

namespace Dazidiro.Stats.Tests;

/// <summary>The stat engine with all its calculators, in junkyard 0 or where the test sends it.</summary>
sealed class TestEngine : ICurrentStage, IDisposable
{
    readonly Context context;

    public TestEngine()
    {
        // The property initialisers have run by now, so Logger exists when it is bound.
        context = Context.Start(null, "Stats", binder =>
        {
            binder.Instance(Logger);
            binder.Instance(new Disposer(Logger, DisposerType.Game));
            binder.Instance(this).Only<ICurrentStage>();
            binder.Instance(new OrlicketConfig());
            binder.Instance(new IdleCashBalancingConfig());
            binder.Install<OrlicketInstaller>();
        });
        System = Resolve<StatSystem>();
        Stats = Resolve<IStatRegistry>();
    }

    public TestLogger Logger { get; } = new();
    public ReactiveProperty<StageId> Stage { get; } = new(StageId.Stage_0);
    /// <summary>
    /// Within this class the name System means this property and not the namespace.
    /// </summary>
    public StatSystem System { get; }
    public IStatRegistry Stats { get; }

    IReadOnlyReactiveProperty<StageId> ICurrentStage.CurrentId => Stage;

    public T Resolve<T>() where T : notnull => context.Resolve<T>();

    public void Set(StatOwnerType owner, int id, StatName name, StatCategory category, double value) =>
        Stats.UpdateOrRegisterStat(new(owner, id, name, category), value);

    /// <summary>Once everything is computed.</summary>
    public double Get(StatOwnerType owner, int id, StatName name, StatCategory category)
    {
        System.RunUntilSettled();
        return Stats.GetValue(new(owner, id, name, category));
    }

    /// <summary>A station or its workers at a level, whose first ten levels grow by 10 %, the next ten by 5 % and the rest by 2 %.</summary>
    public void SetStation(StatOwnerType owner, int id, StatName name, double value, double level)
    {
        // The level belongs to the owner and id, not to the stat, so a second call for another
        // stat of the same station replaces it.
        Set(owner, id, StatNames.Shared.Level, StatCategories.Shared.Current, level);
        Set(owner, id, name, StatCategories.Shared.Base, value);
        double[] starts = [1, 11, 21, -1, -1, -1, -1, -1, -1, -1], growth = [0.1, 0.05, 0.02];
        for (var bracket = 0; bracket < starts.Length; bracket++)
        {
            // Bracket starts lie under the owner type plus 100, the growth under the owner itself.
            // Bracket 1, for example, starts at 11 and grows by 0.05; -1 marks the seven unused
            // ones.
            Set(owner + 100, id, StatNames.Shared.Level, StatCategories.Shared.IncreaseBracket_1 + bracket, starts[bracket]);
            if (bracket < growth.Length) Set(owner, id, name, StatCategories.Shared.IncreaseBracket_1 + bracket, growth[bracket]);
        }
    }

    public void Dispose() => context.Dispose();
}
