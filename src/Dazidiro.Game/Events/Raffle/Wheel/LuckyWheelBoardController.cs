/*
 * Drives the wheel's view from the reward model and the animation events. OnOpen sets prizes and
 * angle and then subscribes; Spinning starts a full run, SpinEarlyStopTriggered swaps it for a
 * short one, and a finished run publishes SpinStopped. The prize has to be drawn before Spinning
 * is published, because the run aims at CurrentRewardIndex.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Sound;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Puts the prizes on the wheel, and turns it to the one that has been drawn.</summary>
public sealed class LuckyWheelBoardController
{
    static readonly TimeSpan AfterLastLevel = TimeSpan.FromSeconds(0.7);

    /// <summary>
    /// A share of all weights, not a fixed chance: if they sum to 200, a prize is rare below 12.
    /// </summary>
    const float RareShare = 0.06f;

    readonly LuckyWheelBoardView view;
    readonly ICustomLifecycle panelOpenLifecycle;
    readonly ILuckyWheelRewardModel rewardModel;
    readonly LuckyWheelAnimationEventBus animationEventBus;
    readonly IGameItemLocalizationResolver texts;
    readonly IAudioPlayer sound;
    ITweenDisposable? turning;
    /// <summary>
    /// The angle at which the present run ends; a shortened run needs it.
    /// </summary>
    float goal;

    public LuckyWheelBoardController(
        LuckyWheelBoardView view, ICustomLifecycle panelOpenLifecycle, ILuckyWheelRewardModel rewardModel,
        LuckyWheelAnimationEventBus animationEventBus, IGameItemLocalizationResolver texts, IAudioPlayer sound)
    {
        (this.view, this.panelOpenLifecycle, this.rewardModel) = (view, panelOpenLifecycle, rewardModel);
        (this.animationEventBus, this.texts, this.sound) = (animationEventBus, texts, sound);
        // The view reports degrees per frame, which set the pitch: 0.92 near standstill, 1.00 at
        // 6, and no more than 1.08 from 12 up.
        view.Ticked += Tick;
    }

    int Fields => rewardModel.RewardSlots.Count;

    public void OnOpen()
    {
        SetupRewards();
        // Brings the last drawn field back to the top: index 2 of 8 gives -90 degrees. An empty
        // wheel would divide by zero, so it rests at 0.
        view.Rest(at: Fields == 0 ? 0 : rewardModel.CurrentRewardIndex * -360f / Fields);
        animationEventBus.OnEvent.Subscribe(OnAnimationEvent).AddTo(panelOpenLifecycle);
        rewardModel.RewardsUpdated.Where(type => type == LuckyWheelRewardModel.RewardUpdateType.Silent).SubscribeBlind(SetupRewards).AddTo(panelOpenLifecycle);
        // Throttle waits for 0.7 seconds without another level-up, so a held button leads to one
        // change of prizes at the end, not one for each level.
        rewardModel.RewardsUpdated.Where(type => type == LuckyWheelRewardModel.RewardUpdateType.LevelUp)
            .Throttle(AfterLastLevel, MainThread.UnscaledScheduler).SubscribeBlind(() =>
            {
                SetupRewards();
                view.PlayBetterPrizes();
            }).AddTo(panelOpenLifecycle);
    }

    void OnAnimationEvent(LuckyWheelAnimationEvent animation)
    {
        switch (animation)
        {
            case LuckyWheelAnimationEvent.Spinning:
                // Must precede the run, which starts from view.Turn: 1850 degrees become 50, the
                // same position without the old full turns.
                view.Unwind();
                SpinBoard(WheelRun.Full(view.Turn, rewardModel.CurrentRewardIndex, Fields, Random.Shared.NextSingle()));
                break;
            case LuckyWheelAnimationEvent.SpinEarlyStopTriggered:
                // Reads the old goal before SpinBoard overwrites it.
                SpinBoard(WheelRun.Short(view.Turn, goal, rewardModel.CurrentRewardIndex, Fields));
                break;
            case LuckyWheelAnimationEvent.Celebrate:
                PlayCelebrateAnimation(rewardModel.CurrentRewardIndex);
                break;
            case LuckyWheelAnimationEvent.Calm:
                view.Calm();
                break;
        }
    }

    void SetupRewards() => view.SetPrizes([.. rewardModel.PotentialRewards.Select(FaceOf)]);

    PrizeFace FaceOf(IRewardItem prize) => new(GameItemVisualsResolver.GetIconSprite(prize.GameItemType, prize.SubType),
        prize.GameItemType == GameItemType.InstantCash ? LocalizationService.InstantCurrencyDuration(prize.Amount)
            : texts.GetRewardAmountText(prize));

    void SpinBoard(WheelRun run)
    {
        // The earlier run goes first, or two of them would set the angle at once.
        turning?.Dispose();
        goal = run.To;
        // Runs linearly from 0 to Duration in Duration seconds, so the value is the elapsed time;
        // the slowing down is left to run.At.
        turning = Change.Run(0, run.Duration, run.Duration, seconds => view.Turn = run.At(seconds)).Ease(Ease.Linear).Unscaled().TieTo(view)
            .OnCompleted(() => animationEventBus.Publish(LuckyWheelAnimationEvent.SpinStopped)).ToDisposable().AddTo(panelOpenLifecycle);
    }

    void PlayCelebrateAnimation(int slot)
    {
        var isRare = rewardModel.RewardSlots[slot].Probability < RareShare * rewardModel.RewardSlots.Sum(other => other.Probability);
        sound.PlaySfx(isRare ? "Milestone" : "WheelWin");
        view.Celebrate(slot, isRare);
    }

    /// <summary>The slower, the deeper.</summary>
    void Tick(float step) => sound.PlaySfx("WheelTick", 0.92f + 0.16f * MathF.Min(1, step / 12));
}
