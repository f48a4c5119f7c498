/*
 * Defines what an offer waits for before it opens by itself, each condition as a reactive bool,
 * and the factories that make them. A PopupConditionFactory joins a condition class to the text of
 * its enum value and to a lifetime. PopupDtoFactory finds it by that text and passes a payload
 * with the package, the sent JSON and a disposer. Properties derived here from other streams are
 * tied to that disposer, so it decides how long they follow their sources.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

/// <summary>What offers can wait for before they come up by themselves.</summary>
public enum PopupConditionTypes
{
    /// <summary>
    /// The text, not the number, is the key by which factories are found, so it has to match the
    /// Type of the factory.
    /// </summary>
    [StringRepresentation("Implicit_Offer_Purchasable")] OfferPurchasable = 1,
    [StringRepresentation("TutorialIsInactive")] TutorialIsInactive = 2,
    [StringRepresentation("AllPanelsClosed")] AllPanelsClosed = 10,
    [StringRepresentation("TimeSinceLastAutoOpen")] TimeSinceLastAutoOpen = 11,
}

public enum PopupConditionLifetime
{
    /// <summary>
    /// Made anew for each offer that names it, and tied to the lifecycle of that offer.
    /// </summary>
    Local = 0,

    /// <summary>One for all offers.</summary>
    Global = 1,
}

public interface IPopupCondition
{
    IReadOnlyReactiveProperty<bool> IsAvailable { get; }
}

public interface IPopupConditionPayload
{
    /// <summary>
    /// A global condition is made once, with the package and payload of the offer that asked first.
    /// A condition that reads either one therefore needs the local lifetime.
    /// </summary>
    IShopPackageModel Model { get; }
    JToken? RemotePayload { get; }

    /// <summary>The end of what it follows.</summary>
    IDisposer Disposer { get; }
}

public sealed record PopupConditionPayload(IShopPackageModel Model, JToken? RemotePayload, IDisposer Disposer) : IPopupConditionPayload;

public interface IPopupConditionFactory : IFactory<IPopupConditionPayload, IPopupCondition>
{
    /// <summary>The text of its <see cref="PopupConditionTypes"/>.</summary>
    string Type { get; }
    PopupConditionLifetime Lifetime { get; }
}

public sealed class PopupConditionFactory<TCondition>(PopupConditionTypes type, PopupConditionLifetime lifetime, CustomFactory factory)
    : CustomFactory<IPopupConditionPayload, IPopupCondition, TCondition>(factory), IPopupConditionFactory
    where TCondition : class, IPopupCondition
{
    public string Type { get; } = type.GetStringRepresentation() ?? "";
    public PopupConditionLifetime Lifetime => lifetime;
}

public interface IInvalidPopupCondition : IPopupCondition;

/// <summary>Stands for what cannot be made, and never holds.</summary>
public sealed class InvalidPopupCondition : IInvalidPopupCondition
{
    public IReadOnlyReactiveProperty<bool> IsAvailable { get; } = new ReactiveProperty<bool>(false);
}

public sealed class OfferPurchasablePopupCondition(IPopupConditionPayload payload) : IPopupCondition
{
    /// <summary>
    /// Hands on the property of the package itself, so there is nothing here to dispose of.
    /// </summary>
    public IReadOnlyReactiveProperty<bool> IsAvailable => payload.Model.Availability.IsPurchasable;
}

/// <summary>Nobody is explaining anything.</summary>
public sealed class TutorialInactivePopupCondition(IPopupConditionPayload payload, ITutorialResolver tutorials) : IPopupCondition
{
    public IReadOnlyReactiveProperty<bool> IsAvailable { get; } = tutorials.IsAnyRunning.Negate().ToReactiveProperty().AddTo(payload.Disposer);
}

/// <summary>Nothing is open nor to be looked at, nobody talks, and nothing else opens in the same moment.</summary>
public sealed class AllPanelsClosedPopupCondition(
    IPopupConditionPayload payload, IPanelManagementService panels, IDialogTriggerMonitoringModel talks, ITutorialResolver tutorials) : IPopupCondition
{
    /// <summary>
    /// One true among the four sources is enough to make it false. The throttle lets a value
    /// through only after a frame without change: if one panel closes and another opens in the same
    /// frame, no true slips out between them. Until the first value comes through it is false.
    /// </summary>
    public IReadOnlyReactiveProperty<bool> IsAvailable { get; } =
        panels.IsAnyPanelOpen.CombineUsingOr(panels.IsHeldBack, talks.IsAnyRunning, tutorials.IsAnyRunning).Negate()
            .ThrottleFrame(1).ToReactiveProperty(false).AddTo(payload.Disposer);
}

/// <summary>The offer has left the player alone for some time.</summary>
public sealed class TimeSinceLastAutoOpenPopupCondition : IPopupCondition
{
    public TimeSinceLastAutoOpenPopupCondition(
        IPopupConditionPayload payload, IShopPackagePopupPanelModel popups, IShopPayloadParsingService parser, ICountdownTimerFactory timers,
        ITimeService time, IShopPackagePopupCollectionPersistence openTimes)
    {
        var packageId = payload.Model.PackageId;
        // A payload that yields nothing counts as a pause of 0 minutes.
        var pause = TimeSpan.FromMinutes(parser.ParsePayload<Payload>(payload.RemotePayload)?.Minutes ?? 0);
        var timer = timers.Create(TimeBaseType.RealTime, payload.Disposer);
        // Has to run before IsAvailable is made, which takes its first value from the timer;
        // otherwise the condition could hold for a moment although the pause is not over.
        CountDown();
        // The signal tells only the popup type, so the package is read from the model; openings of
        // other offers leave this timer alone.
        popups.OnOpenPopup.Where(_ => popups.PackageModel?.PackageId == packageId).SubscribeBlind(CountDown).AddTo(payload.Disposer);
        IsAvailable = timer.IsRunning.Negate().ToReactiveProperty().AddTo(payload.Disposer);

        // Reads the stored time at each call. With a last opening at 12:00 and 30 minutes of pause
        // the timer runs towards 12:30, and the condition is false while it runs.
        void CountDown() => timer.RestartTimerTowards(openTimes.GetLastAutoOpenTime(packageId) + pause, time);
    }

    public IReadOnlyReactiveProperty<bool> IsAvailable { get; }

    public readonly record struct Payload(int Minutes);
}
