/*
 * Checks what is told about things gained and spent. Most tests call the payload factory directly
 * and compare what it builds. The last one puts PremiumCurrencyAnalyticsService on the inventory
 * and event bus of a running yard, with a Listener in place of the real receivers, and then gains
 * and spends marbles.
 */
using Dazidiro.Inventory;
using Dazidiro.Shop;
using Dazidiro.Testing;
using Newtonsoft.Json;

namespace Dazidiro.Analytics.Tests;

public sealed class EconomyTransactionTests
{
    readonly EconomyTransactionPayloadFactory factory = new();

    [Fact]
    public void Two_transactions_become_one_and_the_first_wins()
    {
        var first = factory.CreateGameItemSpentPayload(5, EconomyTransactionSource.SpinLuckyWheel,
            GameItemType.RngCurrency) with { SourceContext = new Dictionary<string, string> { ["A"] = "1" } };
        var second = factory.CreateGameItemReceivedPayload(2, EconomyTransactionSource.NewsReward, GameItemType.ManagerCurrency,
            new Dictionary<string, string> { ["A"] = "2", ["B"] = "3" });

        // Received comes from the second transaction and Spent from the first. Both know the key
        // A, where the first one's "1" stays; B is only in the second and is added. The source is
        // the first one's as well. ManagerCurrency is written as "Batteries", so the names in the
        // JSON are not always those of the enum.
        Assert.Equal(
            """{"Received":[{"Amount":2.0,"Type":"Batteries","Context":null}],"Spent":[{"Amount":5.0,"Type":"RngCurrency","Context":null}],"Source":"SpinLuckyWheel","SourceContext":{"A":"1","B":"3"}}""",
            JsonConvert.SerializeObject(first + second));
    }

    [Fact]
    public void Rewards_are_listed_one_by_one()
    {
        IRewardItem[] rewards = [new RewardItem(GameItemType.Cash, 0, 1), new RewardItem(GameItemType.PremiumCurrency, 0, 2),
            new RewardItem(GameItemType.Cash, 0, 3)];

        var payload = factory.CreateGameItemsReceivedPayload(rewards, EconomyTransactionSource.NewsReward)!;

        // The two amounts of cash stay two lines, 1 and 3, in the order given, and are not added
        // up to 4.
        Assert.Equal([("Cash", 1), ("PremiumCurrency", 2), ("Cash", 3)], payload.Received.Select(line => (line.Type, line.Amount)));
        // No rewards give null rather than an empty payload, so a caller has to check for it.
        Assert.Null(factory.CreateGameItemsReceivedPayload([], EconomyTransactionSource.NewsReward));
    }

    [Fact]
    public void Idle_income_says_for_how_long()
    {
        var payload = factory.CreateAdBoostedIdleCurrencyClaimedPayload(10, CurrencyType.Premium, 60.5, 7200, "NoAds");

        // The currency Premium is told under the name of its game item.
        Assert.Equal("PremiumCurrency", payload.Received[0].Type);
        Assert.Equal([("IdleTime", "60.5"), ("MaxIdleTime", "7200"), ("AdSkipReason", "NoAds")],
            payload.SourceContext!.Select(entry => (entry.Key, entry.Value)));
    }

    [Fact]
    public async Task Marbles_are_told_by_themselves_however_they_come_and_with_what_they_went_for()
    {
        await using var yard = await PlayedYard.Start();
        var listener = new Listener();
        // Has to be initialized before the marbles move, as the listener is expected to hear of
        // both the gain and the purchase.
        new PremiumCurrencyAnalyticsService(
            yard.Resolve<IGameItemCollectionModel>(), yard.Resolve<IEconomyTransactionEventBus>(), listener, yard.Resolve<IDisposer>()).Initialize();
        yard.Game.Do(() => yard.Resolve<IGameItemProcessorFacade>().Process(new(RewardFeedbackType.Silent, new RewardItem(GameItemType.PremiumCurrency,
            StageConstants.SharedStageSubtype, 40))));
        Assert.True(yard.Resolve<IRemoteShopPackageCollectionModel>().TryGet("batteries", out var sandwiches));
        // The 40 marbles gained above cover the 30 that this costs.
        yard.Game.Do(() => sandwiches.Purchase(skipPurchasableValidation: true));
        // The spending names the package it went for, while the gain tells only its amount.
        var spent = new PremiumCurrencySpentPayload(30, (int)EconomyTransactionSource.BuyIgpBase, new ShopSpendContext("batteries"));
        Assert.Equal([new PremiumCurrencyGainedPayload(40), spent], listener.Told);
    }

    sealed class Listener : IGenericAnalyticsService
    {
        public List<IDataPlatformPayload> Told { get; } = [];

        public void InvokeGenericAnalyticProviders(IDataPlatformPayload payload) => Told.Add(payload);
    }
}
