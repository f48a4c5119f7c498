using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Simulation;

namespace Dazidiro.Economy;

/// <summary>While it is switched off, time away waits to be paid.</summary>
public interface IIdleCashTimeModel : ITogglableFeature;

/// <summary>Has time away paid as soon as it is known what the junkyard earns.</summary>
public sealed class IdleCashTimeModel(
    IIdleTimeProvider idleTimeProvider, IStageActiveCashCalculationModel activeCash, IAllStationsCollectionModel stations,
    IIdleCurrencyCollectionModel idleCurrencies, IFeatureUnlockCollectionModel features, IDisposer disposer) : IIdleCashTimeModel, IInitializable
{
    /// <summary>
    /// After the start the estimate jumps a few times, as stations, managers and boosts join it, and the trucks of a young garage, which leave it a
    /// second apart. With a longer delay the yard would come into sight before its pay.
    /// </summary>
    static readonly TimeSpan EntryDelay = TimeSpan.FromSeconds(1.1);

    readonly ReactiveProperty<bool> enabled = new ReactiveProperty<bool>(true).AddTo(disposer);

    public TogglableFeatureId FeatureId => TogglableFeatureId.IdleCash;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;

    public void SetIsEnabled(bool value) => enabled.Value = value;

    public void Initialize() => idleTimeProvider.CappedIdleSeconds
        .CombineLatest(activeCash.ActiveCashPerSecond,
            IsStationPresent(StationType.PickUp).CombineUsingAnd(IsStationPresent(StationType.DropOff), IsStationPresent(StationType.Recycle)), enabled)
        .Throttle(EntryDelay, MainThread.UnscaledScheduler)
        .Subscribe(now => OnCappedIdleSecondsChanged(now.First, now.Second, now.Third)).AddTo(disposer);

    void OnCappedIdleSecondsChanged(int idleSeconds, double cashPerSecond, bool canEarn)
    {
        if (idleSeconds < 1 || !enabled.Value || cashPerSecond <= 0 && canEarn) return; // it goes on waiting
        if (cashPerSecond > 0 && features[Common.FeatureId.CurrencyPerSecond].IsUnlocked.Value) idleCurrencies[CurrencyType.Cash].Trigger(idleSeconds);
        idleTimeProvider.ConsumeIdleTime();
    }

    IObservable<bool> IsStationPresent(StationType type) => stations[type].Select(station => station.UnlockModel.IsUnlocked).CombineUsingOr();
}
