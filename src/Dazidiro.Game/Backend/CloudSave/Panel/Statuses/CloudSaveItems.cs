/*
 * Turns the metadata of one savegame, held against that of the other, into the texts, counts and
 * flags of a CloudSaveItem. Values out of range are clamped, and an unknown stage gets a default
 * yard.
 */
using Dazidiro.Balance;

namespace Dazidiro.Backend;

/// <summary>Turns what a savegame says about itself into what a player recognises. It may come from anywhere, so nothing in it is taken for granted.</summary>
public sealed class CloudSaveItems(StagesConfig stages, IGameBalanceProvider balance, ITimeService timeService,
    ICloudSaveStatusLocalizationProvider texts)
{
    public CloudSaveItem Describe(ICloudSaveMetadata metadata, ICloudSaveMetadata other)
    {
        var (progress, otherProgress) = (CloudSaveProgress.Of(metadata), CloudSaveProgress.Of(other));
        var allJobs = balance.CurrentBalance.Value.Data.MissionsSheet.Rows.Count(mission => mission.DazidiroId == (int)progress.Stage);
        // With 40 missions in the stage, 55 jobs show as 40 of 40. Both comparisons are strict, so
        // equal games get no mark.
        return new(
            YardOf(metadata), Math.Clamp(progress.Jobs, 0, allJobs), allJobs, Date(metadata.CreatedAt), DateOrHour(metadata.UpdatedAt),
            texts.PlayTimeDuration(Math.Clamp(progress.PlayedSeconds, 0, TimeSpan.FromDays(36500).TotalSeconds)),
            metadata.UpdatedAt > other.UpdatedAt, progress.PlayedSeconds > otherProgress.PlayedSeconds);
    }

    public LevelId YardOf(ICloudSaveMetadata metadata) =>
        stages.TryFindLevelId(CloudSaveProgress.Of(metadata).Stage, out var level) ? level : LevelId.Dazidiro_0;

    /// <summary>
    /// Shifts by the client's offset from UTC, except within a day of either end of DateTime, where
    /// adding it could overflow.
    /// </summary>
    DateTime Local(DateTime utc) =>
        utc > DateTime.MinValue.AddDays(1) && utc < DateTime.MaxValue.AddDays(-1) ? utc + (timeService.ClientNow - timeService.UtcNow) : utc;

    string Date(DateTime utc) => texts.Date(Local(utc));
    /// <summary>
    /// Compares local days: at two hours ahead, 23:00 UTC already counts as the next day.
    /// </summary>
    string DateOrHour(DateTime utc) => Local(utc).Date == timeService.ClientNow.Date ? LocalizationService.TimeOfDay(Local(utc)) : Date(utc);
}
