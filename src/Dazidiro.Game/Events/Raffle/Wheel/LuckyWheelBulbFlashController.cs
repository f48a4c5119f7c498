/*
 * Turns the events of the wheel's animation bus into light patterns on its bulbs. OnOpen shows the
 * calm pattern and then follows the bus for as long as the panel is open. Every event first resets
 * animationLifecycle, which ends the timer of the pattern before it. Calm and celebration run on
 * such a timer through Repeat, while spinning sets the bulbs a single time through Show.
 */
using System.Reactive.Linq;
using static Dazidiro.Events.LuckyWheelBulbView;

namespace Dazidiro.Events;

/// <summary>Calm, the bulbs take turns; while the wheel spins all are on; then they flash.</summary>
public sealed class LuckyWheelBulbFlashController(
    LuckyWheelBulbFlashView view, ICustomLifecycle panelOpenLifecycle, LuckyWheelAnimationEventBus animationEventBus)
{
    static readonly TimeSpan CalmTime = TimeSpan.FromSeconds(0.8), FlashTime = TimeSpan.FromSeconds(0.25);

    readonly ICustomLifecycle animationLifecycle = CustomLifecycle.Create();

    public void OnOpen()
    {
        // The bus subscription ends with the panel by itself, but a running pattern hangs on
        // animationLifecycle and would go on ticking.
        panelOpenLifecycle.OnDisposal(animationLifecycle.Reset);
        SetAnimationState(LuckyWheelAnimationEvent.Calm);
        animationEventBus.OnEvent.Subscribe(SetAnimationState).AddTo(panelOpenLifecycle);
    }

    void SetAnimationState(LuckyWheelAnimationEvent state)
    {
        animationLifecycle.Reset();
        // SpinStopped has no case, so the bulbs stay lit from the spin until Celebrate comes.
        switch (state)
        {
            case LuckyWheelAnimationEvent.Calm:
                PlayCalmAnimation();
                break;
            case LuckyWheelAnimationEvent.Spinning or LuckyWheelAnimationEvent.SpinEarlyStopTriggered:
                PlaySpinAnimation();
                break;
            case LuckyWheelAnimationEvent.Celebrate:
                PlayCelebrationAnimation();
                break;
        }
    }

    /// <summary>
    /// Round 0 lights bulbs 0, 2, 4, round 1 lights 1, 3, 5.
    /// </summary>
    void PlayCalmAnimation() => Repeat(CalmTime, (round, bulb) => (round + bulb) % 2 == 0 ? State.On : State.Off);
    void PlaySpinAnimation() => Show(_ => State.On);
    void PlayCelebrationAnimation() => Repeat(FlashTime, (round, _) => round % 2 == 0 ? State.Glow : State.Off);

    /// <summary>
    /// Interval first ticks after a whole period and counts from 0, so round 0 is put in front to
    /// show at once, and the ticks become 1, 2 and so on.
    /// </summary>
    void Repeat(TimeSpan time, Func<long, int, State> stateOf) => Observable.Interval(time, MainThread.UnscaledScheduler).Select(round => round + 1).Prepend(0)
        .Subscribe(round => Show(bulb => stateOf(round, bulb))).AddTo(animationLifecycle);

    void Show(Func<int, State> stateOf)
    {
        for (var bulb = 0; bulb < view.Bulbs.Count; bulb++) view.Bulbs[bulb].SetState(stateOf(bulb));
    }
}
