/*
 * Maps a truck's direction to the type of point that serves it; Any gives None, while Garage and
 * undefined values throw an ArgumentOutOfRangeException.
 */
namespace Dazidiro.Simulation;

public static class NavigationDirectionExtensions
{
    public static InteractionPointType ToInteractionPointType(this NavigationDirection direction) => direction switch
    {
        NavigationDirection.Any => InteractionPointType.None,
        NavigationDirection.PickUp => InteractionPointType.PickUp,
        NavigationDirection.DropOff => InteractionPointType.DropOff,
        NavigationDirection.Maintenance => InteractionPointType.Maintenance,
        _ => throw new ArgumentOutOfRangeException(nameof(direction), direction, "No truck is served there"),
    };
}
