namespace Dazidiro.Stats;

public interface IStatValueProvider
{
    /// <summary>Fails for a stat that is not registered.</summary>
    double GetValue(StatId statId);

    /// <summary>The value that a reference points at; 0 when there is none.</summary>
    double GetReferenceValue(StatId statId);
}

/// <summary>The one store of stat values. Whoever writes here sets the calculators and listeners to work.</summary>
public interface IStatRegistry : IStatValueProvider
{
    IReadOnlyDictionary<StatId, Stat> AllStats { get; }

    void RegisterStat(StatId statId, double value);

    /// <summary>Does nothing when the value is almost the same as before.</summary>
    void UpdateOrRegisterStat(StatId statId, double value);

    /// <summary>Removes the stat and every reference that points at it.</summary>
    void UnregisterStat(StatId statId);
}
