/*
 * Plays the trips to Ten Corners during an automatic run. The caller asks IsDue before each minute
 * and, when it is true, calls Visit, which travels there, cleans, fights while it can win, travels
 * back and returns the minutes to add to the count. Actions go through the game loop, and
 * PlayUntil lets the game run until their effect shows. Only the minute of the last visit is kept
 * between trips.
 */
using Dazidiro.Ads;
using Dazidiro.App;
using Dazidiro.City;
using Dazidiro.Economy;
using Dazidiro.Engine.Hosting;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>
/// Leaves his junkyard for Ten Corners as often as free fuel comes: cleans until the cans are empty, feeds his crew, and fights
/// when it is strong enough. Nothing there goes faster for him than for anybody else.
/// </summary>
sealed class SensibleCleaner(GameHost host)
{
    const int MinutesBetween = 180;

    int? lastVisit;

    /// <summary>
    /// Before the first visit lastVisit is null, and a comparison with null is false; the negation
    /// makes that due, where "&gt;=" would not. After a visit at minute 200 the next is due from
    /// 380 on.
    /// </summary>
    public bool IsDue(int minute) => !(minute < lastVisit + MinutesBetween) && Resolve<ICurrentStage>().CurrentId.Value > StageId.Stage_0
        && Resolve<IFeatureUnlockCollectionModel>() is var features && features[FeatureId.CityCleanup].IsUnlocked.Value
        && features[FeatureId.TruckCollection].IsUnlocked.Value;

    /// <returns>The minutes that he was away.</returns>
    public int Visit(int minute, TextWriter output)
    {
        // Set on the way out, so the 180 minutes include the stay, and a stay that rounds to 0
        // minutes isn't followed by another at once.
        lastVisit = minute;
        var clock = Resolve<GameClock>();
        clock.TimeScale = 1;
        var start = clock.Time;
        host.Loop.Do(() => Resolve<ICityCleanupStageSwitchModel>().SwitchToCityCleanup().Forget());
        ArriveAt(LevelId.CityCleanupPatrol);
        // Cleans once even if no fight is possible. The loop after it ends when the boss is too
        // strong, or when a fight doesn't lead to a further corner.
        Clean();
        while (Resolve<ICityCleanupStageModel>().CanDefeatBossBattle.Value && Fight()) Clean();
        var (city, power) = (Resolve<ICityCleanupPersistence>(), Resolve<ICityCleanupTruckCollectionModel>().AssignedTruckPowerSum.Value);
        output.WriteLine(
            $"Ten Corners: {city.CurrentStageId.Value} corners clean, {city.CurrentTreasureId.Value} treasures, a crew of {Numbers.Minified(power)}.\n");
        host.Loop.Do(() => Resolve<ICityCleanupStageSwitchModel>().SwitchToDazidiro().Forget());
        PlayUntil(() => Resolve<ILevelManagementService>().CurrentLoadedLevelId.Value != LevelId.CityCleanupPatrol && HasArrived);
        return (int)Math.Round((clock.Time - start) / 60);
    }

    bool HasArrived => !Resolve<ILevelManagementService>().IsLevelLoading && !Resolve<ILoadingScreenModel>().IsOffloading;

    /// <summary>
    /// Asks the innermost scene each time, because a trip changes the scene; what was resolved in
    /// the patrol shouldn't be carried into the battle.
    /// </summary>
    T Resolve<T>() where T : notnull => host.Project.Resolve<SceneManager>().Innermost.Resolve<T>();

    void Clean()
    {
        host.Loop.Do(() =>
        {
            Resolve<ICityCleanupPatrolFuelButtonModel>().CollectFreeFuel();
            Resolve<IIdleCurrencyCollectionModel>()[CurrencyType.SuperTruckCurrency].Claim();
            Resolve<ICityCleanupTruckCollectionModel>().AutoAssignTrucks();
        });
        Play(seconds: 6); // the crew drives up
        var (stage, animation) = (Resolve<ICityCleanupStageModel>(), Resolve<ICityCleanupPatrolAnimationModel>());
        while (stage.CanStartCleanup.Value)
        {
            host.Loop.Do(stage.StartCleanup);
            PlayUntil(() => !animation.BlockInput.Value);
            host.Loop.Do(FeedCrew);
            Play(seconds: 1);
        }
    }

    void FeedCrew()
    {
        var crew = Resolve<ICityCleanupTruckCollectionModel>().AssignedTruckIds;
        foreach (var truck in Resolve<ISuperTruckCollectionModel>().Trucks.Value.Where(truck => crew.Contains(truck.Id)))
        {
            // One promotion and one upgrade at most for each truck; Clean calls this after each
            // round, so the crew grows bit by bit.
            truck.UpgradeModel.TryPromote();
            truck.UpgradeModel.TryUpgrade();
        }
    }

    /// <returns>True if another heap waits.</returns>
    bool Fight()
    {
        // Remembered before the battle, because the result is whether the corner has moved on
        // since: a win that opens no further corner also returns false and ends the fights.
        var corner = Resolve<ICityCleanupPersistence>().CurrentStageId.Value;
        host.Loop.Do(Resolve<ICityCleanupStageModel>().GotoBattle);
        ArriveAt(LevelId.CityCleanupBattle);
        Resolve<IInterstitialAdServiceCheat>().Cheat_DisableInterstitialAd = true;
        // Can be resolved only now that the battle has loaded.
        var battle = Resolve<CityCleanupBattleModel>();
        PlayUntil(() => battle.BattleState.Value != CityCleanupBattleModel.State.InProgress);
        if (battle.BattleState.Value == CityCleanupBattleModel.State.Won)
        {
            host.Loop.Do(Resolve<ICityCleanupVictoryModel>().CollectFreeRewards);
            var shown = Resolve<IRewardFeedbackModel>();
            // The rewards must have been shown before he goes back to the patrol.
            PlayUntil(() => !shown.IsProcessing);
            host.Loop.Do(Resolve<ICityCleanupVictoryModel>().ReturnToPatrol);
        }
        else host.Loop.Do(Resolve<ICityCleanupDefeatModel>().ReturnToPatrol);
        ArriveAt(LevelId.CityCleanupPatrol);
        return Resolve<ICityCleanupPersistence>().CurrentStageId.Value > corner;
    }

    void ArriveAt(LevelId level) => PlayUntil(() => Resolve<ILevelManagementService>().CurrentLoadedLevelId.Value == level && HasArrived);

    void Play(int seconds)
    {
        for (; seconds > 0; seconds--)
        {
            // Done before each second, since a panel may open at any time during the wait.
            host.Loop.Do(Resolve<IPanelManagementService>().CloseAllPanels); // he has seen it
            host.Loop.Run(TimeSpan.FromSeconds(1));
        }
    }

    void PlayUntil(Func<bool> condition)
    {
        // The condition is tested before any time passes, so a wait that is already over costs
        // nothing. Otherwise 601 seconds are played before the exception, which ends the whole run
        // rather than letting it hang; the limit is for one wait, not for the visit.
        for (var seconds = 0; !condition(); seconds++)
        {
            if (seconds > 600) throw new TimeoutException("The player got lost in Ten Corners");
            Play(seconds: 1);
        }
    }
}
