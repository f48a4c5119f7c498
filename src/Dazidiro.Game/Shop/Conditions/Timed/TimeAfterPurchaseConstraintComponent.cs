/*
 * Works out from the purchase history how many charges an offer has left. UpdateLastPurchaseTime
 * counts from scratch at construction, after a purchase of this package, when the timer expires
 * and every 30 seconds, so no count is kept elsewhere. It writes currentCharges, whose
 * subscription marks the package as owned at 0, and starts the timer for the earliest return.
 */
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>An offer that fills up again.</summary>
public interface ITimedPurchaseConstraint : IPackageOwnershipComponent
{
    /// <summary>A charge is on its way back.</summary>
    IReadOnlyReactiveProperty<bool> IsTimerRunning { get; }

    /// <summary>Until the next charge is back, in whole seconds.</summary>
    IObservable<double> SecondsLeft { get; }
    IReadOnlyReactiveProperty<int> CurrentCharges { get; }
    int MaxCharges { get; }

    /// <summary>How long one charge takes.</summary>
    TimeSpan RechargeTime { get; }
}

/// <summary>Each purchase takes a charge, which comes back so many minutes later. Without charges the package counts as owned.</summary>
public sealed class TimeAfterPurchaseConstraintComponent : AbstractPackageOwnershipComponent, ITimedPurchaseConstraint
{
    static readonly TimeSpan LookInterval = TimeSpan.FromSeconds(30); // the computer's clock may be set at any moment

    readonly ReactiveProperty<int> currentCharges = new(0);
    readonly ICountdownTimer timer;
    readonly IRemoteShopPurchaseHistoryModel history;
    readonly IShopTimeService time;
    readonly string packageId;

    public TimeAfterPurchaseConstraintComponent(
        IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IRemoteShopPurchaseHistoryModel history, IRemoteShopEventBus eventBus,
        ICountdownTimerFactory timers, IShopTimeService time)
    {
        (this.history, this.time, packageId) = (history, time, payload.PackageId);
        timer = timers.Create(TimeBaseType.RealTime, Disposer);
        var read = parser.ParsePayload<Payload>(payload.RemotePayload);
        // Without a payload it is 0 minutes and one charge, so a purchase gives its charge back at
        // once.
        RechargeTime = TimeSpan.FromMinutes(read?.Minutes ?? 0);
        MaxCharges = read?.Charges ?? 1;
        // Needs the timer, RechargeTime and MaxCharges set above. It comes before the
        // subscription, which would otherwise see the initial 0 and mark the package as owned.
        UpdateLastPurchaseTime();
        currentCharges.Subscribe(charges => SetIsOwned(charges == 0)).AddTo(Disposer);
        eventBus.OnPurchaseSuccess.Where(purchase => purchase.PackageId == packageId).MergeAsUnit(timer.OnExpire)
            .Subscribe(UpdateLastPurchaseTime).AddTo(Disposer);
        Observable.Interval(LookInterval, MainThread.UnscaledScheduler).SubscribeBlind(UpdateLastPurchaseTime).AddTo(Disposer);
    }

    public IReadOnlyReactiveProperty<bool> IsTimerRunning => timer.IsRunning;
    /// <summary>
    /// Rounded up, so 0.2 seconds still show as 1, and 0 appears only at the end.
    /// </summary>
    public IObservable<double> SecondsLeft => timer.SecondsLeft.Select(Math.Ceiling).DistinctUntilChanged();
    public IReadOnlyReactiveProperty<int> CurrentCharges => currentCharges;
    public int MaxCharges { get; }
    public TimeSpan RechargeTime { get; }

    void UpdateLastPurchaseTime()
    {
        var now = time.UtcNow;
        // Earliest first. With 3 charges of 60 minutes and purchases at 9:00, 10:00 and 10:20, at
        // 10:30 the returns are 11:00 and 11:20: the timer gets 1800 seconds and 1 charge is left.
        DateTime[] returns = [.. history.GetAllByPackageId(packageId)
            .Select(purchase => purchase.PurchasedAtUtc + RechargeTime).Where(back => back > now).Order()];
        if (returns.Length == 0 || MaxCharges < 1) timer.Cancel();
        else if (!timer.IsRunning.Value) timer.StartFromNow((returns[0] - now).TotalSeconds);
        // More purchases than charges give 0, not less. The inner Max is there because Math.Clamp
        // throws if its upper bound is below the lower one.
        currentCharges.Value = Math.Clamp(MaxCharges - returns.Length, 0, Math.Max(0, MaxCharges));
    }

    public readonly record struct Payload(int Minutes, int? Charges);
}
