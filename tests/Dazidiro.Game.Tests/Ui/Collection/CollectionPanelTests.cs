/*
 * Plays the collection panels as a player would: a running game is tapped by node names, run for a
 * while so that panels can open and close, and then asked for its texts or models. Give brings
 * cards in as silent rewards, and Driver reads back which classic garage 0 has and whether its
 * truck may drive. The steps of a test build on each other, so a tap finds its button only if the
 * step before has opened the right panel. The test of the previews needs no game, and the one of
 * the held button starts from a saved game.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public sealed class CollectionPanelTests
{
    /// <summary>
    /// These ids serve both as card ids for Give and as parts of node names such as Card.4. Tove
    /// and HayFever can share 4 because one is a manager card and the other a truck card.
    /// </summary>
    const int Baptiste = 0, Tove = 4, HayFever = 4, NumberNine = 1;

    static readonly TimeSpan Second = TimeSpan.FromSeconds(1);

    [Fact]
    public async Task A_manager_at_his_cap_asks_for_cards_and_gets_a_star_for_them()
    {
        await using var game = PlayedGame.Start();
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Managers].Unlock();
        Give(game, GameItemType.ManagerCard, Baptiste, Tove);
        game.Resolve<IStageCurrencyProvider>()[CurrencyType.ManagerCurrency].SetAmount(1000);
        game.Run(Second);

        game.Tap("OpenCardCollection");
        game.Run(Second);
        game.Tap($"Card.{Tove}");
        game.Run(Second);
        // Nine taps lead from level 1 to level 10, and the 1000 set above has to pay for them all.
        for (var level = 1; level < 10; level++) game.Tap("ManagerUpgrade/Upgrade");
        Assert.Contains("Lv 10", game.TextOf("ManagerUpgrade/Level"), StringComparison.Ordinal);

        var said = new List<string>();
        using var banner = game.Resolve<IFeedbackBannerModel>().OnShowBanner.Subscribe(said.Add);
        foreach (var button in new[] { "Upgrade", "Promote" }) game.Tap($"ManagerUpgrade/{button}");
        // Assert.All is content with an empty list, so the count below is what proves that both
        // buttons gave an answer.
        Assert.All(said, text => Assert.Contains("copies", text, StringComparison.Ordinal));
        Assert.Equal(2, said.Count);

        // Two more copies are what the promotion was short of. It leaves the level at 10 and puts
        // 20 beside it.
        Give(game, GameItemType.ManagerCard, Tove, Tove);
        game.Tap("ManagerUpgrade/Promote");
        game.Run(Second);
        Assert.Equal("Lv 10  20", game.TextOf("ManagerUpgrade/Level").Trim());

        game.Tap("ManagerUpgrade/Next");
        game.Run(Second);
        Assert.Contains("Baptiste", game.TextOf("ManagerUpgrade"), StringComparison.Ordinal);
    }

    [Fact]
    public async Task Whoever_changes_the_language_is_told_of_his_people_in_the_new_one()
    {
        await using var game = PlayedGame.Start();
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Managers].Unlock();
        Give(game, GameItemType.ManagerCard, Tove);
        var english = Read();
        game.Do(() => game.Resolve<ILanguageService>().SetLanguage(Language.German));
        Task there = null!;
        game.Do(() => there = game.Resolve<ISceneManagementService>().ReloadLevel());
        // The reload goes on over several frames, so the game is run until its task is done.
        // Otherwise Read could still meet the old level.
        game.RunUntil(() => there.IsCompleted);
        var german = Read();
        // A word must be in the English text and missing from the German one. The first half
        // matters: a word that is shown nowhere would pass the second half alone.
        Assert.All(["Managers", "Classics", "Loading", "Upgrade"], word => Assert.Equal((true, false), (english.Contains(word), german.Contains(word))));

        string Read()
        {
            game.Run(Second);
            game.Tap("OpenCardCollection");
            game.Run(Second);
            game.Tap($"Card.{Tove}");
            game.Run(Second);
            var text = game.TextOf("CardCollection") + game.TextOf("ManagerUpgrade");
            // With all panels shut, the next Read can start again from the button that opens the
            // collection.
            game.Do(game.Resolve<IPanelManagementService>().CloseAllPanels);
            return text;
        }
    }

    /// <summary>
    /// Digits are added until the two values differ: 1.0675 and 1.0695 would both be 1.07 with two,
    /// so they are shown as 1.068 and 1.070. Where nothing changes, the second text is empty.
    /// </summary>
    [Theory]
    [InlineData(0.5, 0.6, "×1.5", "×1.6")]
    [InlineData(0.0675, 0.0695, "×1.068", "×1.070")]
    [InlineData(0.5, 0.5, "×1.5", "")]
    public void Every_level_is_seen_to_help(double now, double next, string seenNow, string seenNext) =>
        Assert.Equal((seenNow, seenNext), new UpgradePreview("", "", default, bonus => bonus + 1, number => $"×{number}").Compare(now, next));

    [Fact]
    public async Task A_held_button_rests_where_a_job_for_managers_is_done()
    {
        using var profile = new TemporaryProfile();
        // The savegame must lie in the profile before the game starts, because that is when it is
        // loaded.
        File.Copy(ContentFolder.PathOf("savegames", "1.0.0", "Junkyard 2.json"), Path.Combine(profile.Path, "savegame.json"));
        await using var game = PlayedGame.Start(profile.Path);
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.MissionSlot, 0].SetAmount(1));
        var missions = game.Resolve<IMissionCollectionModel>();
        // Finishes job after job until the first in the list speaks of managers, and completes the
        // milestone whenever no job is left. The search leaves out the first letter so that
        // "Manager" and "manager" both match.
        while (missions.All.FirstOrDefault() is var other && other?.MissionDescription.Value.Contains("anager", StringComparison.Ordinal) != true)
            game.Do(() =>
            {
                if (other is null) game.Resolve<IMilestoneModel>().CompleteAndGrantRewards();
                else missions.CompleteMission(other.MissionId);
            });
        game.Do(() => game.Resolve<IStageCurrencyProvider>()[CurrencyType.ManagerCurrency].SetAmount(1e6));
        var manager = game.Resolve<IManagerCollectionModel>().Managers.Value.First(manager => manager.IsUnlocked.Value && manager.Level.Value < 6);
        game.Do(() => game.Resolve<IManagerUpgradePanelModel>().OpenFor(manager));
        game.Run(Second);

        var (before, (done, wanted)) = (manager.Level.Value, missions.All[0].Progress.Value);
        var (button, input) = (game.Resolve<UiTree>().Find("ManagerUpgrade/Upgrade")!.WindowCentre, game.Resolve<UserInput>());
        input.Press(button);
        game.Run(4 * Second);
        input.Release(button);
        game.Run(Second);
        // Neither the release nor the money ends the climb, but the job: at level 2 with 1 of 3
        // done, the button must rest at 4, although it is held for four seconds.
        Assert.Equal(before + wanted - done, manager.Level.Value);
    }

    [Fact]
    public async Task A_garage_changes_its_classic_after_a_question_and_the_new_one_waits_until_the_player_has_chosen()
    {
        await using var yard = await PlayedYard.Start();
        var game = yard.Game;
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.TruckCollection].Unlock();
        Give(game, GameItemType.TruckCard, HayFever, NumberNine);
        game.Tap("FreePlace.0");
        game.Run(Second);
        game.Tap($"Classic.{HayFever}/Assign");
        game.Run(Second);
        Assert.Equal((HayFever, false), Driver(game));

        game.Tap($"Classic.{NumberNine}/Assign");
        game.Run(Second);
        // A garage that is taken only raises a question, so HayFever stays until the popup is
        // confirmed.
        Assert.Equal((HayFever, false), Driver(game));
        game.Tap("TruckAssignmentPopup/Confirm");
        game.Run(Second);
        Assert.Equal((NumberNine, false), Driver(game));

        game.Tap("TruckAssignment/Close");
        game.Run(Second);
        // The choice counts at once, but the truck may drive only after the panel is closed.
        Assert.Equal((NumberNine, true), Driver(game));
        Assert.DoesNotContain("FreePlace.0", game.Tappable);
    }

    /// <summary>
    /// Needs a classic in garage 0. Its truck is found by EntityId, while the Id returned is the
    /// one the cards use. Single fails if there is no such truck or more than one.
    /// </summary>
    static (int Classic, bool MayDrive) Driver(PlayedGame game)
    {
        var classic = game.Resolve<GarageStationCollectionModel>().Models[0].AssignedSuperTruckModel.Value!;
        var truck = game.Resolve<ITruckArchetypeRegistry>().Entities.Single(truck => truck.Get<TruckTag>().TruckId == classic.EntityId);
        return (classic.Id, truck.Get<ActiveComponent>().IsActive);
    }

    /// <summary>
    /// Each id is one card, so naming Tove twice gives two copies of her.
    /// </summary>
    static void Give(PlayedGame game, GameItemType card, params int[] ids)
    {
        game.Do(() => game.Resolve<IGameItemProcessorFacade>().Process(new(RewardFeedbackType.Silent, [.. ids.Select(id => new RewardItem(card, id, 1))])));
        game.Run(Second);
    }
}
