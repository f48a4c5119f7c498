using System.Reactive.Linq;
using Dazidiro.Progression;
using Dazidiro.Stats;

namespace Dazidiro.Simulation;

public abstract class AbstractStationModel : IStationModel
{
    /// <summary>The last line of a derived constructor is <see cref="Initialize"/>.</summary>
    protected AbstractStationModel(IStationPersistence persistence, StationServices services)
    {
        Persistence = persistence;
        Services = services;
        UnlockModel = services.Factory.Create<StationUnlockModel>(persistence);
        ManagerModel = services.Managers.FindManagerForStation(StationType, Id);
        ManagerModel?.AssignStation(this);
        UpgradeModel = services.Factory.Create<StationUpgradeModel>(persistence);
        if (StationType == StationType.Garage) return;
        InvestmentModel = services.Factory.Create<StationInvestmentModel>(persistence);
        WorkersModel = services.Factory.Create<StationWorkersModel>(persistence, this);
    }

    public int Id => Persistence.Id;
    public StationType StationType => Persistence.StationType;
    public IReadOnlyReactiveProperty<int> Level => Persistence.Level;
    public IReadOnlyList<UpgradeableStatDTO> UpgradeableStats { get; protected init; } = [];
    public IStationUnlockModel UnlockModel { get; }
    public IStationUpgradeModel UpgradeModel { get; }
    public IStationInvestmentModel? InvestmentModel { get; }
    public IStationWorkersModel? WorkersModel { get; }
    public IManagerModel? ManagerModel { get; }

    protected IStationPersistence Persistence { get; }
    protected StationServices Services { get; }

    protected void Initialize()
    {
        Persistence.Level.Subscribe(level => Services.StatRegistry.UpdateOrRegisterStat(GetStatId(StatNames.Shared.Level), level)).AddTo(Services.Disposer);
        Persistence.IsUnlocked.IfTrue().SubscribeBlindOnce(CreateProxy).AddTo(Services.Disposer);
        if (WorkersModel is not null && ManagerModel is not null) SendFirstWorker(WorkersModel, ManagerModel);
    }

    /// <summary>Called once, when the station is open: it starts to work.</summary>
    protected abstract void CreateProxy();

    /// <summary>Tells the economy how good its workers are. Fails for a garage.</summary>
    protected void RegisterLevels() => Persistence.FrictionLevel
        .Subscribe(level => Services.StatRegistry.UpdateOrRegisterStat(GetWorkersStatId(StatNames.Shared.Level), level)).AddTo(Services.Disposer);

    /// <summary>For a proxy, which keeps what it has until the economy knows the value.</summary>
    protected void Feed(StatName statName, Action<double> write) =>
        Services.StatListener.RegisterListener(GetStatId(statName)).Value.SelectNonNullValue().Subscribe(write).AddTo(Services.Disposer);

    protected StatId GetStatId(StatName statName, StatCategory statCategory = StatCategories.Shared.Current) =>
        new(StationType.ToStatOwnerType(), Id, statName, statCategory);

    /// <summary>Fails for a garage.</summary>
    protected StatId GetWorkersStatId(StatName statName, StatCategory statCategory = StatCategories.Shared.Current) =>
        new(StationType.ToWorkerStatOwner(), Id, statName, statCategory);

    /// <summary>
    /// A new manager brings one worker along, if nobody works there. If nobody is free then, the next one who is comes, unless the
    /// player sends one himself or closes the game before.
    /// </summary>
    void SendFirstWorker(IStationWorkersModel workers, IManagerModel manager) =>
        UnlockModel.IsUnlocked.CombineUsingAnd(manager.IsUnlocked)
            .IfTrueForTheFirstTime(Persistence.HasAutoAssignedWorkerOnUnlock)
            .CombineLatest(workers.CanAssign, workers.AssignedWorkersCount, (_, canAssign, count) => (canAssign, count))
            .Where(now => now.canAssign || now.count > 0)
            .SubscribeOnce(now =>
            {
                if (now.count == 0) workers.AssignWorker();
            }).AddTo(Services.Disposer);
}
