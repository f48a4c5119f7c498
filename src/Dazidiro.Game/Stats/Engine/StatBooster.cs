namespace Dazidiro.Stats;

/// <summary>
/// Lends one stat to one owner at a time: a manager's value to his station, a classic's speed to its truck. It holds no
/// value itself; the target's calculators follow the source.
/// </summary>
public interface IStatBooster
{
    void CommitBoost(StatOwnerType targetOwnerType, int targetId);
    void StopBoosting();
}

public sealed class StatBooster(IStatRegistry statRegistry, StatId referenceStat) : IStatBooster
{
    StatId currentBoostApplierStat;

    public void CommitBoost(StatOwnerType targetOwnerType, int targetId)
    {
        StopBoosting();
        currentBoostApplierStat = new(referenceStat, targetOwnerType, targetId);
        statRegistry.RegisterStat(currentBoostApplierStat, 0); // only a place: readers take the value of the source
    }

    public void StopBoosting() => statRegistry.UnregisterStat(currentBoostApplierStat);
}

public interface IStatBoosterRegistry
{
    /// <summary>The one booster of this source.</summary>
    IStatBooster CreateStatBooster(StatId fromReferenceStat);
}

public sealed class StatBoosterRegistry(IStatRegistry statRegistry) : IStatBoosterRegistry
{
    readonly Dictionary<StatId, IStatBooster> statBoosters = [];

    public IStatBooster CreateStatBooster(StatId fromReferenceStat) =>
        statBoosters.GetOrAdd(fromReferenceStat, stat => new StatBooster(statRegistry, stat));
}
