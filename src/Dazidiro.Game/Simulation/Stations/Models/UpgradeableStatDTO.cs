using Dazidiro.Stats;

namespace Dazidiro.Simulation;

/// <summary>A stat that an upgrade changes.</summary>
/// <param name="IsFriction">It belongs to the workers of the station.</param>
public readonly record struct UpgradeableStatDTO(UpgradeableStatType StatType, StatId CurrentStatId, bool IsFriction = false)
{
    /// <summary>Its value after the next upgrade.</summary>
    public StatId NextStatId => new(CurrentStatId.OwnerType, CurrentStatId.OwnerId, CurrentStatId.StatName, StatCategories.Shared.Next);
}
