namespace Dazidiro.Common;

/// <summary>Of managers, super trucks, items and cards.</summary>
public enum Rarity
{
    Undefined = -1,
    Common = 0,
    Rare = 1,
    Epic = 2,
    Legendary = 3,
    Unique = 10,
    Event = 11,
    Neutral = 100,
}
