/*
 * Pays the reward of one mission and then has the collection complete it, which takes the mission
 * off the list.
 */
using Dazidiro.Balance;
using Dazidiro.Inventory;

namespace Dazidiro.Progression;

public sealed class MissionRewardModel(
    MissionsSheet.Row data, IMissionDataProvider missionDataProvider, IGameItemProcessorFacade gameItemProcessorFacade,
    IMissionCollectionModel missionCollectionModel)
    : IMissionRewardModel
{
    public IRewardItem RewardItem { get; } = missionDataProvider.GetRewardItem(data);

    public void CollectReward()
    {
        // Looked up anew at each call: a mission already collected has left the list, so a second
        // call finds null and pays nothing. The pattern turns away null and an unfinished mission
        // alike.
        if (missionCollectionModel.All.FirstOrDefault(mission => mission.MissionId == data.Id) is not { IsCompleted.Value: true }) return;
        gameItemProcessorFacade.Process(new(GetFeedbackType(RewardItem.GameItemType), RewardItem));
        missionCollectionModel.CompleteMission(data.Id);
    }

    /// <summary>
    /// The guard is asked first, so a reward that can fly gets particles whatever the arms below
    /// say.
    /// </summary>
    static RewardFeedbackType GetFeedbackType(GameItemType reward) => reward switch
    {
        _ when reward.CanFly() => RewardFeedbackType.CurrencyParticles,
        GameItemType.DialogTrigger or GameItemType.Gacha => RewardFeedbackType.Silent, // each brings a show of its own
        _ => RewardFeedbackType.Fullscreen,
    };
}
