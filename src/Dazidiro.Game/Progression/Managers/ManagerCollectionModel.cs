/*
 * Keeps one model for each manager who is available under the current balance. When the balance
 * changes, UpdateManagerModels disposes the old models, builds new ones and publishes them as a
 * new list, on which the lookups and the badge model work. The first unlocked manager also unlocks
 * the workers feature. Visibility is separate: it comes from reaching a stage or from
 * SetIsEnabled.
 */
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.Progression;

public sealed class ManagerCollectionModel : IManagerCollectionModel, ITogglableFeature
{
    const StageId ManagerUnlockStageId = StageId.Stage_1;

    readonly IGameBalanceProvider gameBalanceProvider;
    readonly ICurrentStage currentStage;
    readonly IFeatureUnlockCollectionModel features;
    readonly CustomFactory factory;
    readonly ReactiveProperty<IReadOnlyList<IManagerModel>> managers;
    readonly ReactiveProperty<bool> enabled;
    /// <summary>
    /// Owns the models of one balance and the wait for the workers' unlock; a reset ends both.
    /// </summary>
    readonly ICustomLifecycle gameBalanceLifecycle;

    public ManagerCollectionModel(
        IGameBalanceProvider gameBalanceProvider, ICurrentStage currentStage, IFeatureUnlockCollectionModel features,
        ReachStageTriggerStrategy reachStageTriggerStrategy, CustomFactory factory, IDisposer disposer)
    {
        this.gameBalanceProvider = gameBalanceProvider;
        this.currentStage = currentStage;
        this.features = features;
        this.factory = factory;
        managers = new ReactiveProperty<IReadOnlyList<IManagerModel>>([]).AddTo(disposer);
        enabled = new ReactiveProperty<bool>(false).AddTo(disposer);
        gameBalanceLifecycle = CustomLifecycle.Create(disposer);
        gameBalanceProvider.CurrentBalance.Subscribe(UpdateManagerModels).AddTo(disposer);
        // SetIsEnabled writes to the same property, so the later of the two writes counts.
        reachStageTriggerStrategy.CreateTriggerReachedRxProperty(new(ManagerUnlockStageId)).ChannelTo(enabled).AddTo(disposer);
        // The result is not kept: the badge model lives through its subscription to Managers, and
        // false picks the managers' badges instead of the classics'.
        factory.Create<ManagerCollectionNotificationModel>(this, false);
    }

    public TogglableFeatureId FeatureId => TogglableFeatureId.ManagersCollection;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;
    public IReadOnlyReactiveProperty<IReadOnlyList<IManagerModel>> Managers => managers;
    /// <summary>
    /// Only finds managers in the current list; one who exists in the savegame but is not available
    /// now gives null.
    /// </summary>
    public IManagerModel? this[int id] => managers.Value.FirstOrDefault(manager => manager.Id == id);

    public void SetIsEnabled(bool value) => enabled.Value = value;

    public IManagerModel? FindManagerForStation(StationType stationType, int stationId) => managers.Value.FirstOrDefault(
        manager => manager.StationType == stationType && gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider.GetStationId(manager.Id) == stationId);

    void UpdateManagerModels(GameBalance balance)
    {
        // The old models must go before new ones are made. Otherwise two models of one manager
        // would watch the same cards, and both would turn them into copies.
        gameBalanceLifecycle.Reset();
        managers.Value = [.. FindManagers(balance).Select(id => factory.Create<ManagerModel>(id).AddTo(gameBalanceLifecycle))];

        // Whoever leads people can send them to work.
        var workers = features[Common.FeatureId.Workers];
        // One unlocked manager is enough. If the feature is open already, there is nothing to wait
        // for.
        if (!workers.IsUnlocked.Value)
            managers.Value.Select(manager => manager.IsUnlocked).CombineUsingOr().IfTrue().SubscribeBlindOnce(workers.Unlock).AddTo(gameBalanceLifecycle);
    }

    /// <summary>An event has managers of its own. Until it ends they also help at home.</summary>
    IEnumerable<int> FindManagers(GameBalance balance)
    {
        // Without the event sheet the whole balance applies. With it, only ids found in both
        // count: managers 1, 2, 3 and rows 2, 3, 9 for this stage give 2 and 3.
        var all = balance.ManagerDataProvider.AllManagerIds;
        if (!balance.AdditionalSheets.ContainsKey(typeof(EventManagerAvailabilitySheet))) return all;
        // Read once and not watched: the list is rebuilt by a new balance, not by a new stage, so
        // the stage must be current by the time its balance arrives.
        var stage = (int)currentStage.CurrentId.Value;
        return all.Intersect(balance.GetAdditionalSheet<EventManagerAvailabilitySheet>().Rows.Where(row => row.DazidiroId == stage)
            .Select(row => row.ManagerId));
    }
}
