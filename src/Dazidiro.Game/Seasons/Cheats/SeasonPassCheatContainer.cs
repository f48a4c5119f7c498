/*
 * Offers two sets of cheats, one for the season and one for its tasks. SeasonPassCheatContainer
 * builds seasons from its input properties and feeds them to the tracking model as though the
 * service had sent them; points and passes it writes straight into the current season's
 * persistence, while claims go through the progress model. SeasonPassFeaturesCheatContainer holds
 * tasks only while a nested Tasks object lends them, between its Initialize and Dispose. Without a
 * season, readings fall back to defaults.
 */
using System.ComponentModel;
using System.Globalization;
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;

namespace Dazidiro.Seasons;

[Category("Season Pass")]
public sealed class SeasonPassCheatContainer(
    ISeasonPassFeatureModel feature, ISeasonPassFeaturePersistence persistence, ISeasonPassTrackingModel tracking, ISeasonPassBackEndCheatModifier backEnd,
    ISeasonPassDecisionModelCheatModifier decision, IFeatureUnlockCollectionModel features, SeasonPassEventBus eventBus, ITimeService time, ILogger logger)
    : ICheatContainer
{
    const string Scheduling = "Season Pass Scheduling", Rewards = "Season Pass Rewards";

    public bool IsSeasonPassFeatureUnlocked
    {
        get => features[FeatureId.SeasonPass].IsUnlocked.Value;
        set
        {
            // Unlocking goes one way; false does nothing.
            if (value) features[FeatureId.SeasonPass].Unlock();
        }
    }

    public EventState State => feature.State.Value;
    public string CurrentSeasonId => Current?.MetaModel.Id ?? "";
    public double SeasonPoints => Current?.ProgressModel.ProgressPoints.Value ?? 0;
    public string AnnouncedAt => Text(Current?.MetaModel.AnnounceAtUtc);
    public string StartAt => Text(Current?.MetaModel.StartAtUtc);
    public string EndAt => Text(Current?.MetaModel.EndAtUtc);

    /// <summary>
    /// Taken once, when the container is made; a season that begins later does not change it.
    /// </summary>
    [Category(Scheduling), Sort(15)]
    public string SeasonId { get; set; } = feature.Current.Value.Match(season => season.MetaModel.Id, () => "localTestSeasonId");
    [Category(Scheduling), Sort(15)] public int SeasonPassId { get; set; }
    [Category(Scheduling), Sort(15)] public SeasonPassTheme Theme { get; set; }
    [Category(Scheduling), Sort(15)] public string PremiumOfferId { get; set; } = "pass-premium";
    [Category(Scheduling), Sort(15)] public string UltimateOfferId { get; set; } = "pass-ultimate";
    /// <summary>
    /// This and the next two count from the moment the season is made. With the defaults 0, 1 and
    /// 600, one made at 12:00:00 is announced at once, starts at 12:00:01 and ends at 12:10:00.
    /// </summary>
    [Category(Scheduling), Sort(15)] public int AnnounceInSeconds { get; set; }
    [Category(Scheduling), Sort(15)] public int StartsInSeconds { get; set; } = 1;
    [Category(Scheduling), Sort(15)] public int EndsInSeconds { get; set; } = 600;

    [Category(Scheduling), Sort(16)]
    public void AddSeason()
    {
        if (SeasonId == "") logger.Error("Failed to add. SeasonId is empty, please specify a SeasonId");
        else backEnd.AddSeason(MakeSeason());
    }

    /// <summary>
    /// In the running season only dates and offers change this way. A different Theme or
    /// SeasonPassId makes SeasonPassMetaPersistence log an error and keep the old one, so these
    /// need a season with a new id.
    /// </summary>
    [Category(Scheduling), Sort(16)]
    public void UpdateSeason()
    {
        if (tracking.Seasons.Any(season => season.ServerId == SeasonId)) backEnd.UpdateSeason(MakeSeason());
        else logger.Error("Couldn't find season with ServerId {0}", SeasonId);
    }

    [Category(Scheduling), Sort(16)] public void RemoveSeason() => backEnd.RemoveSeason(SeasonId);

    /// <summary>
    /// Reads and writes the saved progress, past the progress model. Without a season it reads 0
    /// and a written value is dropped; the two passes below work alike, with false.
    /// </summary>
    [Sort(20)]
    public double CurrentProgressPoints
    {
        get => Progress?.ProgressPoints.Value ?? 0;
        set
        {
            if (Progress is { } progress) progress.ProgressPoints.Value = value;
        }
    }

    [Sort(20)]
    public bool HasPremiumPass
    {
        get => Progress?.HasPremiumPass.Value ?? false;
        set
        {
            if (Progress is { } progress) progress.HasPremiumPass.Value = value;
        }
    }

    [Sort(20)]
    public bool HasUltimatePass
    {
        get => Progress?.HasUltimatePass.Value ?? false;
        set
        {
            if (Progress is { } progress) progress.HasUltimatePass.Value = value;
        }
    }

    /// <summary>All that the service has sent, also those to come.</summary>
    [Sort(24)]
    public void LogSeasons() =>
        logger.Log(LogLevel.Information, "Seasons:\n" + tracking.Seasons.OrderBy(season => season.StartAt).ToMultiLineString());

    [Sort(25)] public string OverrideSeasonId { get; set; } = "";

    ISeasonPassModel? Current => feature.Current.Value.FirstOrDefault();
    /// <summary>
    /// Looked up at each access, since SetSeason replaces the persistence.
    /// </summary>
    ISeasonPassProgressPersistence? Progress => persistence.CurrentPersistence.Value.FirstOrDefault()?.ProgressPersistence;

    /// <summary>
    /// Casts to ISeasonPassCheatModel, as ISeasonPassModel has no way to set the state. Expired is
    /// what SeasonPassEndingModel waits for, so the completion flow starts from here.
    /// </summary>
    [Sort(20)]
    public void MarkCurrentAsFinished() => feature.Current.Value.Cast<ISeasonPassModel, ISeasonPassCheatModel>()
        .IfPresent(season => season.SetAsExpired())
        .IfNotPresent(() => logger.Error("No Current Season to mark as ready to reset"));

    [Sort(26), DisplayName("Override Season with New Season Id(empty=reset)")]
    public void OverrideSeason()
    {
        // The empty id stands for a reset and is passed on without a search.
        if (OverrideSeasonId == "" || tracking.Seasons.Any(season => season.ServerId == OverrideSeasonId)) decision.OverrideSeason(OverrideSeasonId);
        else logger.Error("There is no season {0}", OverrideSeasonId);
    }

    /// <summary>Nothing is earned, bought or done in it yet, and tasks wait for two days. To set it once more would only go on with it.</summary>
    [Sort(27)]
    public void BeginCurrentSeasonAnew()
    {
        // Checked before anything is wiped: the override at the end names a season that tracking
        // must still have, or progress would be lost for nothing.
        if (persistence.CurrentPersistence.Value.FirstOrDefault() is not { } season || tracking.Seasons.All(known => known.ServerId != CurrentSeasonId))
        {
            logger.Error("No Current Season present");
            return;
        }
        (CurrentProgressPoints, HasPremiumPass, HasUltimatePass, season.IsFirstEnterEvent.Value) = (0, false, false, true);
        // All wiping precedes the override, because SetSeason carries progress and tasks over to a
        // season with the same id.
        ResetAllClaimedRewards();
        // Hands in the date it already has, not today's.
        season.TaskCollectionPersistence.ResetAll(season.TaskCollectionPersistence.LastResetDateUtc);
        decision.OverrideSeason(CurrentSeasonId);
    }

    [Category(Rewards), Sort(1)] public int LevelId { get; set; }
    [Category(Rewards), Sort(1)] public SeasonPassRewardType RewardType { get; set; } = SeasonPassRewardType.Free;

    [Category(Rewards), Sort(2)]
    public void ClaimReward()
    {
        // Comparing with true catches both null, when there is no season, and false, when the
        // claim is refused.
        if (Current?.ProgressModel.TryClaimReward(LevelId, RewardType) != true) logger.Error("Level {0} has nothing to claim there now", LevelId);
    }

    [Category(Rewards), Sort(3)]
    public void ClaimAllClaimableRewards() => feature.Current.Value
        .IfPresent(season => season.ProgressModel.ClaimUnclaimedRewards())
        .IfNotPresent(() => logger.Error("No Current Season present"));

    [Category(Rewards)]
    public void ResetAllClaimedRewards()
    {
        if (Progress is not { } progress)
        {
            logger.Error("No Current Season present");
            return;
        }
        foreach (var level in progress.Levels) level.Reset();
        // Sent after the last level is reset, so a listener does not meet a half-reset ladder.
        eventBus.Publish(SeasonPassEvent.RewardsResetByCheat);
    }

    static string Text(DateTime? moment) => moment?.ToString(CultureInfo.InvariantCulture) ?? "-";

    CheatSeasonPassData MakeSeason()
    {
        var now = time.UtcNow;
        return new(SeasonId, now.AddSeconds(AnnounceInSeconds), now.AddSeconds(StartsInSeconds), now.AddSeconds(EndsInSeconds),
            new(SeasonPassId, Theme, PremiumOfferId, UltimateOfferId));
    }
}

