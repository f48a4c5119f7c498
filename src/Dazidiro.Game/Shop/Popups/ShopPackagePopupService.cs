using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

/// <summary>Lets offers come up by themselves in a junkyard: when all is quiet, the most important one whose conditions hold.</summary>
public sealed class ShopPackagePopupService(
    IShopOfferDataService offerData, IShopPackagePopupPanelModel popups, IShopPackagePopupCollectionPersistence openTimes, ICustomLifecycle watch,
    IDebugPlayerPrefs debugPrefs, ITimeService time, ILogger logger, IDisposer disposer, UnattendedSession? unattended = null) : IInitializable
{
    /// <summary>Whoever has just put one card away wants to play, not to read the next one.</summary>
    static readonly TimeSpan QuietTime = TimeSpan.FromSeconds(30);

    /// <summary>Whoever comes home first looks at what he has earned.</summary>
    static readonly TimeSpan PauseAfterArrival = TimeSpan.FromSeconds(5);

    /// <summary>Whoever has just closed one wants to play.</summary>
    static readonly TimeSpan PauseBetweenOffers = TimeSpan.FromHours(1);

    public void Initialize()
    {
        if (unattended is not null) return;
        Observable.Timer(PauseAfterArrival, MainThread.UnscaledScheduler).SelectMany(_ => offerData.OnUpdated.StartWith(Unit.Default))
            .Subscribe(Setup).AddTo(disposer);
    }

    void Setup()
    {
        watch.Reset();
        Observable.Merge(PopupsOf(offerData.Packages).SelectMany(offer => offer.Popup.PopupConditions!).Select(condition => condition.IsAvailable))
            .Throttle(QuietTime, MainThread.UnscaledScheduler).SubscribeBlind(TryOpeningPopupPanel).AddTo(watch);
    }

    void TryOpeningPopupPanel()
    {
        if (debugPrefs.IsPopupBlockingShopOffersEnabled)
        {
            logger.Warning("[Debug] : Blocked offer popup from showing based on cheat preferences");
            return;
        }
        if ((time.UtcNow - openTimes.LastAutoOpenTime).Duration() < PauseBetweenOffers) return;
        var best = PopupsOf(offerData.Packages).Where(offer => offer.Popup.CanOpenByItself).OrderByDescending(offer => offer.Popup.Priority)
            .Select(offer => offer.Package).FirstOrDefault();
        if (best is null) return;
        openTimes.UpdateLastAutoOpenTime(best.PackageId); // before: its own condition looks at it when it opens
        popups.OpenPopupPanel(best);
    }

    IEnumerable<(IShopPackageModel Package, ParsedPopupDto Popup)> PopupsOf(IEnumerable<IShopPackageModel> packages)
    {
        foreach (var package in packages)
            if (offerData.TryGetDto(package.PackageId, out var appearance) && appearance.PopupDto.HasPopup) yield return (package, appearance.PopupDto);
    }
}
