/*
 * Derives from five stats which links of the chain are too weak. The constructor only sets up the
 * listened values; Initialize joins them, so that a change of one of them has the whole chain
 * judged again by ChainLinks. The outcome goes two ways: into the current bottleneck, which also
 * switches the notification badge, and into the target values, against which single stations can
 * be measured.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Stats;
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Simulation;

/// <summary>Tells which link of the chain holds the junkyard up.</summary>
public interface IBottleneckModel
{
    IReadOnlyReactiveProperty<Bottleneck> CurrentBottleneck { get; }

    /// <summary>What each link can do now, by its flag.</summary>
    IReadOnlyDictionary<Bottleneck, IReadOnlyReactiveProperty<double>> BottleneckCurrentValues { get; }

    /// <summary>What the link could do when it was last found too weak; 0 before.</summary>
    IReadOnlyReactiveProperty<double> GetTargetValue(StationType stationType);
}

public sealed class BottleneckModel : IBottleneckModel, IInitializable
{
    readonly INotificationBadgesHubModel notificationBadgesHubModel;
    readonly BottleneckConfig config;
    readonly IDisposer disposer;
    readonly ReactiveProperty<Bottleneck> currentBottleneck = new(Bottleneck.None);
    readonly Dictionary<Bottleneck, IReadOnlyReactiveProperty<double>> currentValues;
    /// <summary>
    /// Filled for every station type, so that GetTargetValue finds an entry for each; Judge writes
    /// only those of Garage, PickUp, Recycle and DropOff.
    /// </summary>
    readonly Dictionary<StationType, ReactiveProperty<double>> targetValues =
        Enum.GetValues<StationType>().ToDictionary(type => type, _ => new ReactiveProperty<double>(0));

    public BottleneckModel(
        IStatListenerRegistry statListenerRegistry, ICurrentStage stage, INotificationBadgesHubModel notificationBadgesHubModel, BottleneckConfig config,
        IDisposer disposer)
    {
        this.notificationBadgesHubModel = notificationBadgesHubModel;
        this.config = config;
        this.disposer = disposer;
        // Read once: the truck and recycler stats stay with the stage that was current at
        // construction.
        var stageId = (int)stage.CurrentId.Value;
        currentValues = new()
        {
            [Bottleneck.TruckTransferRate] = Listen(new(StatOwner.IdleCash, stageId, StatNames.IdleCash.JunkPerSecond, StatCategories.IdleCash.Trucks)),
            [Bottleneck.PickUp] = Listen(new(StatOwner.PickUpStation, StatOwner.TotalId, TransferRate, Total)),
            [Bottleneck.DropOff] = Listen(new(StatOwner.DropOffStation, StatOwner.TotalId, Capacity, Total)),
            [Bottleneck.Recycle] = Listen(new(StatOwner.IdleCash, stageId, StatNames.IdleCash.JunkPerSecond, StatCategories.IdleCash.Recyclers)),
            [Bottleneck.TruckTotalCapacity] = Listen(new(StatOwner.Truck, StatOwner.AnyId, Capacity, Total)),
        };

        // A stat without a value counts as 0.
        IReadOnlyReactiveProperty<double> Listen(StatId statId) =>
            statListenerRegistry.RegisterListener(statId).Value.Select(value => value ?? 0).ToReactiveProperty(0).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<Bottleneck> CurrentBottleneck => currentBottleneck;
    public IReadOnlyDictionary<Bottleneck, IReadOnlyReactiveProperty<double>> BottleneckCurrentValues => currentValues;
    public IReadOnlyReactiveProperty<double> GetTargetValue(StationType stationType) => targetValues[stationType];

    public void Initialize()
    {
        // The combined list is ignored and the values are read by their flags, so the order of the
        // dictionary does not matter.
        currentValues.Values.CombineLatest().Select(_ => ChainLinks.Of(currentValues)).Subscribe(Judge).AddTo(disposer);
        currentBottleneck.Subscribe(bottleneck =>
        {
            if (bottleneck == Bottleneck.None) notificationBadgesHubModel.Consume(NotificationBadgeType.Bottleneck);
            else notificationBadgesHubModel.Publish(NotificationBadgeType.Bottleneck);
        }).AddTo(disposer);
    }

    /// <summary>
    /// With tolerances of 0.25, trucks 10, recyclers 4, cranes 5, truck capacity 30 and drop-off
    /// capacity 50, the room is 4 * 50 / 10 = 20. Cranes (excess 0.75), recyclers (0) and drop-offs
    /// (0.25) are weak; recyclers are nearest to good enough, so PickUp and DropOff are holding.
    /// </summary>
    void Judge(ChainLinks links)
    {
        var (weak, holding) = links.FindBottlenecks(config);
        // Targets follow the weak links, not just the holding ones, and a link that is no longer
        // weak keeps its last target.
        if (weak.HasFlag(Bottleneck.TruckTransferRate)) targetValues[StationType.Garage].Value = links.Trucks;
        if (weak.HasFlag(Bottleneck.PickUp)) targetValues[StationType.PickUp].Value = links.PickUp;
        if (weak.HasFlag(Bottleneck.Recycle)) targetValues[StationType.Recycle].Value = links.Recycle;
        if (weak.HasFlag(Bottleneck.DropOff)) targetValues[StationType.DropOff].Value = links.DropOffCapacity;
        // Set after the targets, so that whoever hears of a new bottleneck finds them up to date.
        currentBottleneck.Value = holding;
    }
}
