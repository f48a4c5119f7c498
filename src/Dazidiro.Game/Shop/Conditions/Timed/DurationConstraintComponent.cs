/*
 * Gives a package a limited time that starts once for each player and is then counted by the
 * service's clock. The constructor waits for the offers to update, and SetUp then joins the
 * package's other conditions, the connection and the timer into its availability. StartTimer runs
 * at the first trigger, or on connecting if a start time is already stored. That stored start time
 * marks the offer as begun, so once the timer has run out the package does not return.
 */
using System.Reactive.Linq;
using Dazidiro.Backend;

namespace Dazidiro.Shop;

public interface IDurationAvailability : ITimeLimitedAvailability
{
    int DurationInSeconds { get; }
}

/// <summary>
/// Each player has his own time for the package. It begins when he first sees that there is such an offer, and never comes
/// again.
/// </summary>
public sealed class DurationConstraintComponent : AbstractConstraintComponent, IDurationAvailability
{
    readonly IServerCountdownTimer timer;
    readonly IServerTimeService serverTime;
    readonly IServerConnectionAvailabilityModel connection;
    readonly IReadOnlyList<IDurationConstraintTriggerStrategy> triggers;
    readonly IServerTimedDurationCollectionPersistence startTimes;
    /// <summary>
    /// Holds the subscriptions of SetUp apart from those of the constructor, so that they can be
    /// dropped together.
    /// </summary>
    readonly ICustomLifecycle setup;
    readonly string packageId;

    public DurationConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IServerCountdownTimerFactory timers, IServerTimeService serverTime,
        IServerConnectionAvailabilityModel connection, IReadOnlyList<IDurationConstraintTriggerStrategy> triggers, IShopOfferDataService offers,
        IServerTimedDurationCollectionPersistence startTimes)
    {
        (this.serverTime, this.connection, this.triggers, this.startTimes, packageId) = (serverTime, connection, triggers, startTimes, payload.PackageId);
        setup = CustomLifecycle.Create(Disposer);
        timer = timers.Create(Disposer);
        // Without a readable payload there are no subscriptions and the duration stays 0, though
        // IsTimeLimited is still true.
        if (parser.ParsePayload<DurationPayload>(payload.RemotePayload) is not { } duration) return;
        DurationInSeconds = TimeUtils.MinutesToSeconds(duration.DurationInMinutes);
        offers.OnUpdated.SubscribeBlindOnce(() =>
        {
            // Only now the package has its other conditions.
            if (offers.Packages.FirstOrDefault(package => package.PackageId == packageId) is { } package) SetUp(package.Availability);
        }).AddTo(Disposer);
    }

    public int DurationInSeconds { get; }
    public bool IsTimeLimited => true;
    public IReadOnlyReactiveProperty<double> SecondsLeft => timer.SecondsLeft;

    void SetUp(IPackageAvailabilityModel availability)
    {
        setup.Reset();
        // This component is left out, since its own availability would otherwise depend on itself.
        var others = availability.Components.OfType<IConstraintComponent>().Where(constraint => constraint is not DurationConstraintComponent)
            .Select(constraint => constraint.IsAvailable).CombineUsingAnd().DistinctUntilChanged();
        connection.IsConnected.CombineLatest(timer.IsRunning, others, GetIsAvailable).Subscribe(SetIsAvailable).AddTo(setup);
        // A time that has begun goes on as soon as there is a connection, with no trigger.
        // Otherwise any one trigger will do, but the connection and all other conditions must hold
        // at the same moment.
        if (startTimes.HasDurationPersistence(packageId)) connection.IsConnected.IfTrue().SubscribeBlindOnce(StartTimer).AddTo(setup);
        else triggers.Select(trigger => trigger.GetCanTrigger(packageId)).CombineUsingOr().CombineUsingAnd(connection.IsConnected, others)
            .ThrottleFrame(1) // one offer goes before the next one has come
            .IfTrue().SubscribeBlindOnce(StartTimer).AddTo(setup);
        // The countdown would take the days that the date has leapt for time that has passed.
        serverTime.OnDateSet.Where(_ => startTimes.HasDurationPersistence(packageId)).SubscribeBlind(StartTimer).AddTo(setup);
    }

    /// <summary>
    /// Before the start it is available whenever the others are, so that the player can see it and
    /// set it off. While the timer runs the others no longer matter here, and after it ends the
    /// stored start keeps this false.
    /// </summary>
    bool GetIsAvailable(bool isTimeCertain, bool isRunning, bool areOthersAvailable) =>
        isTimeCertain && (isRunning || areOthersAvailable && !startTimes.HasDurationPersistence(packageId));

    void StartTimer()
    {
        // The first call stores the start time and later ones get the same one back, so calling
        // again never grants more time.
        var time = startTimes.GetOrCreateDurationPersistence(packageId);
        // For a duration of 3600 seconds begun 600 seconds ago, 3000 are left.
        timer.StartWithElapsedTime(DurationInSeconds, (serverTime.UtcNow - time.StartTimeUtc).TotalSeconds, time.Countdown);
    }

    public readonly record struct DurationPayload(int DurationInMinutes);
}
