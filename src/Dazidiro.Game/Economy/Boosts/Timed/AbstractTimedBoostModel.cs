/*
 * Runs a boost by the server's clock. What is left is worked out from creation time, duration and
 * now, not counted down, so time away counts too. Initialize registers the stat and opens the
 * subscriptions; Calibrate looks at the rest every second and after a pause, and at the end closes
 * them and removes the stat. Subclasses say which stat is raised and by how much.
 */
using System.Reactive.Linq;
using Dazidiro.Stats;

namespace Dazidiro.Economy;

/// <summary>How long a boost lasts. What it raises, and how much, is up to its kind.</summary>
public abstract class AbstractTimedBoostModel : ITimedBoostModel
{
    readonly ITimedBoostPersistence persistence;
    readonly IServerTimeService serverTimeService;
    readonly IStatRegistry statRegistry;
    readonly IOrlicketResetModel orlicketResetModel;
    readonly IDispatcher dispatcher;
    readonly ICustomLifecycle running;
    readonly ReactiveProperty<TimeSpan> remainingTime;

    protected AbstractTimedBoostModel(
        ITimedBoostPersistence persistence, IServerTimeService serverTimeService, IStatRegistry statRegistry, IOrlicketResetModel orlicketResetModel,
        IDispatcher dispatcher, IDisposer disposer)
    {
        this.persistence = persistence;
        this.serverTimeService = serverTimeService;
        this.statRegistry = statRegistry;
        this.orlicketResetModel = orlicketResetModel;
        this.dispatcher = dispatcher;
        running = CustomLifecycle.Create(disposer);
        // TimeLeft uses the persistence and the server time, so those fields have to be set before
        // this line.
        remainingTime = new ReactiveProperty<TimeSpan>(TimeLeft).AddTo(disposer);
    }

    public int Id => persistence.Id;
    public TimedBoostType Type => persistence.Type;
    public DateTime CreationTime => persistence.CreationTime;
    public TimeSpan FullDuration => persistence.FullDuration;
    public DateTime EndTime => CreationTime + FullDuration;
    public IReadOnlyReactiveProperty<TimeSpan> RemainingTime => remainingTime;
    /// <summary>
    /// Goes by the last published value, not by the clock, and so changes only with the next
    /// Calibrate or ExtendDuration.
    /// </summary>
    public bool IsExhausted => remainingTime.Value <= TimeSpan.Zero;
    public Stat Stat => new(BoostStat, BoostPower);

    /// <summary>
    /// The constructor doesn't read it, so a subclass may build it from what its own constructor
    /// sets.
    /// </summary>
    protected abstract StatId BoostStat { get; }
    protected abstract double BoostPower { get; }

    TimeSpan TimeLeft
    {
        get
        {
            var now = serverTimeService.UtcNow;
            if (CreationTime > now) persistence.BeginAt(now); // made while the clock was ahead; else it would last until that day
            // Begun at 10:00 for two hours, it gives 30 minutes at 11:30 and minus 15 at 12:15,
            // which counts as exhausted.
            return EndTime - now;
        }
    }

    public void Initialize()
    {
        // What ran out while the game was closed gets neither a stat nor subscriptions.
        if (IsExhausted) return;
        ApplyBoost();
        orlicketResetModel.OnReset.Subscribe(ApplyBoost).AddTo(running);
        // What began before a clock that was ahead has the right date already.
        serverTimeService.OnDateSet.Where(moved => moved > TimeSpan.Zero || CreationTime > serverTimeService.UtcNow)
            .Subscribe(moved => persistence.BeginAt(CreationTime + moved)).AddTo(running);
        Observable.Interval(TimeSpan.FromSeconds(1), MainThread.UnscaledScheduler)
            .MergeAsUnit(dispatcher.OnAppPauseLeave().DelayFrame(1)).Subscribe(Calibrate).AddTo(running);
    }

    public void ExtendDuration(TimeSpan additionalDuration)
    {
        persistence.ExtendDuration(additionalDuration);
        remainingTime.Value = TimeLeft;
    }

    /// <summary>
    /// Ends the subscriptions only; the stat is taken away by Calibrate when the time is up.
    /// </summary>
    public void Dispose() => running.Reset();

    void Calibrate()
    {
        remainingTime.Value = TimeLeft;
        if (!IsExhausted) return;
        // The subscriptions go first, so that no later reset writes the stat back after its
        // removal.
        running.Reset();
        RemoveBoost();
    }

    void ApplyBoost() => statRegistry.UpdateOrRegisterStat(BoostStat, BoostPower);
    void RemoveBoost() => statRegistry.UnregisterStat(BoostStat);
}
