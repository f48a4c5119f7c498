/*
 * Keeps the numbers of unread letters and the badge in step with the letters, pays their gifts,
 * and opens the news panel by itself when a forced letter waits. Each change of the collection or
 * of a letter's state leads to Count, which works everything out anew. WaitToOpen runs apart from
 * that: it waits for the feature and the tutorials, and only then reads the number of forced
 * letters that Count has left. Initialize and each session start arm it again.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.Post;

/// <summary>The post as a whole: what is new in it, and what lies in the letters.</summary>
public interface INewsCollectionModel
{
    IReadOnlyReactiveCollection<INewsItemModel> Models { get; }
    IReadOnlyReactiveProperty<bool> IsPaginationActive { get; }
    IReadOnlyReactiveProperty<int> TotalUnreadNews { get; }

    /// <summary>Pays what is in a letter, once.</summary>
    void TryClaimRewards(INewsItemModel model);
}

public sealed class NewsCollectionModel : INewsCollectionModel, ITogglableFeature, IInitializable
{
    const int PopupPriority = 100;

    readonly INotificationBadgesHubModel badges;
    readonly IGameItemProcessorFacade gameItemProcessor;
    readonly IEconomyTransactionEventBus economyEventBus;
    readonly IEconomyTransactionPayloadFactory payloadFactory;
    readonly IFeatureUnlockCollectionModel features;
    readonly ITutorialResolver tutorials;
    readonly IOpenPanelService panels;
    readonly IDebugPlayerPrefs debugPrefs;
    readonly ILogger logger;
    readonly ICustomLifecycle automaticOpening;
    readonly ReactiveProperty<int> totalUnreadNews = new(0), unreadForcedNews = new(0);
    readonly ReactiveProperty<bool> enabled = new(true);

    public NewsCollectionModel(
        INewsService news, INotificationBadgesHubModel badges, IGameItemProcessorFacade gameItemProcessor, IEconomyTransactionEventBus economyEventBus,
        IEconomyTransactionPayloadFactory payloadFactory, IFeatureUnlockCollectionModel features, ITutorialResolver tutorials, IOpenPanelService panels,
        ISessionService sessions, IDebugPlayerPrefs debugPrefs, ILogger logger, IDisposer disposer)
    {
        (this.badges, this.gameItemProcessor, this.economyEventBus, this.payloadFactory) = (badges, gameItemProcessor, economyEventBus, payloadFactory);
        (this.features, this.tutorials, this.panels, this.debugPrefs, this.logger) = (features, tutorials, panels, debugPrefs, logger);
        Models = news.NewsItemModels;
        // Has to exist before the session starts are subscribed to, because WaitToOpen resets it.
        automaticOpening = CustomLifecycle.Create(disposer);
        // StartWith makes the first count happen right here, so the numbers hold before anything
        // changes.
        Models.AnyCollectionChangeAsObservable().StartWith(Unit.Default).Subscribe(Count).AddTo(disposer);
        // A letter can be read, dismissed or emptied while the collection stays the same, so each
        // one is watched as well.
        Models.SubscribeForEachEntry(letter =>
            Observable.Merge(letter.IsRead, letter.IsDismissed, letter.IsAvailable, letter.IsActive, letter.HasRewardToClaim).SubscribeBlind(Count))
            .AddTo(disposer);
        sessions.OnSessionStart.Subscribe(WaitToOpen).AddTo(disposer);
    }

    public IReadOnlyReactiveCollection<INewsItemModel> Models { get; }
    public IReadOnlyReactiveProperty<bool> IsPaginationActive { get; } = new ReactiveProperty<bool>(true);
    public IReadOnlyReactiveProperty<int> TotalUnreadNews => totalUnreadNews;
    public TogglableFeatureId FeatureId => TogglableFeatureId.NewsPanel;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;

    public void SetIsEnabled(bool value) => enabled.Value = value;
    public void Initialize() => WaitToOpen();

    public void TryClaimRewards(INewsItemModel model)
    {
        if (model.IsClaimed.Value)
        {
            logger.Error("INewsItemModel has already been claimed. Reward cannot be processed");
            return;
        }
        // The mark comes before the payment, so that a call made while the gift is being processed
        // already meets the check above.
        model.MarkAsClaimed();
        gameItemProcessor.Process(new(RewardFeedbackType.Fullscreen, model.NewsRewards));
        // Without a payload only the report to the economy is left out; the gift has been
        // processed by then.
        if (payloadFactory.CreateGameItemsReceivedPayload(model.NewsRewards, EconomyTransactionSource.NewsReward) is { } payload)
            economyEventBus.Publish(payload);
    }

    /// <summary>
    /// The three tests differ on purpose of their use: a forced letter that is open, available and
    /// read but still holds a gift adds 0 to the unread ones, 1 to the forced ones, and keeps the
    /// badge. The badge asks for IsAvailable, the two numbers for IsActive and not dismissed.
    /// </summary>
    void Count()
    {
        totalUnreadNews.Value = Models.Count(letter => IsOpen(letter) && !letter.IsRead.Value);
        unreadForcedNews.Value = Models.Count(letter =>
            letter.ShouldForceOpen && IsOpen(letter) && (!letter.IsRead.Value || letter.HasRewardToClaim.Value));
        if (Models.Any(letter => letter.IsAvailable.Value && (letter.HasRewardToClaim.Value || !letter.IsRead.Value)))
            badges.Publish(NotificationBadgeType.UnreadNews);
        else badges.Consume(NotificationBadgeType.UnreadNews);

        static bool IsOpen(INewsItemModel letter) => letter.IsActive.Value && !letter.IsDismissed.Value;
    }

    /// <summary>Once for each level and each session, as soon as nobody explains anything.</summary>
    void WaitToOpen()
    {
        // Drops the wait of an earlier call, so that two session starts don't open two panels.
        automaticOpening.Reset();
        // The unlocking has to stand for a second, and no tutorial may run. The number of forced
        // letters is looked at only when these conditions come true: if it is 0, the wait goes on
        // until they come true again, and a change of the number alone opens nothing.
        features[Common.FeatureId.News].IsUnlocked.IfTrue().Throttle(TimeSpan.FromSeconds(1), MainThread.UnscaledScheduler)
            .CombineUsingAnd(tutorials.IsAnyRunning.Negate()).IfTrue().Where(_ => unreadForcedNews.Value > 0).SubscribeBlind(() =>
            {
                // Ends the wait before anything is shown, so a tutorial that ends later opens no
                // second panel. A popup blocked by the debug setting uses up the chance too.
                automaticOpening.Reset();
                if (debugPrefs.IsPopupBlockingNewsEnabled) logger.Warning("[Debug] : Blocked News panel from showing based on cheat preferences");
                else panels.EnqueuePanelSafe<NewsPanelView>(PopupPriority);
            }).AddTo(automaticOpening);
    }
}
