/*
 * Holds the content of one letter and the player's state with it, and watches the server clock to
 * see when it has to go. The state is loaded from INewsPersistence; MarkAsRead, MarkAsClaimed and
 * Dismiss write there first and then change the reactive properties, from which HasRewardToClaim
 * and IsActive follow. Update swaps the content and rebuilds the clock subscriptions, so it can
 * run again on a living model.
 */
using System.Reactive.Linq;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Shop;

namespace Dazidiro.Post;

/// <summary>A letter and what the player has done with it.</summary>
public interface INewsItemModel
{
    string Id { get; }
    IMultiLanguageString? Header { get; }
    IMultiLanguageString? SubHeader { get; }
    IMultiLanguageString? Content { get; }
    IRemoteAsset? NewsImage { get; }
    IRewardItem[] NewsRewards { get; }
    IReadOnlyReactiveProperty<bool> HasRewardToClaim { get; }
    IReadOnlyReactiveProperty<int> RewardsCount { get; }
    IReadOnlyReactiveProperty<bool> IsRead { get; }
    IReadOnlyReactiveProperty<bool> IsClaimed { get; }

    /// <summary>It is not shown any more.</summary>
    IReadOnlyReactiveProperty<bool> IsDismissed { get; }

    /// <summary>Available, and not over.</summary>
    IReadOnlyReactiveProperty<bool> IsActive { get; }

    /// <summary>All its conditions hold.</summary>
    IReadOnlyReactiveProperty<bool> IsAvailable { get; }
    DateTime? ExpiresAt { get; }

    /// <summary>The post opens by itself for it.</summary>
    bool ShouldForceOpen { get; }
    string LinkUrl { get; }
    bool HasExternalLink { get; }
    int Priority { get; }

    /// <summary>
    /// Swaps the content but keeps what the player has done. The conditions given at creation stay
    /// in force.
    /// </summary>
    void Update(INewsItemAppearance appearance);
    void MarkAsRead();
    void MarkAsClaimed();
}

public interface ICheatNewsItemModel
{
    void Reset();
}

public sealed class NewsItemModel : INewsItemModel, ICheatNewsItemModel
{
    public sealed class Factory(CustomFactory factory)
        : CustomFactory<INewsItemAppearance, IAvailabilityComponent[], INewsItemModel, NewsItemModel>(factory);

    readonly INewsPersistence persistence;
    readonly ITimeService timeService;
    readonly IServerTimeBroadcastService serverTime;
    /// <summary>
    /// Decides in Update whether an end date that has passed may be saved as a dismissal, or counts
    /// for now and can be taken back.
    /// </summary>
    readonly CertainPast past;
    /// <summary>
    /// Holds the subscriptions made by Update, which resets it first. Without that, the clock would
    /// go on testing the former end date.
    /// </summary>
    readonly ICustomLifecycle expiration;
    readonly ReactiveProperty<int> rewardsCount = new(0);
    /// <summary>
    /// The initialiser belongs to isExpired alone. The other three need Id and the saved data, so
    /// the constructor creates them.
    /// </summary>
    readonly ReactiveProperty<bool> isRead, isClaimed, isDismissed, isExpired = new(false);
    /// <summary>
    /// The plain getters read through this field, so a swap changes them without a notification.
    /// Subscribers hear of new content through RewardsCount at best.
    /// </summary>
    INewsItemAppearance appearance;

    public NewsItemModel(
        INewsItemAppearance appearance, IAvailabilityComponent[] components, INewsPersistence persistence, ITimeService timeService,
        IServerTimeBroadcastService serverTime, CertainPast past, IDisposer disposer)
    {
        (this.appearance, this.persistence, this.timeService, this.serverTime, this.past) = (appearance, persistence, timeService, serverTime, past);
        // The fields above must be set by now, because Id reads appearance. Update comes last,
        // since its clock handlers use the properties created in between.
        expiration = CustomLifecycle.Create(disposer);
        isRead = new(persistence.IsNewsRead(Id));
        isClaimed = new(persistence.IsRewardClaimed(Id));
        isDismissed = new(persistence.IsNewsDismissed(Id));
        foreach (var component in components) component.SetParentLifecycle(disposer);
        // A dismissed letter loses its claim, even if the gift was not taken.
        HasRewardToClaim = isClaimed.CombineLatest(isDismissed, rewardsCount, (claimed, dismissed, count) => !claimed && !dismissed && count > 0)
            .ToReactiveProperty().AddTo(disposer);
        // Components that are no constraints have no say here. The value is true until the
        // constraints report.
        IsAvailable = components.OfType<IConstraintComponent>().Select(constraint => constraint.IsAvailable).CombineUsingAnd()
            .ToReactiveProperty(true).AddTo(disposer);
        IsActive = IsAvailable.CombineUsingAnd(isExpired.Negate()).ToReactiveProperty().AddTo(disposer);
        Update(appearance);
    }

