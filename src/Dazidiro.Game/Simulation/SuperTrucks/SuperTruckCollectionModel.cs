/*
 * Holds the classics available under the current balance and builds them anew whenever that
 * balance changes. The constructor subscribes UpdateTrucks to the balance, which fills the list of
 * trucks; the manager list and the number unlocked are derived from that list and follow it.
 * Lookups by id or station search the same list and give null when nothing matches.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;

namespace Dazidiro.Simulation;

public sealed class SuperTruckCollectionModel : ISuperTruckCollectionModel, ITogglableFeature
{
    readonly ICurrentStage currentStage;
    readonly CustomFactory factory;
    readonly ReactiveProperty<IReadOnlyList<ISuperTruckModel>> trucks;
    readonly ReactiveProperty<bool> enabled;
    readonly ICustomLifecycle balanceLifecycle;

    public SuperTruckCollectionModel(IGameBalanceProvider gameBalanceProvider, ICurrentStage currentStage, CustomFactory factory, IDisposer disposer)
    {
        this.currentStage = currentStage;
        this.factory = factory;
        trucks = new ReactiveProperty<IReadOnlyList<ISuperTruckModel>>([]).AddTo(disposer);
        enabled = new ReactiveProperty<bool>(true).AddTo(disposer);
        balanceLifecycle = CustomLifecycle.Create(disposer);
        // Subscribing delivers the current balance at once and so runs UpdateTrucks, which needs
        // the factory, the list and the lifecycle set above.
        gameBalanceProvider.CurrentBalance.Subscribe(UpdateTrucks).AddTo(disposer);
        Managers = trucks.Select(models => (IReadOnlyList<IManagerModel>)models).ToReactiveProperty().AddTo(disposer);
        // Each classic counts as 1 or 0 and the sum follows every unlock: two unlocked out of
        // three give 1 + 1 + 0 = 2.
        UnlockedSuperTruckAmount = trucks.Select(models => models.Select(truck => truck.IsUnlocked.Select(isUnlocked => isUnlocked ? 1 : 0)))
            .Unwrap(all => all.CombineToSum()).ToReactiveProperty().AddTo(disposer);
        // This comes last because the notifications receive this object, whose properties must be
        // filled by then.
        factory.Create<ManagerCollectionNotificationModel>(this, true);
    }

    public TogglableFeatureId FeatureId => TogglableFeatureId.TruckCollection;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;
    public IReadOnlyReactiveProperty<IReadOnlyList<ISuperTruckModel>> Trucks => trucks;
    public IReadOnlyReactiveProperty<IReadOnlyList<IManagerModel>> Managers { get; }
    public IReadOnlyReactiveProperty<int> UnlockedSuperTruckAmount { get; }
    public ISuperTruckModel? this[int id] => trucks.Value.FirstOrDefault(truck => truck.Id == id);
    IManagerModel? IManagerCollectionModel.this[int id] => this[id];

    public void SetIsEnabled(bool value) => enabled.Value = value;

    /// <summary>Classics belong to no station until they are assigned.</summary>
    public IManagerModel? FindManagerForStation(StationType stationType, int stationId) => trucks.Value.FirstOrDefault(
        truck => truck.ManagedStation is { } station && (station.StationType, station.Id) == (stationType, stationId));

    void UpdateTrucks(GameBalance balance)
    {
        // The old models must end before new ones are made, or two models of the same id would
        // follow one assignment.
        balanceLifecycle.Reset();
        trucks.Value = [.. FindTrucks(balance).Select(id => factory.Create<SuperTruckModel>(id).AddTo(balanceLifecycle))];
    }

    /// <summary>An event has classics of its own.</summary>
    IEnumerable<int> FindTrucks(GameBalance balance)
    {
        var all = balance.SuperTruckDataProvider.AllSuperTruckIds;
        if (!balance.AdditionalSheets.ContainsKey(typeof(EventSuperTruckAvailabilitySheet))) return all;
        // Only ids in both lists remain: with classics 1, 2 and 3 in the balance and rows 2 and 7
        // for this stage, just 2 is left.
        return all.Intersect(balance.GetAdditionalSheet<EventSuperTruckAvailabilitySheet>().Rows.Where(row =>
            row.DazidiroId == (int)currentStage.CurrentId.Value).Select(row => row.Id));
    }
}
