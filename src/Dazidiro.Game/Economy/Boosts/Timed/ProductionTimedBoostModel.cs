using System.Reactive.Linq;
using Dazidiro.Stats;

namespace Dazidiro.Economy;

/// <summary>Multiplies production until its time is up, also while the game is closed.</summary>
public interface ITimedBoostModel : IDisposable
{
    int Id { get; }
    TimedBoostType Type { get; }
    DateTime CreationTime { get; }
    TimeSpan FullDuration { get; }

    /// <summary>By the server's clock.</summary>
    DateTime EndTime { get; }
    IReadOnlyReactiveProperty<TimeSpan> RemainingTime { get; }

    /// <summary>Its time is up. It stays until the time away in which it still ran has been paid.</summary>
    bool IsExhausted { get; }

    /// <summary>What it writes into the stat engine while it runs.</summary>
    Stat Stat { get; }

    void ExtendDuration(TimeSpan additionalDuration);
}

public sealed class ProductionTimedBoostModel : ITimedBoostModel
{
    readonly ITimedBoostPersistence persistence;
    readonly IServerTimeService serverTimeService;
    readonly IStatRegistry statRegistry;
    readonly ICustomLifecycle running;
    readonly ReactiveProperty<TimeSpan> remainingTime;

    public ProductionTimedBoostModel(
        ITimedBoostPersistence persistence, double power, IServerTimeService serverTimeService, IStatRegistry statRegistry,
        IOrlicketResetModel orlicketResetModel,
        IDispatcher dispatcher, IDisposer disposer)
    {
        this.persistence = persistence;
        this.serverTimeService = serverTimeService;
        this.statRegistry = statRegistry;
        Stat = new(new(StatOwner.TimedBoosts, persistence.Id, StatNames.TimedBoosts.Production, StatCategories.TimedBoosts.Multiplier), power);
        running = CustomLifecycle.Create(disposer);
        remainingTime = new ReactiveProperty<TimeSpan>(TimeLeft).AddTo(disposer);
        if (IsExhausted) return;

        Apply();
        orlicketResetModel.OnReset.Subscribe(Apply).AddTo(running);
        Observable.Interval(TimeSpan.FromSeconds(1), MainThread.UnscaledScheduler)
            .MergeAsUnit(dispatcher.OnAppPauseLeave().DelayFrame(1)).Subscribe(Calibrate).AddTo(running);
    }

    public int Id => persistence.Id;
    public TimedBoostType Type => persistence.Type;
    public DateTime CreationTime => persistence.CreationTime;
    public TimeSpan FullDuration => persistence.FullDuration;
    public DateTime EndTime => CreationTime + FullDuration;
    public IReadOnlyReactiveProperty<TimeSpan> RemainingTime => remainingTime;
    public bool IsExhausted => remainingTime.Value <= TimeSpan.Zero;
    public Stat Stat { get; }

    TimeSpan TimeLeft
    {
        get
        {
            var now = serverTimeService.UtcNow;
            if (CreationTime > now) persistence.BeginAt(now); // made while the clock was ahead; else it would last until that day
            return EndTime - now;
        }
    }

    public void ExtendDuration(TimeSpan additionalDuration)
    {
        persistence.ExtendDuration(additionalDuration);
        remainingTime.Value = TimeLeft;
    }

    public void Dispose() => running.Reset();

    void Apply() => statRegistry.UpdateOrRegisterStat(Stat.Id, Stat.Value);

    void Calibrate()
    {
        remainingTime.Value = TimeLeft;
        if (!IsExhausted) return;
        running.Reset();
        statRegistry.UnregisterStat(Stat.Id);
    }
}
