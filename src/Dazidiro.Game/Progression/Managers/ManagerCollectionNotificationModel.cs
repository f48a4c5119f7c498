/*
 * Watches the collection's list and keeps three badges for it: upgrade, ten upgrades and
 * promotion. For a new list, Show joins the conditions of its managers into one yes or no per
 * badge, then publishes or consumes the badge in the hub. The constructor's flag decides whether
 * the badges are those of classics or of managers.
 */
using System.Reactive.Disposables;
using System.Reactive.Linq;
using static Dazidiro.Common.NotificationBadgeType;

namespace Dazidiro.Progression;

/// <summary>Keeps the badges up to date that tell of managers, or classics, who can be upgraded or promoted.</summary>
public sealed class ManagerCollectionNotificationModel
{
    readonly INotificationBadgesHubModel badges;

    public ManagerCollectionNotificationModel(IManagerCollectionModel collection, bool isTruckCollectionModel, INotificationBadgesHubModel badges,
        IDisposer disposer)
    {
        this.badges = badges;
        // Assigning a new group disposes the one before, so managers of a replaced list no longer
        // move the badges.
        var current = new SerialDisposable().AddTo(disposer);
        collection.Managers.Subscribe(managers => current.Disposable = new CompositeDisposable(
            Show(isTruckCollectionModel ? CanUpgradeTruck : CanUpgradeManager, managers, upgrade => upgrade.CanUpgrade),
            Show(isTruckCollectionModel ? CanUpgradeTruck10Times : CanUpgradeManager10Times, managers, upgrade => upgrade.CanUpgrade10Times),
            Show(isTruckCollectionModel ? CanPromoteTruck : CanPromoteManager, managers, upgrade => upgrade.CanPromote))).AddTo(disposer);
    }

    /// <summary>
    /// A manager counts only if he is unlocked and meets the condition. When a second one becomes
    /// ready the result stays true and nothing is published again; the badge is consumed when the
    /// last one drops out.
    /// </summary>
    IDisposable Show(NotificationBadgeType badge, IReadOnlyList<IManagerModel> managers, Func<IManagerUpgradeModel, IObservable<bool>> condition) =>
        managers.Select(manager => manager.IsUnlocked.CombineUsingAnd(condition(manager.UpgradeModel)))
            .CombineUsingOr().DistinctUntilChanged().Subscribe(isAny =>
        {
            if (isAny) badges.Publish(badge);
            else badges.Consume(badge);
        });
}
