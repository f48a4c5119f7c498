using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>A turn as it is seen, from the press to the last flash. Nothing else can be pressed; a tap hurries the wheel, another one the party.</summary>
public sealed class LuckyWheelSpinShow(
    RafflePanelView view, LuckyWheelAnimationEventBus animationEventBus, IUserInputModel userInput, IBackButtonService backButton, IInputModel input,
    IUnscaledTimeProvider time)
{
    const float ShortestParty = 0.7f, HandingOver = 0.4f; // seconds

    public async Task PlaySpinAnimation(CancellationToken closed)
    {
        var (isStopped, taps) = (false, 0);
        using var listening = animationEventBus.OnEvent.Subscribe(animation => isStopped |= animation == LuckyWheelAnimationEvent.SpinStopped);
        using var tapping = input.OnClick.SubscribeBlind(() =>
        {
            if (++taps == 1 && !isStopped) animationEventBus.Publish(LuckyWheelAnimationEvent.SpinEarlyStopTriggered);
        });
        try
        {
            SetBusy(true);
            animationEventBus.Publish(LuckyWheelAnimationEvent.Spinning);
            await Wait.Until(() => isStopped, closed);
            view.SkipText.Active = false;
            animationEventBus.Publish(LuckyWheelAnimationEvent.Celebrate);
            await Wait.UnscaledSeconds(ShortestParty, closed);
            var left = view.BoardView.BulbFlashView.FlashDuration - ShortestParty - HandingOver;
            var (end, tapsBefore) = (time.Time + left, taps);
            await Wait.Until(() => taps > tapsBefore || time.Time >= end, closed);
            await view.HandOver(HandingOver);
        }
        finally
        {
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
