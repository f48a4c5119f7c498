/*
 * Drives a running game for tests of the city cleanup. Start moves the player to Stage_1, unlocks
 * two features, hands out four truck cards and sets the truck levels; Enter, GoToBattle and Fight
 * then follow in that order, as one leads to the screen where the next begins. Changes to models
 * go through Game.Do, while Game.Run and Game.RunUntil let game time pass until the effects are
 * there. The properties resolve their service at each read and keep nothing between reads.
 * Disposing the city disposes the game it was given.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.City.Tests;

/// <summary>A player in the second junkyard who has four classics and may go to the city.</summary>
sealed class PlayedCity(PlayedGame game) : IAsyncDisposable
{
    public PlayedGame Game => game;
    public ICityCleanupPersistence State => Resolve<ICityCleanupPersistence>();
    public double Fuel => Resolve<IStageCurrencyProvider>()[CurrencyType.CityCleanupCurrency].Amount.Value;
    public double Cash => Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount.Value;
    public LevelId Level => Resolve<ILevelManagementService>().CurrentLoadedLevelId.Value;

    /// <param name="level">Of the four classics.</param>
    public static PlayedCity Start(int level = 1, string? profile = null)
    {
        var city = new PlayedCity(PlayedGame.Start(profile));
        city.GoToYard(StageId.Stage_1);
        foreach (var feature in (ReadOnlySpan<FeatureId>)[FeatureId.TruckCollection, FeatureId.CityCleanup])
            city.Game.Do(city.Resolve<IFeatureUnlockCollectionModel>()[feature].Unlock);
        foreach (var id in (ReadOnlySpan<int>)[0, 1, 2, 3])
            city.Game.Do(() => city.Resolve<IGameItemCollectionModel>()[GameItemType.TruckCard, id].AddAmount(1));
        city.Strengthen(level);
        city.Game.Run(TimeSpan.FromSeconds(2));
        return city;
    }

    public T Resolve<T>() where T : notnull => game.Resolve<T>();

    public void Strengthen(int level) => Game.Do(() =>
    {
        // A truck at level 0 is passed over, so this changes the level of trucks that have one but
        // lifts none from 0.
        foreach (var truck in Resolve<ISuperTruckCollectionPersistence>().All)
            if (truck.Level.Value > 0) truck.Level.Value = level;
    });

    public void Give(CurrencyType type, double amount) => Game.Do(() => Resolve<IStageCurrencyProvider>()[type].SetAmount(amount));

    public void GoToYard(StageId stage)
    {
        // Assigned inside the Do callback and read by the condition of RunUntil, so the callback
        // has to run before that condition is first checked.
        Task<bool> arrival = null!;
        var way = (StageSwitchModel)Resolve<Context>().Create(typeof(StageSwitchModel));
        Game.Do(() => arrival = way.SwitchToStage(stage, persistAsLastStage: true));
        Game.RunUntil(() => arrival.IsCompleted);
        Game.Run(TimeSpan.FromSeconds(3));
    }

    /// <summary>From the yard to the patrol.</summary>
    public void Enter()
    {
        Game.Tap("OpenCityCleanup");
        ArriveAt(LevelId.CityCleanupPatrol);
    }

    /// <summary>
    /// Needs the patrol on screen, as Enter leaves it; the second between the taps gives the boss
    /// info time to offer its Load button.
    /// </summary>
    public void GoToBattle()
    {
        Game.Tap("Patrol/Battle");
        Game.Run(TimeSpan.FromSeconds(1));
        Game.Tap("CityCleanupPatrolBossInfo/Load");
        ArriveAt(LevelId.CityCleanupBattle);
    }

    /// <summary>How it ends.</summary>
    public CityCleanupBattleModel.State Fight()
    {
        var battle = Resolve<CityCleanupBattleModel>();
        // Gives the battle at most 300 seconds of game time; one that is still going then comes
        // back as InProgress instead of throwing.
        for (var seconds = 0; battle.BattleState.Value == CityCleanupBattleModel.State.InProgress && seconds < 300; seconds++)
            Game.Run(TimeSpan.FromSeconds(1));
        return battle.BattleState.Value;
    }

    /// <summary>Taps until nothing more comes out of them.</summary>
    public void OpenBoxes()
    {
        var feedback = Resolve<IRewardFeedbackModel>();
        // Time for the feedback to begin: if IsProcessing were still false at the first check, the
        // loop would end without a tap.
        Game.Run(TimeSpan.FromSeconds(1));
        for (var taps = 0; feedback.IsProcessing; taps++)
        {
            // Rounds without anything to tap count too, so 61 rounds of half a second may pass
            // before this throws, with the names still tappable in the message.
            if (taps > 60) throw new TimeoutException("The box does not end: " + string.Join(", ", Game.Tappable));
            if (Game.Tappable.Count > 0) Game.Tap(Game.Tappable[0]);
            Game.Run(TimeSpan.FromSeconds(0.5));
        }
    }

    public void ArriveAt(LevelId level)
    {
        // The level id alone does not count as arrival: loading must be over and the loading
        // screen gone as well, or the next tap could come too early.
        Game.RunUntil(() => Level == level && !Resolve<ILevelManagementService>().IsLevelLoading && !Resolve<ILoadingScreenModel>().IsOffloading);
        Game.Run(TimeSpan.FromSeconds(3));
    }

    public ValueTask DisposeAsync() => game.DisposeAsync();
}
