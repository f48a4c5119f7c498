/*
 * Asks at each change of the stage whether it belongs to an event, and compares the answer with
 * the condition in the payload.
 */
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>For the junkyards of events, or for all others.</summary>
public sealed class InsideEventDazidiroConstraintComponent : AbstractConstraintComponent
{
    public InsideEventDazidiroConstraintComponent(IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, ICurrentStage currentStage)
    {
        // For AvailableOutsideOfEventDazidiro the right side is false, so an ordinary stage gives
        // false == false and the package is available.
        if (parser.ParsePayload<Payload>(payload.RemotePayload) is { Condition: var condition })
            Follow(currentStage.CurrentId.Select(stage => stage.IsEventDazidiro() == (condition == EventDazidiroCondition.AvailableInsideOfEventDazidiro)));
    }

    public enum EventDazidiroCondition
    {
        AvailableInsideOfEventDazidiro = 0,
        AvailableOutsideOfEventDazidiro = 1,
    }

    public readonly record struct Payload(EventDazidiroCondition Condition);
}
