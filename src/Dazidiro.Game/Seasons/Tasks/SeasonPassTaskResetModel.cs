/*
 * Decides when a new task day begins and tells the tasks. LookUpDay runs at the start, when the
 * timer expires and when the server date is set; it compares the saved reset date with the last
 * reset moment, signals OnResetTasks if that is newer, and sets the timer again. Subscribers must
 * be there before Initialize, as the Subject does not repeat a signal.
 */
using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Seasons;

/// <summary>Tasks begin anew each day, at the time of day at which the season began.</summary>
public interface ISeasonPassTaskResetModel
{
    IObservable<Unit> OnResetTasks { get; }

    /// <summary>False on the last day, which no other follows.</summary>
    IReadOnlyReactiveProperty<bool> TimerRunning { get; }

    /// <summary>To the next time.</summary>
    IObservable<double> SecondsLeft { get; }
    IReadOnlyReactiveProperty<DateTime> LocalResetTime { get; }
}

public sealed class SeasonPassTaskResetModel : ISeasonPassTaskResetModel, IInitializable
{
    static readonly TimeSpan Day = TimeSpan.FromDays(1);

    readonly ISeasonPassMetaPersistence meta;
    readonly ISeasonPassTaskCollectionPersistence tasks;
    readonly IServerTimeService time;
    readonly IDisposer disposer;
    readonly IServerCountdownTimer timer;
    readonly Subject<Unit> onResetTasks = new();
    readonly ReactiveProperty<DateTime> localResetTime;

    public SeasonPassTaskResetModel(
        ISeasonPassPersistence season, IServerTimeService time, IServerCountdownTimerFactory timers, IDisposer disposer)
    {
        (meta, tasks, this.time, this.disposer) = (season.MetaPersistence, season.TaskCollectionPersistence, time, disposer);
        timer = timers.Create(disposer);
        localResetTime = new ReactiveProperty<DateTime>(default).AddTo(disposer);
    }

    public IObservable<Unit> OnResetTasks => onResetTasks;
    public IReadOnlyReactiveProperty<bool> TimerRunning => timer.IsRunning;
    public IObservable<double> SecondsLeft => timer.SecondsLeft;
    public IReadOnlyReactiveProperty<DateTime> LocalResetTime => localResetTime;

    DateTime Now => time.UtcNow;

    public void Initialize()
    {
        LookUpDay();
        timer.OnExpire.Subscribe(LookUpDay).AddTo(disposer);
        time.OnDateSet.SubscribeBlind(LookUpDay).AddTo(disposer);
    }

    /// <summary>However many days were missed, it is one new beginning.</summary>
    void LookUpDay()
    {
        // It names the day of a moment that has passed: a later one would swallow the next.
        var (firstDay, lastDay) = (meta.StartAtUtc.Date, (NextResetTime() - Day).Date);
        // A saved date ahead of the clock is pulled back without a reset.
        if (tasks.LastResetDateUtc > lastDay) tasks.LastResetDateUtc = lastDay;
        // The first day of a season needs no reset. This goes second so that it wins before the
        // start, when lastDay is the day before firstDay.
        if (tasks.LastResetDateUtc < firstDay) tasks.LastResetDateUtc = firstDay;
        if (tasks.LastResetDateUtc < lastDay)
        {
            // Saved before the signal, so that another look on the same day stays quiet.
            tasks.LastResetDateUtc = lastDay;
            onResetTasks.OnNext(Unit.Default);
        }
        StartTimer();
    }

    void StartTimer()
    {
        var next = NextResetTime();
        localResetTime.Value = next.ToLocalTime();
        // The limit is the midnight at which the end date begins: with an end on the 8th at 10:00,
        // the reset on the 7th at 10:00 still gets a timer, the one on the 8th does not.
        if (next <= meta.EndAtUtc.Date) timer.StartFromNow((next - Now).TotalSeconds, new InMemoryServerCountdownTimerPersistence { EndTimeIsValid = true });
        else timer.Cancel();
    }

    DateTime NextResetTime()
    {
        var today = Now.Date + meta.StartAtUtc.TimeOfDay;
        // With resets at 10:00, 09:00 on the 4th gives the 4th, so the last day in LookUpDay is
        // the 3rd. At exactly 10:00 it is the 5th, and the last day is the 4th.
        return today > Now ? today : today + Day;
    }
}
