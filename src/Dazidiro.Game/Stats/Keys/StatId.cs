namespace Dazidiro.Stats;

/// <summary>
/// The key of a stat. -1 in a field means "any", so that a key is also a pattern.
/// With a target owner it is a reference: the stat named by the first four fields, applied to that target.
/// </summary>
public readonly record struct StatId(
    StatOwnerType OwnerType, int OwnerId, StatName StatName, StatCategory StatCategory, StatOwnerType TargetOwnerType, int TargetOwnerId)
{
    public const int AnyOwner = -1;

    public StatId(StatOwnerType ownerType, int ownerId, StatName statName, StatCategory statCategory)
        : this(ownerType, ownerId, statName, statCategory, StatOwnerType.None, AnyOwner) { }

    public StatId(StatId referenceStatId, StatOwnerType targetOwnerType, int targetOwnerId)
        : this(referenceStatId.OwnerType, referenceStatId.OwnerId, referenceStatId.StatName, referenceStatId.StatCategory, targetOwnerType, targetOwnerId) { }

    public bool IsReference => TargetOwnerType != StatOwnerType.None;

    /// <summary>The stat that a reference takes its value from.</summary>
    public StatId Dereference() => new(OwnerType, OwnerId, StatName, StatCategory);

    public bool Matches(StatId other) =>
        Matches(OwnerType, other.OwnerType) && Matches(StatName, other.StatName) && Matches(StatCategory, other.StatCategory)
        && Matches(OwnerId, other.OwnerId)
        && (!IsReference && !other.IsReference
            || Matches(TargetOwnerType, other.TargetOwnerType) && Matches(TargetOwnerId, other.TargetOwnerId));

    public static bool Matches(StatOwnerType a, StatOwnerType b) => a == b || a == StatOwnerType.Any || b == StatOwnerType.Any;
    public static bool Matches(StatName a, StatName b) => a == b || a == StatName.Any || b == StatName.Any;
    public static bool Matches(StatCategory a, StatCategory b) => a == b || a == StatCategory.Any || b == StatCategory.Any;
    public static bool Matches(int a, int b) => a == b || a == AnyOwner || b == AnyOwner;

    // Odd factors far apart: the fields are small numbers, and plain sums of them would collide.
    public override int GetHashCode() => unchecked(
        (int)OwnerType * -1640531535 + OwnerId * 1540483477 + (int)StatName * 668265263 + (int)StatCategory * 374761393
        + (int)TargetOwnerType * -2048144777 + TargetOwnerId * 1103515245);

    public override string ToString()
    {
        var stat = $"{StatLabels.GetStatOwnerLabel(OwnerType)}.{OwnerId}:{StatLabels.GetStatNameLabel(OwnerType, StatName)}."
            + StatLabels.GetStatCategoryLabel(OwnerType, StatCategory);
        return IsReference ? $"*({stat}) -> [{StatLabels.GetStatOwnerLabel(TargetOwnerType)}.{TargetOwnerId}]]" : $"[{stat}]";
    }
}
