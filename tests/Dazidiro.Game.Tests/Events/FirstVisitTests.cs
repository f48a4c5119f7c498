/*
 * Plays what a player meets around the event stage: the announcement and the guided first visit,
 * then an offer, a manager's upgrade button and the event's own trucks. The first test builds its
 * game by hand because it needs the tutorial not yet done; the others start inside the event
 * through EventYard. They drive panels and models alike, and let game time pass before they look
 * at the result.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Progression;
using Dazidiro.Shop;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Dazidiro.Tutorial;
using Dazidiro.Tutorial.Tests;
using Dazidiro.Ui;

namespace Dazidiro.Events.Tests;

public sealed class FirstVisitTests
{
    [Fact]
    public async Task A_player_is_told_of_the_event_fetches_its_town_and_is_greeted_there()
    {
        await using var game = PlayedGame.Start(hasPlayer: true);
        game.Do(game.Resolve<TutorialCheatContainer>().SkipAll);
        game.Run(TimeSpan.FromSeconds(3)); // the comic ends, and the first tutorial would begin
        game.Do(game.Resolve<TutorialCheatContainer>().SkipAll);
        // Only the event's tutorial is left to do, so no other one can step in between. The states
        // are written before the restart, and the game comes up with them.
        foreach (var id in Enum.GetValues<TutorialId>())
            game.Resolve<ITutorialCollectionPersistence>()[id].State.Value =
                id == TutorialId.EventDazidiro ? TutorialExecutionState.None : TutorialExecutionState.Completed;
        game.Resolve<IDebugPlayerPrefs>().IsPopupBlockingShopOffersEnabled = true;
        game.Restart();
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        game.Cheat("Event Scheduling/EndInSeconds", "100000");
        game.Cheat("Event Scheduling/AddEvent");

        // Waits at most 60 seconds, one at a time. If that runs out, the assertion below fails and
        // lists what could be tapped and which tutorial was running.
        for (var seconds = 0; seconds < 60 && !game.Tappable.Contains("Enter"); seconds++) game.Run(TimeSpan.FromSeconds(1));
        Assert.True(game.Tappable.Contains("Enter"), $"{string.Join(", ", game.Tappable)}; {game.Resolve<TutorialCheatContainer>().Running}");
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("EventDazidiroAnnouncement/Enter");
        game.RunUntil(() => game.Tappable.Contains("Confirm"));
        game.Tap("RemoteContentDownloadConfirm/Confirm");
        // The stage must have changed before the dialog is looked for, since the greeting belongs
        // to the event stage.
        game.RunUntil(() => game.Resolve<ICurrentStage>().CurrentId.Value == StageId.Event_WildWest);
        game.RunUntil(() => game.Resolve<UiTree>().Find("Dialog") is not null, TimeSpan.FromSeconds(20));
        Assert.Contains("Everything is painted", game.TextOf("Dialog"), StringComparison.Ordinal);
        game.Follow(TutorialId.EventDazidiro);
    }

    [Fact]
    public async Task Hours_of_gold_are_sold_as_soon_as_the_yard_earns_any()
    {
        await using var yard = EventYard.Start();
        Assert.DoesNotContain("OpenInvestment", yard.Game.Tappable); // nothing is built on a set
        var offer = yard.Resolve<IRemoteShopPackageCollectionModel>().Packages.First(package => package.PackageId == "event-cash");
        Assert.False(offer.Availability.IsPurchasable.Value);
        // Unlocks the first station, index 0, of each of the four types. Until then the offer
        // cannot be bought; with all four the yard earns, and two seconds later it can.
        foreach (var type in (ReadOnlySpan<StationType>)[StationType.PickUp, StationType.DropOff, StationType.Recycle, StationType.Garage])
            yard.Game.Do(() => yard.Resolve<IAllStationsCollectionModel>()[type, 0].UnlockModel.TryUnlock());
        yard.Game.Run(TimeSpan.FromSeconds(2));
        Assert.True(offer.Availability.IsPurchasable.Value);
    }

    [Fact]
    public async Task The_managers_of_the_set_eat_beans()
    {
        await using var yard = EventYard.Start();
        var manager = yard.Resolve<IManagerCollectionModel>().Managers.Value.First(manager => manager.IsUnlocked.Value);
        yard.Game.Do(() => yard.Resolve<IManagerUpgradePanelModel>().OpenFor(manager));
        yard.Game.Run(TimeSpan.FromSeconds(1));
        // Found only while the panel is open, hence the second of running after OpenFor.
        var button = Assert.IsType<HoldButton>(yard.Resolve<UiTree>().Find("ManagerUpgrade/Upgrade"));
        Assert.Equal(PictureKeys.Currency(CurrencyType.ManagerCurrency, atEvent: true), button.Icon);
    }

    [Fact]
    public async Task The_classics_of_the_set_cost_nothing_at_home_where_they_will_not_stay()
    {
        await using var yard = EventYard.Start();
        Assert.True(TryUpgradeClassic());
        // A restarted game begins at home, so the second try meets the same kind of truck outside
        // the event.
        yard.Game.Restart();
        yard.Game.Run(TimeSpan.FromSeconds(2));
        Assert.False(TryUpgradeClassic());

        // Tells whether the level rose, and checks that two other things agree with it: the
        // upgrade is among the upgradeable ones exactly when the level rose, and the currency
        // drops below 10,000 exactly then. In the event all three hold; at home the level stays,
        // the upgrade is not listed and the 10,000 remain.
        bool TryUpgradeClassic()
        {
            // Looked up anew on each call, because the restart in between replaces the models.
            var classic = yard.Resolve<ISuperTruckCollectionModel>().Trucks.Value.First(truck => truck.Rarity == Rarity.Event && truck.IsUnlocked.Value);
            yard.Give(CurrencyType.SuperTruckCurrency, 10_000);
            yard.Game.Run(TimeSpan.FromSeconds(1));
            var level = classic.Level.Value;
            yard.Game.Do(classic.UpgradeModel.TryUpgrade);
            Assert.Equal(classic.Level.Value > level, yard.Resolve<IUpgradeableCollectionModel>().All.Contains(classic.UpgradeModel));
            Assert.Equal(classic.Level.Value > level, yard.Resolve<IStageCurrencyProvider>()[CurrencyType.SuperTruckCurrency].Amount.Value < 10_000);
            return classic.Level.Value > level;
        }
    }
}
