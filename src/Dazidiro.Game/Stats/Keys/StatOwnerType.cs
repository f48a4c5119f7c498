namespace Dazidiro.Stats;

/// <summary>What kind of thing a stat belongs to. The values are in <see cref="StatOwner"/>.</summary>
public enum StatOwnerType
{
    Any = -1,
    None = 0,
}

/// <summary>Which quantity a stat is: a level, a speed, a price. The values are in <see cref="StatNames"/>.</summary>
public enum StatName
{
    Any = -1,
}

/// <summary>Which form of the quantity: its base, its current value, a total. The values are in <see cref="StatCategories"/>.</summary>
public enum StatCategory
{
    Any = -1,
}
