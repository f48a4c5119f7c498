/*
 * Runs one turn of the wheel from start to end by publishing animation events and waiting for the
 * wheel's own SpinStopped. Spinning goes out first, then Celebrate after the standstill, then the
 * prize is handed over, and Calm closes the turn. SetBusy locks user input and the back button
 * meanwhile, while taps are still read from IInputModel.
 */
using System.Reactive.Linq;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>A turn as it is seen, from the press to the last flash. Nothing else can be pressed; a tap hurries the wheel, another one the party.</summary>
public sealed class LuckyWheelSpinShow(
    RafflePanelView view, LuckyWheelAnimationEventBus animationEventBus, IUserInputModel userInput, IBackButtonService backButton, IInputModel input)
{
    const float ShortestParty = 0.7f, HandingOver = 0.4f; // seconds

    public async Task PlaySpinAnimation(CancellationToken closed)
    {
        var stops = animationEventBus.OnEvent.Where(animation => animation == LuckyWheelAnimationEvent.SpinStopped);
        // Made before Spinning is published, so that a stop cannot come before anybody listens for
        // it.
        var standstill = stops.FirstToPromise().OnMainThread();
        // Only the first tap counts, and none after the stop, so a tap at the party cannot hurry a
        // wheel that already stands.
        using var hurrying = input.OnClick.TakeUntil(stops)
            .SubscribeBlindOnce(() => animationEventBus.Publish(LuckyWheelAnimationEvent.SpinEarlyStopTriggered));
        try
        {
            SetBusy(true);
            animationEventBus.Publish(LuckyWheelAnimationEvent.Spinning);
            await standstill.ToTask(closed);
            view.SkipText.Active = false;
            animationEventBus.Publish(LuckyWheelAnimationEvent.Celebrate);
            await Wait.UnscaledSeconds(ShortestParty, closed);
            // With a FlashDuration of 2.5 this leaves 2.5 - 0.7 - 0.4 = 1.4 seconds, which a tap
            // can cut short.
            var left = TimeSpan.FromSeconds(view.BoardView.BulbFlashView.FlashDuration - ShortestParty - HandingOver);
            await Promise.Any(input.OnClick.FirstToPromise(), Promise.Timer(left, MainThread.UnscaledScheduler)).ToTask(closed);
            await view.HandOver(HandingOver);
        }
        finally
        {
            // In the finally block, so that input comes back and the lights calm down even if the
            // panel closes and cancels a wait.
            animationEventBus.Publish(LuckyWheelAnimationEvent.Calm);
            SetBusy(false);
        }
    }

    void SetBusy(bool isBusy)
    {
        view.SkipText.Active = isBusy;
        userInput.SetIsEnabled(!isBusy);
        backButton.SetIsEnabled(!isBusy);
    }
}
