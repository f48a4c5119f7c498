using System.Diagnostics;

namespace Dazidiro.Entities;

/// <summary>What the systems of a world cost, on average of the last 300 runs of each kind. It measures from its making to its end.</summary>
public sealed class SystemsProfiler : IDisposable
{
    const int DefaultBufferLength = 300;

    readonly ICorvaneRunner runner;
    readonly (string Key, RollingStopwatch Watch)[] watches;
    readonly ProfilerSystem[] systems;

    public SystemsProfiler(ICorvaneRunner runner)
    {
        this.runner = runner;
        (string Key, TickType Type)[] kinds =
            [("Systems_Update", TickType.Update), ("Systems_Fixed", TickType.FixedUpdate), ("Systems_Late", TickType.LateUpdate)];
        watches = [.. kinds.Select(kind => (kind.Key, new RollingStopwatch(DefaultBufferLength)))];
        systems = [.. kinds.Zip(watches, (kind, entry) => new[]
        {
            new ProfilerSystem(kind.Type, int.MinValue, entry.Watch.Start), new ProfilerSystem(kind.Type, int.MaxValue, entry.Watch.Stop),
        }).SelectMany(pair => pair)];
        runner.AddSystems(systems);
    }

    /// <summary>A line for each kind, in milliseconds; -1 as long as nothing was measured.</summary>
    public string GetLogableResults() =>
        watches.ToMultiLineString(entry => FormattableString.Invariant($"[SystemsProfiler] {entry.Key}:\t {entry.Watch.GetAverageMs():F3}ms"));

    public void Dispose()
    {
        foreach (var system in systems) runner.RemoveSystem(system);
    }

    /// <summary>The first or the last of its kind. No entity matches it.</summary>
    sealed class ProfilerSystem(TickType type, int order, Action onUpdate) : EntitySystem
    {
        static readonly Type[] Nothing = [typeof(IEntityComponent)];

        public override TickType UpdateType => type;
        public override int ExecutionOrder => order;
        public override Type[] Filter => Nothing;
        public override void Update(float elapsedSeconds, HashSet<IEntity> entities) => onUpdate();
    }
}

/// <summary>The average time of its last runs.</summary>
sealed class RollingStopwatch(int bufferLength)
{
    readonly Stopwatch stopwatch = new();
    readonly ValueTracker valueTracker = new(bufferLength);

    public void Start() => stopwatch.Restart();

    public void Stop()
    {
        stopwatch.Stop();
        // Systems with nothing to do take less than the tenth of a microsecond that a time span can hold.
        valueTracker.AddValue(stopwatch.ElapsedTicks * 1000.0 / Stopwatch.Frequency);
    }

    public double GetAverageMs() => valueTracker.GetAverage();
}
