using Dazidiro.Stats;

namespace Dazidiro.Balance;

/// <summary>Writes balance values into the stats of one owner.</summary>
readonly record struct OwnerStats(IStatRegistry StatRegistry, StatOwnerType OwnerType, int OwnerId)
{
    public void Set(StatName statName, StatCategory category, double value) =>
        StatRegistry.UpdateOrRegisterStat(new(OwnerType, OwnerId, statName, category), value);

    public void SetBase(StatName statName, double value) => Set(statName, StatCategories.Shared.Base, value);

    /// <summary>The value at level 1, and what each level adds to it in each bracket.</summary>
    public void SetGrowing(StatName statName, double value, double[] growth, double[] growthMultipliers)
    {
        SetBase(statName, value);
        for (var bracket = 0; bracket < growth.Length; bracket++)
            Set(statName, StatCategories.Shared.IncreaseBracket_1 + bracket, growth[bracket] * growthMultipliers.FactorAt(bracket));
    }

    public void SetLevelling(StatName statName, double value, double increasePerLevel)
    {
        SetBase(statName, value);
        Set(statName, StatCategories.Shared.IncreasePerLevel, increasePerLevel);
    }
}

static class MultiplierLists
{
    /// <summary>Where a list ends, nothing is multiplied.</summary>
    public static double FactorAt(this double[] multipliers, int bracket) => bracket < multipliers.Length ? multipliers[bracket] : 1;
}
