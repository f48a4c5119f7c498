/*
 * Follows one manager, Tove, from the first card through levels and promotion to the bonus for a
 * station. Give sends cards through the item processor, the manager model turns them into an
 * unlock or copies, and its UpgradeModel sets prices and limits. Prices and permissions are
 * renewed as the game runs, so tests let time pass between a change and the next step.
 */
using Dazidiro.Economy;
using Dazidiro.Inventory;
using Dazidiro.Stats;
using Dazidiro.Testing;

namespace Dazidiro.Progression.Tests;

public sealed class ManagerTests
{
    const int Tove = 4; // a common one: a rank is ten levels

    [Fact]
    public async Task The_first_card_brings_a_manager_and_the_others_are_copies()
    {
        await using var game = PlayedGame.Start();
        var manager = Manager(game);
        Assert.False(WorkersCanBeSent(game));

        Give(game, 3);
        Assert.Equal((true, 1, 2), (manager.IsUnlocked.Value, manager.Level.Value, manager.Copies.Value));
        // The cards are used up on arrival: one became the manager, two became copies, and none
        // stays behind as an item.
        Assert.Equal(0, game.Resolve<IGameItemCollectionModel>()[GameItemType.ManagerCard, Tove].Amount.Value);
        Assert.True(WorkersCanBeSent(game));

        game.Restart();
        Give(game, 1);
        // The models are fetched again, since those from before the restart belong to the old
        // game. Two saved copies and the new card make 3.
        Assert.Equal((1, 3), (Manager(game).Level.Value, Manager(game).Copies.Value));
    }

    [Fact]
    public async Task Levels_cost_sandwiches_and_every_tenth_a_promotion()
    {
        await using var game = PlayedGame.Start();
        var (upgrade, sandwiches) = (Manager(game).UpgradeModel, game.Resolve<IStageCurrencyProvider>()[CurrencyType.ManagerCurrency]);
        sandwiches.SetAmount(1000);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.False(upgrade.CanUpgrade.Value); // nobody is there, so nobody has a price

        Give(game, 1);
        Assert.Equal((10, true, true), (upgrade.UpgradeCost.Value, upgrade.CanUpgrade.Value, upgrade.CanUpgrade10Times.Value));
        Assert.True(game.Resolve<INotificationBadgesHubModel>().GetChannel(NotificationBadgeType.CanUpgradeManager).Value);

        var spent = 0d;
        // Ends by itself at level 10, the cap of the first rank, although sandwiches are left. The
        // price is added before the purchase, because it changes with the level.
        for (; upgrade.CanUpgrade.Value; game.Run(TimeSpan.FromSeconds(0.1)))
        {
            spent += upgrade.UpgradeCost.Value;
            upgrade.TryUpgrade();
            upgrade.TryUpgrade(); // too soon: what the next level costs is not known yet
        }
        Assert.Equal((10, 10), (upgrade.Level.Value, upgrade.CurrentLevelCap.Value));
        // Would not add up if the second, hasty call had also been charged.
        Assert.Equal(1000 - spent, sandwiches.Amount.Value, 6);
        Assert.True(upgrade.NeedsPromotion.Value);

        // Exactly the copies needed, so none are left after the promotion, which lifts the cap
        // from 10 to 20.
        Give(game, upgrade.NeededCopiesForPromotion.Value);
        upgrade.TryPromote();
        Assert.Equal((0, 20, true), (Manager(game).Copies.Value, upgrade.CurrentLevelCap.Value, upgrade.CanUpgrade.Value));
    }

    [Fact]
    public async Task A_manager_helps_his_station_also_after_a_visit_elsewhere()
    {
        await using var game = PlayedGame.Start();
        Give(game, 1);
        game.Resolve<IOrlicketResetModel>().Reset();
        game.Run(TimeSpan.FromSeconds(1));

        var value = new StatId(StatOwner.Manager, Tove, StatNames.Shared.Value, StatCategories.Shared.Current);
        // The bonus must still reach the pick-up station after the reset, and the price of 10
        // below shows that the manager is still at level 1.
        Assert.Equal(1.08, game.Resolve<IStatRegistry>().GetReferenceValue(new(value, StatOwner.PickUpStation, 1)), 6);
        Assert.Equal(10, Manager(game).UpgradeModel.UpgradeCost.Value);
    }

    static IManagerModel Manager(PlayedGame game) => game.Resolve<IManagerCollectionModel>()[Tove]!;

    static bool WorkersCanBeSent(PlayedGame game) => game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Workers].IsUnlocked.Value;

    /// <summary>
    /// Silent, so that no feedback waits for a tap; the second lets prices and unlocks follow.
    /// </summary>
    static void Give(PlayedGame game, int cards)
    {
        game.Resolve<IGameItemProcessorFacade>().Process(new(RewardFeedbackType.Silent, new RewardItem(GameItemType.ManagerCard, Tove, cards)));
        game.Run(TimeSpan.FromSeconds(1));
    }
}
