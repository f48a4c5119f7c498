/*
 * Keeps the mission rows of the current stage and answers lookups from them. The rows are filtered
 * anew whenever the balance or the stage changes, and the array is replaced as a whole, so an id
 * taken before a change may not be found after it. Types and rewards are worked out from a row on
 * request.
 */
using System.Reactive.Linq;

namespace Dazidiro.Balance;

/// <summary>The missions of the junkyard that is being played.</summary>
public interface IMissionDataProvider
{
    MissionsSheet.Row? GetMissionData(int missionId);
    MissionType GetMissionTypeById(int missionId);
    MissionType GetMissionType(MissionsSheet.Row missionData);
    int[] GetMissionIds();
    IRewardItem GetRewardItem(MissionsSheet.Row missionData);
}

public sealed class MissionDataProvider : IMissionDataProvider
{
    readonly IGameItemData gameItemData;
    /// <summary>
    /// Until both the balance and the stage have delivered a value, GetMissionData finds nothing
    /// and GetMissionTypeById throws.
    /// </summary>
    MissionsSheet.Row[] missions = [];

    public MissionDataProvider(IGameBalanceProvider gameBalanceProvider, ICurrentStage currentStage, IGameItemData gameItemData, IDisposer disposer)
    {
        this.gameItemData = gameItemData;
        gameBalanceProvider.CurrentBalance.CombineLatest(currentStage.CurrentId, (balance, stageId) => (balance, stageId))
            .Subscribe((balance, stageId) => missions = [.. balance.Data.MissionsSheet.Rows.Where(row => row.DazidiroId == (int)stageId)]).AddTo(disposer);
    }

    public MissionsSheet.Row? GetMissionData(int missionId) => missions.FindByColumn(row => row.Id, missionId);

    public MissionType GetMissionTypeById(int missionId) =>
        GetMissionType(GetMissionData(missionId) ?? throw new KeyNotFoundException($"This junkyard has no mission {missionId}"));

    /// <summary>
    /// The text must match a name of the enum, case included, or Parse throws.
    /// </summary>
    public MissionType GetMissionType(MissionsSheet.Row missionData) => Enum.Parse<MissionType>(missionData.MissionType);
    public int[] GetMissionIds() => Array.ConvertAll(missions, row => row.Id);
    public IRewardItem GetRewardItem(MissionsSheet.Row missionData) => gameItemData.CreateRewardItem(missionData.RewardGameItemId, missionData.RewardAmount);
}