    public string Id => appearance.Id;
    public IMultiLanguageString? Header => appearance.Header;
    public IMultiLanguageString? SubHeader => appearance.SubHeader;
    public IMultiLanguageString? Content => appearance.Content;
    public IRemoteAsset? NewsImage => appearance.NewsImage;
    public IRewardItem[] NewsRewards => appearance.NewsRewards;
    public IReadOnlyReactiveProperty<bool> HasRewardToClaim { get; }
    public IReadOnlyReactiveProperty<int> RewardsCount => rewardsCount;
    public IReadOnlyReactiveProperty<bool> IsRead => isRead;
    public IReadOnlyReactiveProperty<bool> IsClaimed => isClaimed;
    public IReadOnlyReactiveProperty<bool> IsDismissed => isDismissed;
    public IReadOnlyReactiveProperty<bool> IsActive { get; }
    public IReadOnlyReactiveProperty<bool> IsAvailable { get; }
    public DateTime? ExpiresAt => appearance.EndAt;
    public bool ShouldForceOpen => appearance.ForceOpen;
    public string LinkUrl => appearance.LinkUrl;
    public bool HasExternalLink => LinkUrl.Length > 0;
    public int Priority => appearance.Priority;

    /// <summary>
    /// Can be called repeatedly. A letter with both dates that is already dismissed gets no watch
    /// on its end.
    /// </summary>
    public void Update(INewsItemAppearance appearance)
    {
        this.appearance = appearance;
        rewardsCount.Value = appearance.NewsRewards.Length;
        expiration.Reset();
        // Unless both dates are set there is no end to wait for, so the letter expires when it is
        // dismissed. An EndAt without a StartAt is treated the same way.
        if (appearance is not { StartAt: not null, EndAt: { } end }) isDismissed.Subscribe(dismissed => isExpired.Value = dismissed).AddTo(expiration);
        else if (!isDismissed.Value)
            serverTime.SecondPrecisionUtcNow.Select(now => now >= end).DistinctUntilChanged().Subscribe(isOver =>
            {
                // With an end at 12:00, isOver turns true at 12:00:00. If past includes that date,
                // the dismissal is saved and outlasts a clock that goes back. If not, it is set in
                // memory alone, and a clock put back to 11:00 restores the saved state.
                if (isOver && past.Includes(end)) Dismiss();
                else isDismissed.Value = isOver || persistence.IsNewsDismissed(Id); // with the right date it may be there again, and its gift
                isExpired.Value = isOver;
            }).AddTo(expiration);
        // Tested with every tick, because the date is saved by MarkAsRead at some later time. An
        // unclaimed gift holds the letter back, however long ago it was read.
        if (appearance.DismissTimeFrame > 0)
            serverTime.SecondPrecisionUtcNow.Where(_ => !isDismissed.Value && !HasRewardToClaim.Value && HasHadItsTime()).SubscribeBlind(Dismiss)
                .AddTo(expiration);
    }

    public void MarkAsRead()
    {
        SetRead();
        // A letter with a gift outlives its reading even if DismissWhenRead is set; MarkAsClaimed
        // then dismisses it. With a time frame of 86400 the date saved is one day after the first
        // reading, and later readings do not move it.
        if (appearance.DismissWhenRead && !HasRewardToClaim.Value) Dismiss();
        else persistence.SetDismissAtUtc(Id, timeService.UtcNow.AddSeconds(appearance.DismissTimeFrame));
    }

    public void MarkAsClaimed()
    {
        // Saved before the property changes, so that subscribers to isClaimed find the persistence
        // up to date.
        persistence.MarkRewardAsClaimed(Id);
        isClaimed.Value = true;
        if (appearance.DismissWhenRead) Dismiss();
    }

    /// <summary>
    /// Clears the values in memory. The saved ones need NewsPersistence.Reset, and
    /// NewsCheatsContainer calls both.
    /// </summary>
    public void Reset() => isRead.Value = isDismissed.Value = isClaimed.Value = false;

    /// <summary>It begins with the first reading.</summary>
    bool HasHadItsTime() => persistence.GetDismissAtUtc(Id) is var end && end > DateTime.MinValue && end <= timeService.UtcNow;

    void SetRead()
    {
        persistence.MarkNewsAsRead(Id);
        isRead.Value = true;
    }

    /// <summary>
    /// Reading is part of it, so a letter that runs out unopened no longer counts as unread.
    /// </summary>
    void Dismiss()
    {
        SetRead();
        persistence.MarkNewsAsDismissed(Id);
        isDismissed.Value = true;
    }
}
