using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A button that repeats while it is held, faster and faster.</summary>
public class LongPressReactiveButton : ReactiveButton
{
    const int TickCyclesUntilMax = 6;
    const double InitialHoldDelaySeconds = 0.5, MinTimeSeconds = 0.05;
    const double Moment = 0.001; // what frame times may be off

    readonly Subject<Unit> repeats = new();
    readonly int tickCyclesUntilMax;
    int holdRampTargetTicks, holdRampTicks; // gap between repeats, and what is left of it
    double pressedAt, lastTick;
    bool isRepeating;

    public LongPressReactiveButton(ILongPressReactiveButtonCyclesProvider? cycles = null) => tickCyclesUntilMax = cycles?.AmountOfCycles ?? TickCyclesUntilMax;

    public LongPressReactiveButton(FourCornerColor fill, float radius = 0) : base(fill, radius) => tickCyclesUntilMax = TickCyclesUntilMax;

    /// <summary>Every repeat, for each subscriber. The click on release comes all the same.</summary>
    public IObservable<Unit> OnDownRampedAsObservable() => repeats;

    /// <summary>Ends a hold that repeats, so that nothing more happens before the next press.</summary>
    public void Rest()
    {
        if (ButtonPressed && isRepeating) OnCancelled();
    }

    protected override void OnPressed()
    {
        isRepeating = false;
        holdRampTargetTicks = TickCyclesUntilMax;
        pressedAt = Tree!.Clock.UnscaledTime;
        base.OnPressed();
    }

    protected override void OnUpdate()
    {
        var now = Tree!.Clock.UnscaledTime;
        if (!ButtonPressed || WasCancelled || now - pressedAt < InitialHoldDelaySeconds - Moment || now - lastTick < MinTimeSeconds - Moment) return;
        lastTick = now;
        holdRampTicks = Math.Clamp(holdRampTicks - 1, 0, holdRampTargetTicks);
        if (holdRampTicks > 0) return;
        holdRampTargetTicks = Math.Clamp(holdRampTargetTicks - 1, 0, tickCyclesUntilMax);
        holdRampTicks = holdRampTargetTicks;
        isRepeating = true;
        repeats.OnNext(Unit.Default);
    }
}

/// <summary>Slows down or speeds up how soon held buttons reach their full pace.</summary>
public interface ILongPressReactiveButtonCyclesProvider
{
    int AmountOfCycles { get; }
}
