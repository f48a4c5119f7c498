using System.Reactive.Linq;
using Dazidiro.Ads;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Seasons;

/// <summary>Look in on the yard: it is done as soon as it is there.</summary>
public sealed class LoginTaskRequirementModel(TaskRequirementDto task, ITaskRequirementPersistence persistence, ILogger logger)
    : TaskRequirementTrackingModel(task, persistence, logger)
{
    public sealed class Factory(CustomFactory factory) : TrackerFactory<LoginTaskRequirementModel>(TaskType.Login, factory);

    public override void StartTrackingProgress(IDisposer progressDisposer) => TryIncrease(1);
    protected override object[] DescriptionValues(double requiredAmount) => [requiredAmount];
}

/// <summary>In the city, for what is only done in a yard: it waits as it is.</summary>
public sealed class HomeTaskRequirementModel(TaskRequirementDto task, ITaskRequirementPersistence persistence, ILogger logger)
    : TaskRequirementTrackingModel(task, persistence, logger)
{
    public sealed class Factory(TaskType type, CustomFactory factory) : TrackerFactory<HomeTaskRequirementModel>(type, factory);

    public override void StartTrackingProgress(IDisposer progressDisposer) { }
}

/// <summary>Watch commercials; whoever need not has watched them, too.</summary>
public sealed class WatchOrSkipAdsTaskRequirementModel(
    TaskRequirementDto task, ITaskRequirementPersistence persistence, IRewardedVideoService commercials, ILogger logger)
    : TaskRequirementTrackingModel(task, persistence, logger)
{
    public sealed class Factory(CustomFactory factory) : TrackerFactory<WatchOrSkipAdsTaskRequirementModel>(TaskType.WatchOrSkipAds, factory);

    public override void StartTrackingProgress(IDisposer progressDisposer)
    {
        Count(commercials.OnVideoWatched, progressDisposer);
        Count(commercials.OnVideoSkipped.Where(video => video.SkipReason != nameof(RewardedVideoSkipReason.None)), progressDisposer);
    }

    protected override object[] DescriptionValues(double requiredAmount) => [requiredAmount];
}