/// <summary>A season that no service has sent.</summary>
public sealed record CheatSeasonPassData(string ServerId, DateTime AnnouncedAt, DateTime StartAt, DateTime EndAt, SeasonPassAppearance Appearance)
    : IRemoteEvent<SeasonPassAppearance>
{
    public bool IsLocal => true;
    public int Version => 1;
}

[Category("Season Pass Tasks")]
public sealed class SeasonPassFeaturesCheatContainer(ILogger logger) : ICheatContainer
{
    IReadOnlyList<ITaskModel> tasks = [];
    ISeasonPassTaskResetModel? reset;

    internal IReadOnlyList<ITaskModel> Shown => tasks;

    /// <summary>Lends it the tasks of a season for as long as that lives.</summary>
    public sealed class Tasks(SeasonPassFeaturesCheatContainer cheats, ISeasonPassTaskCollectionModel collection, ISeasonPassTaskResetModel reset)
        : IInitializable, IDisposable
    {
        public void Initialize() => (cheats.tasks, cheats.reset) = (collection.Tasks, reset);
        /// <summary>
        /// Clears without asking whose tasks are shown, so the old season's Dispose has to run
        /// before the next one's Initialize.
        /// </summary>
        public void Dispose() => (cheats.tasks, cheats.reset) = ([], null);
    }

