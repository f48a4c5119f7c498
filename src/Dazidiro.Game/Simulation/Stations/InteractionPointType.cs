namespace Dazidiro.Simulation;

/// <summary>What a truck stops for.</summary>
public enum InteractionPointType
{
    None = 0,
    PickUp = 1,
    DropOff = 2,
    Maintenance = 3,
}
