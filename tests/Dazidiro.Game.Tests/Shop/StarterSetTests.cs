/*
 * Buys shop packages on their models, without the screen, and measures what the player gets for
 * them. Marbles sets and reads the premium currency, Buy starts a purchase inside the game, and
 * Gains listens to the inventory and the cash for one package. Gains has to exist before Buy is
 * called, as it counts increases and not totals. The second test follows a chain of offers in
 * which buying one puts the next on sale.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Inventory;
using Dazidiro.Testing;

namespace Dazidiro.Shop.Tests;

public sealed class StarterSetTests
{
    static readonly TimeSpan WholeFilm = TimeSpan.FromSeconds(8);

    [Fact]
    public async Task Each_offer_can_be_bought_and_gives_once_what_it_says()
    {
        await using var yard = await PlayedYard.Start();
        foreach (var feature in Enum.GetValues<FeatureId>()) yard.Resolve<IFeatureUnlockCollectionModel>()[feature].Unlock();
        yard.Game.Run(TimeSpan.FromSeconds(1));
        var packages = yard.Resolve<IRemoteShopPackageCollectionModel>().Packages.ToArray();
        Assert.Equal(29, packages.Length);
        // The seven ids that cannot be bought at the start. Both lists are sorted, so the order of
        // the packages does not matter, but a new package has to be counted above and, if it is
        // not on sale at once, named here.
        string[] laterOrElsewhere = ["event-cash", "event-tickets", "three-courses", "course-1", "course-2", "course-3", "for-the-road"];
        Assert.Equal(
            laterOrElsewhere.Order(),
            packages.Where(package => !package.Availability.IsPurchasable.Value).Select(package => package.PackageId).Order());

        foreach (var package in packages)
        {
            // Refilled for each package, so that dear ones do not starve those after them and the
            // price can be checked exactly: a cost of 300 must leave 4700. It comes before Gains,
            // which would otherwise count the refill as a gain.
            yard.Game.Do(() => Marbles(yard).SetAmount(5000));
            using var gains = new Gains(yard, package);
            var answer = Buy(yard, package);
            // The game runs on before the answer is awaited, so a purchase that takes game time
            // can finish.
            yard.Game.Run(WholeFilm);
            Assert.True(await answer, package.PackageId);
            // One percent of leeway, so an item of 240 may come out between 237.6 and 242.4.
            Assert.All(package.Content.PackageItems, item => Assert.Equal(item.Amount, gains.Of(item), tolerance: item.Amount * 0.01));
            if (package.Purchasing.PurchaseType == ShopPurchaseType.InGameCurrency)
                Assert.Equal(5000 - package.Purchasing.CurrencyCost, Marbles(yard).Amount.Value);
        }
    }

    [Fact]
    public async Task The_next_great_offer_comes_as_soon_as_the_one_before_it_is_bought()
    {
        await using var yard = await PlayedYard.Start();
        foreach (var feature in Enum.GetValues<FeatureId>()) yard.Resolve<IFeatureUnlockCollectionModel>()[feature].Unlock();
        yard.Game.Run(TimeSpan.FromSeconds(1));
        yard.Game.Tap("OpenShop"); // the days of the first begin
        yard.Game.Run(TimeSpan.FromSeconds(1));
        var startTimes = yard.Resolve<IServerTimedDurationCollectionPersistence>();
        var packages = yard.Resolve<IRemoteShopPackageCollectionModel>().Packages.ToDictionary(package => package.PackageId);
        foreach (var offer in new[] { "starter-pack", "for-the-road" })
        {
            // Exactly one offer of the chain is on sale in each round, and the time of the last
            // must not have begun before its turn.
            Assert.Equal([offer], OnSale());
            Assert.False(startTimes.HasDurationPersistence("three-courses"));
            yard.Game.Do(() => Marbles(yard).SetAmount(5000));
            Assert.True(await Buy(yard, packages[offer]));
            yard.Game.Run(TimeSpan.FromSeconds(1));
        }
        Assert.Equal(["three-courses"], OnSale());

        // Asks the models afresh at each call. The dictionary is filled once, so the same package
        // models have to change their availability.
        IEnumerable<string> OnSale() =>
            new[] { "starter-pack", "for-the-road", "three-courses" }.Where(id => packages[id].Availability.IsPurchasable.Value);
    }

    static ICurrencyModel Marbles(PlayedYard yard) => yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium];

    /// <summary>
    /// Skips the check for being purchasable, which lets the first test buy packages that are not
    /// on sale yet. The task is set inside Do and returned right after it, so Do must have run the
    /// action by then.
    /// </summary>
    static Task<bool> Buy(PlayedYard yard, IShopPackageModel package)
    {
        Task<bool> answer = null!;
        yard.Game.Do(() => answer = package.Purchase(skipPurchasableValidation: true).ToTask());
        return answer;
    }

    /// <summary>What comes of each item. Minutes of income turn into cash before anybody can count them.</summary>
    sealed class Gains : IDisposable
    {
        readonly PlayedYard yard;
        readonly DisposalScope scope = new();
        readonly Dictionary<IShopPackageItem, double> gains = [];
        double cash;

        public Gains(PlayedYard yard, IShopPackageModel package)
        {
            this.yard = yard;
            foreach (var item in package.Content.PackageItems)
                yard.Resolve<IGameItemCollectionModel>()[item.GameItemType, item.Subtype].Amount.RegisterIncreaseDelta()
                    .Subscribe(gain => gains[item] = gains.GetValueOrDefault(item) + gain).AddTo(scope);
            // Ordinary earnings have to stay out, so an increase counts if it is more than a
            // minute's income. At an income of 10 a second, a gain of 600 is ignored and one of
            // 144000 is added.
            yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount.RegisterIncreaseDelta()
                .Where(gain => gain > yard.Income * 60).Subscribe(gain => cash += gain).AddTo(scope);
        }

        /// <summary>
        /// Turns cash back into minutes with the income at the time of asking: 144000 / 10 / 60 =
        /// 240. An item of which nothing came gives 0.
        /// </summary>
        public double Of(IShopPackageItem item) => item.GameItemType == GameItemType.InstantCash ? cash / yard.Income / 60 : gains.GetValueOrDefault(item);
        public void Dispose() => scope.Dispose();
    }
}