    /// <summary>When they begin anew, by the clock on the wall.</summary>
    public string ResetAt => reset is { TimerRunning.Value: true } ? reset.LocalResetTime.Value.ToString(CultureInfo.InvariantCulture) : "-";

    /// <summary>
    /// An index into the tasks, not an id of their own: with 30 tasks, 0 to 29 are valid. With no
    /// tasks lent, the error names -1 as the last.
    /// </summary>
    [Sort(0), DisplayName("Task Id")] public int TaskId { get; set; }

    [Sort(1)] public void IncreaseProgressForTaskId() => ForTask(task => ((ICheatTaskRequirementModel)task.RequirementModel).ForceIncrease());

    [Sort(2)]
    public void CompleteAndCollectTaskId() => ForTask(task =>
    {
        Complete(task);
        ((ICheatSeasonPassTaskModel)task).ForceCollect();
    });

    [Sort(3)] public void CompleteAllTasks() => ForAll(Complete);
    /// <summary>
    /// A task that refuses is skipped, since the result of TryCollectTask is not looked at.
    /// </summary>
    [Sort(4)] public void CollectAllCompletedTasks() => ForAll(task => task.TryCollectTask());
    [Sort(5)] public void ResetAllTasks() => ForAll(task => ((ICheatSeasonPassTaskModel)task).ForceReset());

    static void Complete(ITaskModel task) => ((ICheatTaskRequirementModel)task.RequirementModel).ForceComplete();

    void ForTask(Action<ITaskModel> action)
    {
        if (TaskId >= 0 && TaskId < tasks.Count) action(tasks[TaskId]);
        else logger.Error("{0} does not exist. Last Id is {1}", nameof(TaskId), tasks.Count - 1);
    }

    void ForAll(Action<ITaskModel> action)
    {
        foreach (var task in tasks) action(task);
    }
}
