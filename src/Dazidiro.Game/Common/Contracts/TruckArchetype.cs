namespace Dazidiro.Common;

/// <summary>What the trucks of a garage are best at.</summary>
public enum TruckArchetype
{
    None = 0,
    Speedy = 1,
    Heavy = 2,
    Endurance = 3,
    Efficient = 4,
}
