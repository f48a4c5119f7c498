/*
 * Passes the dispatcher's three frame phases on to registered updateables, with one list for each
 * phase. A phase signal enters Tick, which returns while paused and otherwise hands the scaled
 * step to that phase's list in order of registration. Pause and scale are shared by the three
 * phases. Disposal ends the subscriptions before it empties the lists.
 */
using System.Reactive.Disposables;
using Dazidiro.Engine.Time;

namespace Dazidiro.Entities;

/// <summary>Passes the phases of a frame on, with a time scale and a pause of its own.</summary>
public interface ITicker : IDisposable
{
    bool IsPaused { get; }
    float TimeScale { get; }
    void SetIsPaused(bool isPaused);

    /// <summary>Never below 0.</summary>
    void SetTimeScale(float timeScale);
    void Add(TickType tickType, IUpdateable updateable);
    void Remove(TickType tickType, IUpdateable updateable);
}

public sealed class CorvaneTicker : ITicker
{
    /// <summary>
    /// Indexed by the number of the TickType, so a new phase needs a list here and a subscription
    /// in the constructor.
    /// </summary>
    readonly List<IUpdateable>[] updateables = [[], [], []];
    readonly IDisposable frames;

    public CorvaneTicker(IDispatcher dispatcher, GameClock clock) => frames = StableCompositeDisposable.Create(
        dispatcher.EveryUpdate.Subscribe(() => Tick(TickType.Update, clock.DeltaTime)),
        dispatcher.EveryFixedUpdate.Subscribe(() => Tick(TickType.FixedUpdate, clock.FixedDeltaTime)),
        dispatcher.EveryLateUpdate.Subscribe(() => Tick(TickType.LateUpdate, clock.DeltaTime)));

    public bool IsPaused { get; private set; }
    public float TimeScale { get; private set; } = 1;

    public void SetIsPaused(bool isPaused) => IsPaused = isPaused;
    public void SetTimeScale(float timeScale) => TimeScale = MathF.Max(0, timeScale);

    public void Add(TickType tickType, IUpdateable updateable)
    {
        var list = updateables[(int)tickType];
        // A repeated Add for the same phase is ignored, so one Remove is enough.
        if (!list.Contains(updateable)) list.Add(updateable);
    }

    public void Remove(TickType tickType, IUpdateable updateable) => updateables[(int)tickType].Remove(updateable);

    void Tick(TickType type, float step)
    {
        if (IsPaused) return;
        // At scale 0 the updateables are still called, with a step of 0; only the pause skips
        // them.
        var scaled = TimeScale * step;
        var list = updateables[(int)type];
        for (var i = 0; i < list.Count; i++) list[i].OnUpdate(scaled);
    }

    public void Dispose()
    {
        frames.Dispose();
        foreach (var list in updateables) list.Clear();
    }
}
