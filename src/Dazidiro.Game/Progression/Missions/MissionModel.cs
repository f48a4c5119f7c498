/*
 * Joins a mission's row of data with its reward and with the strategy that counts it, whose
 * properties it passes on as its own. The counting hangs on a lifecycle that belongs to this
 * mission alone, so Dispose ends it without touching the other missions.
 */
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Progression;

public sealed class MissionModel : IMissionModel
{
    readonly IMissionProgressStrategy progress;
    readonly ICustomLifecycle missionLifecycle;

    public MissionModel(
        MissionsSheet.Row data, IStageMissionPersistenceProvider missionPersistenceProvider, IMissionProgressStrategyResolver missionProgressStrategyResolver,
        CustomFactory factory, IDisposer disposer)
    {
        MissionId = data.Id;
        // A type name that cannot be parsed becomes the enum's default instead of failing.
        MissionType = Enum.TryParse<MissionType>(data.MissionType, out var type) ? type : default;
        RewardModel = factory.Create<MissionRewardModel>(data);
        // Has to exist before the strategy is created, which receives it as the owner of its
        // subscriptions.
        missionLifecycle = CustomLifecycle.Create(disposer);
        progress = missionProgressStrategyResolver.Create(missionPersistenceProvider.Current[MissionId], missionLifecycle);
    }

    public int MissionId { get; }
    public MissionType MissionType { get; }
    public IMissionRewardModel RewardModel { get; }

    public IReadOnlyReactiveProperty<string> MissionDescription => progress.MissionDescription;
    public IReadOnlyReactiveProperty<bool> IsCompleted => progress.IsCompleted;
    public IReadOnlyReactiveProperty<(double Current, double Required)> Progress => progress.Progress;

    public void Dispose() => missionLifecycle.Reset();
}
