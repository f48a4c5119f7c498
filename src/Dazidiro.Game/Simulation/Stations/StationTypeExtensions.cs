/*
 * Translates station kinds to and from interaction points and bottlenecks, by plain switches
 * without state. The two directions are not full inverses, because some kinds have no counterpart
 * and become None.
 */
namespace Dazidiro.Simulation;

/// <summary>From a kind of station to what the neighbours call it, and back.</summary>
public static class StationTypeExtensions
{
    const string NotAStation = "Cannot be converted to StationType";

    /// <summary>
    /// None is read as PickUp, so a round trip does not keep each kind: Recycle becomes None, and
    /// None comes back as PickUp.
    /// </summary>
    public static StationType ToStationType(this InteractionPointType interactionPointType) => interactionPointType switch
    {
        InteractionPointType.None or InteractionPointType.PickUp => StationType.PickUp,
        InteractionPointType.DropOff => StationType.DropOff,
        InteractionPointType.Maintenance => StationType.Maintenance,
        _ => throw new ArgumentOutOfRangeException(nameof(interactionPointType), interactionPointType, NotAStation),
    };

    public static InteractionPointType ToInteractionPointType(this StationType stationType) => stationType switch
    {
        StationType.PickUp => InteractionPointType.PickUp,
        StationType.DropOff => InteractionPointType.DropOff,
        StationType.Maintenance => InteractionPointType.Maintenance,
        StationType.Recycle or StationType.Garage => InteractionPointType.None,
        _ => throw new ArgumentOutOfRangeException(nameof(stationType), stationType, NotAStation),
    };

    /// <summary>
    /// Maintenance and Garage fall to None here instead of throwing. That None cannot be turned
    /// back, since the reverse method throws for it.
    /// </summary>
    public static Bottleneck ToBottleneck(this StationType stationType) => stationType switch
    {
        StationType.PickUp => Bottleneck.PickUp,
        StationType.DropOff => Bottleneck.DropOff,
        StationType.Recycle => Bottleneck.Recycle,
        _ => Bottleneck.None,
    };

    public static StationType ToStationType(this Bottleneck stationType) => stationType switch
    {
        Bottleneck.PickUp => StationType.PickUp,
        Bottleneck.DropOff => StationType.DropOff,
        Bottleneck.Recycle => StationType.Recycle,
        _ => throw new ArgumentOutOfRangeException(nameof(stationType), stationType, null),
    };
}
