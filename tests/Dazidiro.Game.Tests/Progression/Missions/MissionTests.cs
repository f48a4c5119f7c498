/*
 * Covers missions from two sides: the list the player sees, with its slots and rewards, and the
 * single strategies that count progress. Count rewrites the data row of an existing mission and
 * lets the resolver build a strategy for it on that mission's saved progress. The tests then
 * change cash, levels or publish events and read what was counted.
 */
using Dazidiro.Economy;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Progression.Tests;

public sealed class MissionTests
{
    [Fact]
    public async Task A_claimed_mission_pays_once_and_makes_room_for_the_next()
    {
        await using var game = PlayedGame.Start();
        // A new game has one slot, so only the first mission is shown.
        Assert.Equal([0], Shown(game));
        SetSlots(game, 3);
        Assert.Equal([0, 1, 2], Shown(game));

        var crane = game.Resolve<IMissionCollectionModel>().All[0];
        var cash = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount;
        var before = cash.Value;
        crane.RewardModel.CollectReward(); // nobody has opened it yet
        Assert.Equal((before, (0, 1)), (cash.Value, crane.Progress.Value));

        // Unlocking the first pick-up station is what mission 0 asks for.
        game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0].UnlockModel.TryUnlock();
        Assert.Equal((true, (1, 1)), (crane.IsCompleted.Value, crane.Progress.Value));
        crane.RewardModel.CollectReward();
        // The reward is gone after the first call, so this one pays nothing.
        crane.RewardModel.CollectReward();
        Assert.Equal(before + crane.RewardModel.RewardItem.Amount, cash.Value);
        // The claimed mission leaves its slot, and 3 moves up into it.
        Assert.Equal([1, 2, 3], Shown(game));

