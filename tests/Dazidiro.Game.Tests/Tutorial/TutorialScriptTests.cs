/*
 * Holds the shipped tutorials to their rules and then plays four of them through in a saved second
 * yard. Before each Play the test grants just what the next tutorial needs, a manager, a truck or
 * the currency for an upgrade, so the order of these calls is part of the test.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Economy;
using Dazidiro.Testing;

namespace Dazidiro.Tutorial.Tests;

public sealed class TutorialScriptTests
{
    [Fact]
    public void What_is_shipped_keeps_all_rules() => Assert.Empty(TutorialCheck.FindFaults());

    /// <summary>Each begins by itself when its time has come, and leads to its end by the hand.</summary>
    [Fact]
    public async Task In_the_second_yard_they_explain_what_is_new()
    {
        using var profile = new TemporaryProfile();
        File.Copy(ContentFolder.PathOf("savegames", "1.0.0", "Junkyard 2.json"), Path.Combine(profile.Path, "savegame.json"));
        await using var game = PlayedGame.Start(profile.Path, hasPlayer: true);
        game.Resolve<IDebugPlayerPrefs>().IsPopupBlockingShopOffersEnabled = true;
        var tutorials = game.Resolve<ITutorialCollectionPersistence>();
        // The save must have the first tutorial behind it, or that one could stand in the way of
        // those tested here.
        Assert.True(tutorials[TutorialId.StartGame].IsCompleted.Value);

        game.Cheat("Managers/Manager Id", "4");
        game.Cheat("Managers/Unlock Manager");
        Play(TutorialId.Managers);
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.ManagerCurrency].SetAmount(1000));
        Play(TutorialId.ManagerLeveling);
        game.Cheat("Super Trucks/UnlockSuperTruckFeature");
        game.Cheat("Super Trucks/SuperTruckId", "4");
        game.Cheat("Super Trucks/UnlockSuperTruck");
        Play(TutorialId.SuperTrucks);
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.SuperTruckCurrency].SetAmount(1000));
        Play(TutorialId.SuperTruckUpgrades);

        void Play(TutorialId id)
        {
            // Gives a tutorial at most 60 rounds of a second each, and stops as soon as it is
            // completed. Time runs before the hand is followed, so the tutorial can begin by
            // itself.
            for (var second = 0; second < 60 && !tutorials[id].IsCompleted.Value; second++)
            {
                game.Run(TimeSpan.FromSeconds(1));
                game.FollowTheHand();
            }
            // The id stands on both sides only so that a failure names the tutorial that got
            // stuck.
            Assert.Equal((id, TutorialExecutionState.Completed), (id, tutorials[id].State.Value));
        }
    }
}
