/*
 * Creates duration models over a given or an in-memory window and passes them the shared timer
 * factory and clock; the in-memory overloads end in Create.
 */
namespace Dazidiro.Economy;

/// <summary>Makes time windows. They end with the scope.</summary>
public interface IDurationFactory
{
    IDurationModel Create(IDurationPersistence persistence, TimeBaseType timeBase, IDisposer disposer);
    IDurationModel CreateInMemory(DateTime startsAt, DateTime endsAt, TimeBaseType timeBase, IDisposer disposer);

    /// <summary>One that has yet to be started.</summary>
    IDurationModel CreateInMemory(TimeBaseType timeBase, IDisposer disposer);
}

public sealed class DurationFactory(ICountdownTimerFactory countdownTimerFactory, ITimeService timeService) : IDurationFactory
{
    /// <summary>
    /// The constructor applies the window at once, so one that is already running resumes with its
    /// elapsed time.
    /// </summary>
    public IDurationModel Create(IDurationPersistence persistence, TimeBaseType timeBase, IDisposer disposer) =>
        new DurationModel(persistence, timeBase, countdownTimerFactory, timeService, disposer);

    public IDurationModel CreateInMemory(DateTime startsAt, DateTime endsAt, TimeBaseType timeBase, IDisposer disposer) =>
        Create(new InMemoryDurationPersistence(startsAt, endsAt), timeBase, disposer);

    /// <summary>
    /// DurationModel reads this pair of dates as reset, so the model is neither active nor
    /// completed until it is started.
    /// </summary>
    public IDurationModel CreateInMemory(TimeBaseType timeBase, IDisposer disposer) =>
        CreateInMemory(DateTime.MinValue, DateTime.MinValue, timeBase, disposer);
}
