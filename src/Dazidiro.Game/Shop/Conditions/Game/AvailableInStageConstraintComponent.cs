/*
 * Compares the current stage with the one in the payload and does so again whenever the stage
 * changes. If parsing gives no payload, nothing is followed.
 */
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>For one junkyard only.</summary>
public sealed class AvailableInStageConstraintComponent : AbstractConstraintComponent
{
    public AvailableInStageConstraintComponent(IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, ICurrentStage currentStage)
    {
        if (parser.ParsePayload<AvailableInBankAvailabilityPayload>(payload.RemotePayload) is { StageId: var wanted })
            Follow(currentStage.CurrentId.Select(stage => stage == wanted));
    }

    public readonly record struct AvailableInBankAvailabilityPayload(StageId StageId);
}
