/*
 * Tutorial steps that hold the script until something has happened in the game, each with the data
 * its script entry fills. They wait in one of two ways. Where there is a stream of events, the
 * step hands a filtered one to CompleteOn. Where there is only a state to look at, it gives Run a
 * wait that tests a condition until it holds. Two of them also show the player where to tap
 * meanwhile.
 */
using System.Reactive.Linq;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

public sealed class WaitForSecondsTutorialStepData : BaseTutorialStepData
{
    public float Seconds { get; set; }
}

public sealed class WaitForSecondsTutorialStep(WaitForSecondsTutorialStepData data) : AbstractTutorialStep(data)
{
    public override void Start() => Run(token => Wait.Seconds(data.Seconds, token));
}

public sealed class WaitForPanelTutorialStepData : PanelStepData;

public sealed class WaitUntilPanelIsOpenedTutorialStep(WaitForPanelTutorialStepData data, IPanelManagementService panels) : AbstractTutorialStep(data)
{
    public override bool DelayStepCompletion => true;
    /// <summary>
    /// The count serves only as a signal that some panel has opened or closed, and its number is
    /// ignored. Another panel's opening also gets here, but the filter drops it unless the wanted
    /// type is open.
    /// </summary>
    public override void Start() => CompleteOn(panels.OpenPanelsCount.Where(_ => panels.IsPanelOpen(data.PanelType)));
}

public sealed class WaitUntilPanelIsClosedTutorialStep(WaitForPanelTutorialStepData data, IPanelManagementService panels) : AbstractTutorialStep(data)
{
    public override bool DelayStepCompletion => true;
    public override void Start() => CompleteOn(panels.OpenPanelsCount.Where(_ => !panels.IsPanelOpen(data.PanelType)));
}

public sealed class WaitUntilLevelSwitchTutorialStepData : BaseTutorialStepData
{
    public LevelId TargetLevel { get; set; }
    public ArrowLocation ArrowLocation { get; set; }
}

public sealed class WaitUntilLevelSwitchTutorialStep(
    WaitUntilLevelSwitchTutorialStepData data, ITutorialArrowResolver anchors, ITutorialArrowModel arrow, ILevelSwitchAnalyticsEventSource levels)
    : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // Completion hangs on the level change alone. If no anchor is found for the button, no
        // arrow is shown, but the step still waits and ends as usual.
        CompleteOn(levels.OnLevelChanged.Where(change => change.To == data.TargetLevel));
        if (anchors.GetAnchors(data.ArrowLocation).FirstOrDefault() is { } button) arrow.ShowAt(button);
    }
}

public sealed class WaitUntilNoRewardFeedbackInQueueTutorialStep(NoStepData data, IRewardFeedbackModel rewards) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // With an empty queue the step completes within Start, without a wait.
        if (rewards.HasRewardFeedbackInQueue()) Run(token => Wait.Until(() => !rewards.HasRewardFeedbackInQueue(), token));
        else Complete();
    }
}

public sealed class WaitForAnimatedComicTutorialStep(NoStepData data, IAnimatedComicResolver comic) : AbstractTutorialStep(data)
{
    public override void Start() => Run(token => Wait.Until(() => !comic.IsShown, token));
}

public sealed class WaitForRecycleCompleteStepData : BaseTutorialStepData
{
    /// <summary>The workshop that the player looks at. Nobody has to wait for it if another one is faster.</summary>
    public int StationId { get; set; }

    /// <summary>
    /// Asked while the script is read: -1 is reported as "there is no workshop -1" and the step is
    /// left out, while 0 passes.
    /// </summary>
    public override IEnumerable<string> FindFaults() => StationId < 0 ? [$"there is no workshop {StationId}"] : [];
}

/// <summary>The first batch of any workshop.</summary>
public sealed class WaitForRecycleCompleteTutorialStep(WaitForRecycleCompleteStepData data, ICoreLoopEventBus coreLoop) : AbstractTutorialStep(data)
{
    public override void Start() => CompleteOn(coreLoop.OnRecycleStationComplete);
}

public sealed class WaitForTruckArriveStepData : BaseTutorialStepData
{
    public int TruckId { get; set; }
    public NavigationDirection Destination { get; set; }
}

/// <summary>It is about to be served, or stands at the end of the queue for that.</summary>
public sealed class WaitForTruckArriveTutorialStep(WaitForTruckArriveStepData data, ITruckCollectionModel trucks) : AbstractTutorialStep(data)
{
    public override void Start() => Run(token => Wait.Until(HasArrived, token));

    /// <summary>
    /// A truck bound for an interaction point counts as soon as that point is its destination, even
    /// if it still drives. One bound for the end of the queue counts only once it stands.
    /// </summary>
    bool HasArrived()
    {
        // A truck that is not in the collection has not arrived, so the step waits for it to
        // appear. One that is on its way to another destination does not count either.
        if (!trucks.All.TryGetValue(data.TruckId, out var truck) || truck.IntentDirection != data.Destination) return false;
        return truck.DestinationVertexType switch
        {
            NavigationVertexType.InteractionPoint => truck.DestinationInteractionPointType == data.Destination.ToInteractionPointType(),
            NavigationVertexType.QueueEndPoint => truck.IsStopped == true,
            _ => false,
        };
    }
}

public sealed class WaitForTruckEmptyStepData : BaseTutorialStepData
{
    public int TruckId { get; set; }
}

public sealed class WaitForTruckEmptyTutorialStep(WaitForTruckEmptyStepData data, ITruckCollectionModel trucks) : AbstractTutorialStep(data)
{
    /// <summary>
    /// Unlike in the step for arrival, a missing truck fulfils the condition. Otherwise the
    /// tutorial would hang if the truck were gone before it was seen empty.
    /// </summary>
    public override void Start() => Run(token => Wait.Until(() => !trucks.All.TryGetValue(data.TruckId, out var truck) || truck.LoadedAmount <= 0, token));
}

/// <summary>Points at a classic that could drive until one does.</summary>
public sealed class WaitFirstSuperTruckAssignmentTutorialStep(NoStepData data, ITutorialArrowModel arrow, ISuperTruckCollectionModel superTrucks)
    : AbstractTutorialStep(data)
{
    /// <summary>
    /// The list is read afresh on each check, so a truck that joins later counts too, and any
    /// single assigned one is enough.
    /// </summary>
    public override void Start() => Run(token => arrow.PointUntil(
        ArrowLocation.SuperTruckCardAssignmentButton, () => superTrucks.Trucks.Value.Any(truck => truck.IsAssigned.Value), token));
}
