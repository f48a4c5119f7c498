/*
 * Supplies the repeating missions of an event and makes them readable as ordinary ones.
 * RepeatingMissionDataProvider picks the rows of the event's stage from the balance, and does so
 * again whenever a new balance arrives. EventMissionDataProvider looks an id up among the regular
 * missions first, then among the repeating ones, which ToMissionRow turns into the common row
 * type.
 */
using Dazidiro.Balance;

namespace Dazidiro.Events;

/// <summary>Jobs that can come again and again.</summary>
public interface IRepeatingMissionDataProvider
{
    /// <summary>Null for any other job.</summary>
    EventRepeatingMissionsSheet.Row? GetMissionData(int missionId);

    int[] MissionIds { get; }
}

public sealed class RepeatingMissionDataProvider : IRepeatingMissionDataProvider
{
    EventRepeatingMissionsSheet.Row[] rows = [];

    public RepeatingMissionDataProvider(IEventDazidiroModel eventDazidiro, IGameBalanceProvider gameBalanceProvider, IDisposer disposer)
    {
        // Taken once: later balances are filtered by the same stage.
        var stageId = (int)eventDazidiro.StageId;
        gameBalanceProvider.CurrentBalance.Subscribe(balance =>
        {
            // Both arrays are replaced, not changed, so whoever still holds older ids can go on
            // reading them. They must be set together, as an id from MissionIds is expected to
            // have its row.
            rows = [.. balance.GetAdditionalSheetOrEmpty<EventRepeatingMissionsSheet>().Rows.Where(row => row.DazidiroId == stageId)];
            MissionIds = Array.ConvertAll(rows, row => row.Id);
        }).AddTo(disposer);
    }

    public int[] MissionIds { get; private set; } = [];
    public EventRepeatingMissionsSheet.Row? GetMissionData(int missionId) => rows.FindByColumn(row => row.Id, missionId);
}

public static class EventRepeatingMissionsSheetExtension
{
    /// <summary>
    /// Makes a new row at each call. A column that is not copied here keeps its default value in
    /// repeating missions.
    /// </summary>
    public static MissionsSheet.Row ToMissionRow(this EventRepeatingMissionsSheet.Row row) => new()
    {
        DazidiroId = row.DazidiroId,
        Id = row.Id,
        MissionType = row.MissionType,
        RequiredAmount = row.RequiredAmount,
        RequiredComponent = row.RequiredComponent,
        RequiredSubtype = row.RequiredSubtype,
        RewardGameItemId = row.RewardGameItemId,
        RewardAmount = row.RewardAmount,
    };
}

/// <summary>Knows the repeating jobs, too, so that one that was begun is found again after a restart.</summary>
/// <param name="regular">What the game knows without an event. Only its jobs are counted.</param>
/// <param name="repeating">Those that come after them.</param>
public sealed class EventMissionDataProvider(IMissionDataProvider regular, IRepeatingMissionDataProvider repeating) : IMissionDataProvider
{
    /// <summary>
    /// If both know the id, the regular row wins; if neither does, the result is null.
    /// </summary>
    public MissionsSheet.Row? GetMissionData(int missionId) => regular.GetMissionData(missionId) ?? repeating.GetMissionData(missionId)?.ToMissionRow();

    /// <summary>
    /// Goes through GetMissionData above instead of asking the regular provider by id, so that
    /// repeating missions get a type, too.
    /// </summary>
    public MissionType GetMissionTypeById(int missionId) =>
        GetMissionType(GetMissionData(missionId) ?? throw new KeyNotFoundException($"The event has no mission {missionId}"));

    public MissionType GetMissionType(MissionsSheet.Row missionData) => regular.GetMissionType(missionData);
    public int[] GetMissionIds() => regular.GetMissionIds();
    public IRewardItem GetRewardItem(MissionsSheet.Row missionData) => regular.GetRewardItem(missionData);
}
