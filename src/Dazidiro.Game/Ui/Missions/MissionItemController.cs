/*
 * Binds one job to its view until the mission's lifecycle ends. The constructor sets the icon,
 * texts and reward, asks the guide for the way once, and connects the buttons and the progress. An
 * unfinished job then follows the model, while one that is done on arrival only plays the filling
 * animation, which marks the view complete itself.
 */
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

/// <summary>Shows one job for as long as it is there.</summary>
public sealed class MissionItemController
{
    readonly MissionItemView view;
    readonly IMissionModel mission;
    readonly IParticlesEffectModel particlesEffectModel;

    public MissionItemController(
        MissionItemView view, IMissionModel mission, IMissionDataProvider missionDataProvider, MissionGuide guide,
        IGameItemLocalizationResolver texts, IStageCurrencyProvider currencies, IParticlesEffectModel particlesEffectModel, IDisposer missionLifecycle)
    {
        this.view = view;
        this.mission = mission;
        this.particlesEffectModel = particlesEffectModel;
        var (data, reward) = (missionDataProvider.GetMissionData(mission.MissionId)!, mission.RewardModel.RewardItem);
        view.MissionIcon.Key = MissionsConfig.GetSprite(data, currencies);
        view.MissionDescription.SetText(mission.MissionDescription, missionLifecycle);
        view.SetReward(GameItemVisualsResolver.GetIconSprite(reward.GameItemType, reward.SubType), texts.GetRewardAmountText(reward));

        var way = guide.FindWay(data);
        view.OpenButton.Interactable = way is not null;
        view.OpenButton.OnClickAsObservable().Subscribe(() => way?.Invoke()).AddTo(missionLifecycle);
        view.CompleteButton.OnClickAsObservable().Subscribe(OnCompleteButtonClicked).AddTo(missionLifecycle);
        ShowProgress(missionLifecycle);
    }

    void ShowProgress(IDisposer missionLifecycle)
    {
        if (mission.IsCompleted.Value)
        {
            // Returns without subscribing, since following IsCompleted would bring up the claim
            // button before the bar has been seen to fill.
            view.PlayImmediatelyCompletedAnimation(mission.Progress.Value.Required, missionLifecycle.CreateCancellationTokenSource().Token).Forget();
            return;
        }
        mission.Progress.Subscribe(view.SetProgress).AddTo(missionLifecycle);
        mission.IsCompleted.Subscribe(isCompleted => view.IsComplete = isCompleted).AddTo(missionLifecycle);
    }

    void OnCompleteButtonClicked()
    {
        // Comes first, while the view still has its place in the row: collecting the reward may
        // take the job away, and the gap is inserted next to the view.
        view.HideLeavingBehindAGapWithAnimation();
        var reward = mission.RewardModel.RewardItem.GameItemType;
        // Has to precede CollectReward, so that the particles of this reward already know where to
        // start.
        if (reward.CanFly()) particlesEffectModel.PushParticlesOriginOverride(reward.ToParticleType(), ScreenAnchor.Of(view));
        mission.RewardModel.CollectReward();
    }
}
