/*
 * Tests the classes that turn balance rows into answers for the game: trucks and worker places by
 * level, missions, and milestones. The first two tests use one handmade row, so that the brackets
 * can be worked out by hand. The last one reads the shipped files and switches the stage, which
 * the class itself supplies as ICurrentStage.
 */
using Dazidiro.Tests;

namespace Dazidiro.Balance.Tests;

public sealed class DataProviderTests : ICurrentStage
{
    readonly TestLogger logger = new();
    /// <summary>
    /// Changing this value is how a test moves to another junkyard; providers that were already
    /// built must follow it.
    /// </summary>
    readonly ReactiveProperty<StageId> stage = new(StageId.Stage_1);

    IReadOnlyReactiveProperty<StageId> ICurrentStage.CurrentId => stage;

    [Theory]
    [InlineData(0, 2, 0, 5, 2)]
    [InlineData(3, 2, 0, 5, 2)]
    [InlineData(5, 4, 5, 10, 1)]
    [InlineData(12, 5, 10, -1, 1)]
    public void A_garage_tells_its_trucks_and_the_next_ones(int level, int trucks, int start, int next, int trucksOnNext)
    {
        // Each entry is the level at which one more truck opens, and -1 is an end mark that is not
        // counted. At level 5 the entries 0, 0, 5, 5 are reached, which makes 4 trucks in the
        // bracket from 5 to 10, and the single 10 gives 1 truck next.
        var provider = new TruckStationUnlocksProvider(new() { Rows = [new() { DazidiroId = 1, StationType = "Heavy", TruckUnlock = [0, 0, 5, 5, 10, -1] }] },
            logger);
        Assert.Equal(trucks, provider.GetUnlockedTrucksCount(1, 0, level));
        Assert.Equal((start, next), provider.GetCurrentUnlockBracket(1, 0, level));
        Assert.Equal(trucksOnNext, provider.GetNumberOfTrucksOnNextUnlock(1, 0, level));
    }

    [Fact]
    public void Places_for_workers_open_with_the_station_and_its_manager()
    {
        // Place by place, both lists must be met. At station level 9 the entries 1 and 5 are
        // reached, so 2 places are open; a manager of level 1 meets only the 0, so 1 is fully
        // available. The -1 closes the fourth place, which leaves a maximum of 3.
        var row = new WorkerUnlocksSheet.Row { StationType = "PickUp", StationRequirement = [1, 5, 10, -1], ManagerRequirement = [0, 2, 4, 6] };
        var provider = new WorkerStationUnlocksProvider(new() { Rows = [row] }, logger);
        Assert.Equal(3, provider.GetMaxWorkersCount(0, StationType.PickUp, 0));
        Assert.Equal(2, provider.GetUnlockedStationSlotsCount(0, StationType.PickUp, 0, 9));
        Assert.Equal(1, provider.GetFullyAvailableSlotsCount(0, StationType.PickUp, 0, 9, managerLevel: 1));
        Assert.Equal((0, 1), provider.GetCurrentUnlockBracket(0, StationType.PickUp, 0, 0));
        Assert.Equal((5, 10), provider.GetCurrentUnlockBracket(0, StationType.PickUp, 0, 9));
        // Checked before the unknown station is asked for, so the single error below can only come
        // from that lookup.
        Assert.Empty(logger.Errors);

        Assert.Equal(3, provider.GetMaxWorkersCount(2, StationType.Recycle, 7)); // unknown: the first row, and a line in the log
        Assert.Equal("No worker unlock data found for (junkyard 2, station Recycle 7)", Assert.Single(logger.Errors));
    }

    [Fact]
    public void Missions_and_milestones_follow_the_stage()
    {
        var files = new BalanceFiles();
        var (items, disposer) = (new GameItemImporter(files.ReadItems()), new Disposer(logger, DisposerType.Game));
        var balance = new GameBalanceProvider(files.ReadGameBalance(), logger);
        var missions = new MissionDataProvider(balance, this, items, disposer);
        var milestones = new MainProgressionMilestoneDataProvider(this, balance, items, logger, disposer);

        Assert.Equal(48, missions.GetMissionIds().Length);
        Assert.Equal(MissionType.Burn, missions.GetMissionTypeById(5));
        Assert.Equal(GameItemType.PremiumCurrency, missions.GetRewardItem(missions.GetMissionData(5)!).GameItemType);
        // Stage_1 has 48 missions and 8 milestones, so one falls due after every 6 missions.
        Assert.Equal([6, 12, 18, 24, 30, 36, 42, 48], milestones.MilestoneData.Value.Select(milestone => milestone.Requirement));
        Assert.True(milestones.TryGetMilestoneData(0, out var first));
        Assert.Equal((GameItemType.ManagerCard, 4), (first.RewardItems[0].GameItemType, first.RewardItems[0].SubType));

        stage.Value = StageId.Event_WildWest;
        // The mission provider was built for Stage_1 and already answers for the event, although
        // no stage balance has been applied yet.
        Assert.Equal(15, missions.GetMissionIds().Length);
        // Must come before the event provider is built, because the event milestones are in an
        // additional sheet that only the stage balance brings.
        balance.ApplyStageBalanceData(files.ReadStageBalance(StageId.Event_WildWest)!);
        var ofEvent = new EventDazidiroMilestoneDataProvider(this, balance, items, logger, disposer);
        Assert.Equal(12, ofEvent.StageMilestonesCount);
        // The ids run from 0 to 11. A higher one such as 14 is answered with the last milestone
        // instead of failing.
        Assert.True(ofEvent.TryGetMilestoneData(14, out var last)); // the last one goes on
        Assert.Equal(11, last.MilestoneId);
    }
}
