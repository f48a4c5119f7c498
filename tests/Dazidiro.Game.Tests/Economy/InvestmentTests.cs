/*
 * Plays investments through a whole game: station levels yield ideas, ideas buy projects, and a
 * purchase shows in the income stat, the scenery and the number of workers. The tests write levels
 * straight into the persisted state and read the results from the models, so it is the models'
 * reaction to a new level that is tested. A restart after the purchases shows that they and the
 * ideas left over are saved.
 */
using Dazidiro.Levels;
using Dazidiro.Simulation;
using Dazidiro.Stats;
using Dazidiro.Testing;

namespace Dazidiro.Economy.Tests;

public sealed class InvestmentTests
{
    [Fact]
    public async Task Ten_levels_bring_an_idea_and_a_project_raises_income_and_changes_the_yard()
    {
        await using var game = PlayedGame.Start();
        SetLevel(game, StationType.PickUp, 9);
        // Level 9 is one short of an idea, while 25 passes 10 and 20, which makes the two ideas
        // expected below.
        SetLevel(game, StationType.DropOff, 25);
        SetLevel(game, StationType.Garage, 50); // garages have no ideas
        var ideas = game.Resolve<IStageCurrencyProvider>()[CurrencyType.InvestmentCurrency].Amount;
        Assert.Equal(2, ideas.Value);

        var projects = game.Resolve<IInvestmentCollectionModel>();
        Assert.Equal([0, 1, 2], projects.AvailableInvestments.Select(project => project.Id));
        var (gate, second) = (projects.AvailableInvestments[0], projects.AvailableInvestments[1]);
        Assert.Equal((false, true), (IsShown(game, "!Investment_0"), IsShown(game, "Before_0")));
        // Tuple elements are evaluated from left to right, so the gate is bought first, and the
        // two purchases use up both ideas.
        Assert.Equal((true, true), (gate.TryPurchase(), second.TryPurchase()));
        Assert.False(projects.AvailableInvestments[0].TryPurchase()); // no idea is left
        // Level 30 brings a third idea, so the refusal that follows can't be for want of one.
        SetLevel(game, StationType.DropOff, 30);
        Assert.False(gate.TryPurchase()); // once is enough

        Assert.Equal([2, 3, 4], projects.AvailableInvestments.Select(project => project.Id));
        // Three ideas earned less two spent leave one, and the two spent fill two thirds of the
        // tier with index 0.
        Assert.Equal((1, 2, 0, 2 / 3f), (ideas.Value, projects.SpentInvestmentCoins.Value, projects.TierIndex.Value, projects.TierProgress.Value));
        Assert.Equal(gate.IncomeBoost + second.IncomeBoost, Boost(game));

        game.Restart();
        Assert.Equal((1, gate.IncomeBoost + second.IncomeBoost),
            (game.Resolve<IStageCurrencyProvider>()[CurrencyType.InvestmentCurrency].Amount.Value, Boost(game)));
        Assert.Equal((true, false), (IsShown(game, "!Investment_0"), IsShown(game, "Before_0")));
    }

    [Fact]
    public async Task Some_projects_bring_workers()
    {
        await using var game = PlayedGame.Start();
        // The saved last stage decides where a start leads, so the restart opens Stage_1.
        game.Resolve<IStageStateCollectionPersistence>().LastStageId.Value = StageId.Stage_1;
        game.Restart();
        SetLevel(game, StationType.PickUp, 60);
        var workers = game.Resolve<IDazidiroWorkersModel>().MaxWorkers;
        var before = workers.Value;

        // First throws if no available project brings workers, so the test can't pass without
        // having bought one.
        var helping = game.Resolve<IInvestmentCollectionModel>().AvailableInvestments.First(project => project.WorkersReward > 0);
        Assert.True(helping.TryPurchase());
        Assert.Equal(before + helping.WorkersReward, workers.Value);
    }

    static void SetLevel(PlayedGame game, StationType type, int level) =>
        game.Do(() => game.Resolve<ILevelStatePersistence>().GetStations(type)[0].Level.Value = level);
    /// <summary>
    /// Hidden groups have to be found too, else a group that is switched off would give null here
    /// instead of false.
    /// </summary>
    static bool IsShown(PlayedGame game, string group) => game.Resolve<LevelWorld>().Root.Find($"{LevelBuilder.Scenery}/{group}", inactive: true)!.Active;
    static double Boost(PlayedGame game) =>
        game.Resolve<IStatRegistry>().GetValue(new(StatOwner.Investments, 0, StatNames.Investments.Value, StatCategories.Investments.Current));
}
