/*
 * Runs the strategy for event milestones against a real game's cash counter, while the test class
 * itself stands in for the event's progress and its balance. Each Earn sets the total, builds a
 * new strategy and lists the milestones it passes. The savegame held here carries the place from
 * one Earn to the next.
 */
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;
using Dazidiro.Testing;

namespace Dazidiro.Progression.Tests;

public sealed class EventMilestoneTests : IEventProgress, IStageBalanceService
{
    public StageId StageId => StageId.Event_WildWest;
    /// <summary>
    /// Shared by both calls of Earn in a test; xUnit creates a new instance for each row, so the
    /// rows start fresh.
    /// </summary>
    public IReactiveProperty<MilestoneSavegame> CurrentMilestoneSavegame { get; } =
        new ReactiveProperty<MilestoneSavegame>(new() { Id = MilestoneSavegame.UninitializedId });

    [Theory]
    [InlineData(false, new[] { 2, -1 })]
    [InlineData(true, new[] { 2, 3, 4, 5 })]
    public async Task What_was_earned_in_all_passes_one_milestone_after_the_other(bool repeatLast, int[] later)
    {
        await using var game = PlayedGame.Start();
        var earned = game.Resolve<ICurrencyTrackingCollectionPersistence>().GetOrAdd(StageId, CurrencyType.Cash).Amount;
        // 300 is past 100 and 250, so milestone 2 is the current one, from 250 to 500.
        Assert.Equal([0, 1, 2], Earn(300));
        Assert.Equal((2, 250, 500), (CurrentMilestoneSavegame.Value.Id, CurrentMilestoneSavegame.Value.StartValue, CurrentMilestoneSavegame.Value.EndValue));
        // Goes on from the saved 2. Without repeating, 500 was the last and -1 follows; with it,
        // steps of 250 go on, and 1000 passes 750 and 1000 to reach milestone 5.
        Assert.Equal(later, Earn(1000));

        IEnumerable<int> Earn(double cash)
        {
            earned.Value = cash;
            var passed = new List<int>();
            using var restored = new Disposer(game.Resolve<ILogger>(), DisposerType.Game);
            game.Do(() => game.Resolve<CustomFactory>().Create<EventCurrencyMilestoneTrackingStrategy>(
                    new EventCurrencyMilestoneTrackingStrategy.Setting(CurrencyType.Cash, repeatLast), this, this, restored)
                .CurrentMilestone.Subscribe(milestone => passed.Add(milestone.Id)).AddTo(restored));
            game.Run(TimeSpan.FromSeconds(0.1));
            return passed.Distinct();
        }
    }

    /// <summary>
    /// The requirements are totals, not steps: the third milestone asks for 500 in all.
    /// </summary>
    Task<StageBalanceData?> IStageBalanceService.GetStageBalance(StageId stageId) => Task.FromResult<StageBalanceData?>(new(stageId, new(),
        [new EventMilestonesSheet { Rows =
            [.. new[] { 100, 250, 500 }.Select(requirement =>
            new EventMilestonesSheet.Row { DazidiroId = (int)stageId, MilestoneRequirement = requirement })] }]));

    Task IStageBalanceService.ApplyStageBalance(StageId stageId) => Task.CompletedTask;
}
