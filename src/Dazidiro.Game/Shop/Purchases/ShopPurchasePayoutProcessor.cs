using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Balance;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

public interface IShopPurchasePayoutProcessor
{
    /// <summary>Gives the player what he has bought: now, or when payouts are switched on again.</summary>
    void Process(IShopTransactionModel transaction);

    /// <summary>The player gets it now, for whoever shows where it comes from.</summary>
    IObservable<IShopTransactionModel> OnPayout { get; }
}

public interface IPurchasePayoutProcessor : ITogglableFeature;

/// <summary>The currency with which something was paid.</summary>
public readonly record struct PurchasePayload(int CurrencyType) : IRewardItemFeedbackPayload;

/// <summary>Who is still to be paid stands in the purchases themselves, so it also survives the end of the game.</summary>
public sealed class ShopPurchasePayoutProcessor(
    IRemoteShopPackageCollectionModel packages, IRemoteShopPurchaseHistoryModel history, IGameItemProcessorFacade gameItemProcessor,
    IGameItemData gameItemData, IShopOfferDataService offerData, IPanelManagementService panels, ICrossContextMessageScheduler messages,
    ICustomLifecycle enabledLifecycle, ILogger logger)
    : IShopPurchasePayoutProcessor, IPurchasePayoutProcessor, IInitializable
{
    readonly ReactiveProperty<bool> isEnabled = new(true);
    readonly Subject<IShopTransactionModel> onPayout = new();

    public TogglableFeatureId FeatureId => TogglableFeatureId.ShopPurchasePayoutProcessor;
    public IReadOnlyReactiveProperty<bool> Enabled => isEnabled;
    public IObservable<IShopTransactionModel> OnPayout => onPayout;

    /// <summary>What the last run left open is given in the first junkyard of this one.</summary>
    public void Initialize()
    {
        if (history.All.Any(transaction => transaction.IsPayoutPending))
            messages.Schedule(MessageContext.Level, CrossContextMessage.Create<ILevelIdProvider>(_ => PayOutWhenNoPanelIsOpen()));
    }

    public void SetIsEnabled(bool value)
    {
        enabledLifecycle.Reset();
        isEnabled.Value = value;
        if (value) PayOutWhenNoPanelIsOpen();
    }

    public void Process(IShopTransactionModel transaction)
    {
        if (!isEnabled.Value || !transaction.IsPayoutPending) return;
        // Whatever has become of its looks meanwhile, it is paid.
        var isOffered = offerData.TryGetDto(transaction.PackageId, out var appearance);
        try
        {
            PayOut(transaction, isOffered ? appearance.FeedbackType : RewardFeedbackType.Fullscreen, appearance.LinkedRemoteOffers?.LinkedOffers ?? []);
        }
        catch (Exception e)
        {
            logger.Critical("What was bought cannot be given now, so the next start tries again. {0}", e, transaction.IdsToString());
        }
    }

    void PayOut(IShopTransactionModel transaction, RewardFeedbackType feedbackType, IEnumerable<string> linkedOffers)
    {
        var linkedItems = linkedOffers.SelectMany(id => packages.TryGet(id, out var package) ? package.Content.PackageItems : []);
        IRewardItem[] rewards = [.. transaction.Items.Concat(linkedItems).Select(item =>
        {
            var reward = gameItemData.Has(item.Id)
                ? gameItemData.CreateRewardItem(item.Id, item.Amount) : new RewardItem(item.GameItemType, item.Subtype, item.Amount);
            reward.SetFeedbackPayload(new PurchasePayload(transaction.CurrencyType));
            return reward;
        })];
        onPayout.OnNext(transaction);
        gameItemProcessor.Process(new(feedbackType, rewards));
        transaction.PaidOut();
    }

    void PayOutWhenNoPanelIsOpen()
    {
        if (!history.All.Any(transaction => transaction.IsPayoutPending)) return;
        panels.IsAnyPanelOpen.IfFalse().DelayFrame(1).Where(_ => !panels.IsAnyPanelOpen.Value).SubscribeBlindOnce(ProcessPendingTransactions)
            .AddTo(enabledLifecycle);
    }

    void ProcessPendingTransactions()
    {
        foreach (var transaction in history.All.Where(transaction => transaction.IsPayoutPending).ToArray()) Process(transaction);
    }
}