        SetSlots(game, 1); // what is there stays
        Assert.Equal([1, 2, 3], Shown(game));
        // Fewer slots take no mission away while the game runs; only when the list is built again
        // is it cut to one.
        game.Restart();
        Assert.Equal([1], Shown(game));
    }

    [Fact]
    public async Task A_mission_goes_on_counting_after_a_restart()
    {
        await using var game = PlayedGame.Start();
        // Each call builds the strategy anew on the saved progress of mission 1, so the same
        // question can be asked before and after the restart.
        var levels = () => Count(game, "Upgrade", 3, "RecycleStation", mission: 1).Progress.Value.Current;
        SetLevel(game, 10);
        // This first call also fixes level 10 as the start of the count. Had that not been saved,
        // the later call would start at 12 and give 0 instead of 2.
        Assert.Equal(0, levels());
        SetLevel(game, 12);
        game.Restart();
        Assert.Equal(2, levels());
    }

    [Fact]
    public async Task Each_kind_counts_what_it_is_about()
    {
        await using var game = PlayedGame.Start();
        // Earned before the mission exists, so it must not count.
        Earn(game, 100);
        var collect = Count(game, "Collect", 90, "Cash", mission: 1);
        var spend = Count(game, "Spend", 30, "Cash", mission: 2);
        // Collecting adds only the gains, 50 and 50, and is not held at the 90 required; spending
        // sees only the 30.
        foreach (var change in new[] { 50, -30, 50 }) Earn(game, change);
        Assert.Equal(((100, 90), true), (collect.Progress.Value, collect.IsCompleted.Value));
        Assert.Equal(((30, 30), true), (spend.Progress.Value, spend.IsCompleted.Value));

        var batches = Count(game, "Recycle", 2, "Paper", mission: 3);
        var plastic = Count(game, "Recycle", 2, "Plastic", mission: 4);
        var burnt = Count(game, "Burn", 1000, "Any", mission: 5);
        var mended = Count(game, "Maintenance", 1, "Any", mission: 6);
        var events = game.Resolve<ICoreLoopEventsBuffer>();
        // The first station recycles paper, so the batch counts for that mission and leaves
        // plastic at 0.
        events.PublishRecycleStationComplete(0);
        events.PublishJunkBurnt(12.5);
        events.PublishMaintenanceCompleted();
        // Published events wait in the buffer until the game runs.
        game.Run(TimeSpan.FromSeconds(0.1));
        Assert.Equal([1, 0, 12.5, 1], new[] { batches, plastic, burnt, mended }.Select(mission => mission.Progress.Value.Current));

        SetLevel(game, 12);
        // Unlike Upgrade, this looks at the level reached, so the 12 from before the mission count
        // and complete it at once. Station 0 is called Workshop 1, with a no-break space before
        // the number.
        var workshop = Count(game, "UpgradeTo", 10, "RecycleStation", "0", mission: 7);
        Assert.Equal(((12, 10), true, "Upgrade Workshop\u00A01"), (workshop.Progress.Value, workshop.IsCompleted.Value, workshop.MissionDescription.Value));
    }

    /// <summary>
    /// With "Any" the description names the material; a particular subtype is named in its place.
    /// </summary>
    [Theory]
    [InlineData("Any", "Paper: make\u00A02")]
    [InlineData("Cardboard", "Kites: make\u00A02")]
    public async Task It_names_what_counts(string product, string description)
    {
        await using var game = PlayedGame.Start();
        Assert.Equal(description, Count(game, "Recycle", 2, "Paper", product, mission: 3).MissionDescription.Value);
    }

    /// <summary>
    /// An unknown type, a station that does not exist and a component that has no such level to
    /// reach. Each gives an error text with the mission's id and a progress that stays at 0.
    /// </summary>
    [Theory]
    [InlineData("Dance", "Any", "Any")]
    [InlineData("Unlock", "PickUpStation", "99")]
    [InlineData("UpgradeTo", "Truck", "0")]
    public async Task A_mission_that_cannot_be_counted_is_told_and_never_ends(string type, string component, string subtype)
    {
        await using var game = PlayedGame.Start();
        var mission = Count(game, type, 1, component, subtype, mission: 3);
        Assert.Equal(("#ERROR# 3", false, (0, 1)), (mission.MissionDescription.Value, mission.IsCompleted.Value, mission.Progress.Value));
    }

    /// <summary>Counts another thing in the place of a mission of the first junkyard.</summary>
    static IMissionProgressStrategy Count(PlayedGame game, string type, double amount, string component, string subtype = "Any", int mission = 0)
    {
        // The row belongs to the running game and is changed in place. Missions counted side by
        // side therefore need different ids, or they would share one row and one saved progress.
        var row = game.Resolve<Balance.IMissionDataProvider>().GetMissionData(mission)!;
        (row.MissionType, row.RequiredAmount, row.RequiredComponent, row.RequiredSubtype) = (type, amount, component, subtype);
        return game.Resolve<IMissionProgressStrategyResolver>()
            .Create(game.Resolve<IStageMissionPersistenceProvider>().Current[mission], game.Resolve<IDisposer>());
    }

    /// <summary>
    /// A negative sum spends, which is how the tests feed a Spend mission.
    /// </summary>
    static void Earn(PlayedGame game, double cash)
    {
        var amount = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash];
        amount.SetAmount(amount.Amount.Value + cash);
    }

    static IEnumerable<int> Shown(PlayedGame game) => game.Resolve<IMissionCollectionModel>().All.Select(mission => mission.MissionId);
    static void SetSlots(PlayedGame game, int slots) => game.Resolve<IGameItemCollectionModel>()[GameItemType.MissionSlot, 0].SetAmount(slots);
    /// <summary>
    /// Writes the level of the first recycling station straight into the savegame, without paying
    /// for an upgrade.
    /// </summary>
    static void SetLevel(PlayedGame game, int level) =>
        game.Do(() => game.Resolve<ILevelStatePersistence>().GetStations(StationType.Recycle)[0].Level.Value = level);
}
