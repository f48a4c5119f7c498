/*
 * Decides when each tutorial may begin. A class here hands its conditions to the base step in
 * AwaitStartInternal, which is called anew whenever evaluation becomes possible: no tutorial runs,
 * the mode can be entered and nothing is held back. BeginWhen lets the conditions settle for some
 * frames, BeginAtOnceWhen takes the first moment. Only then is IsDone asked, and it skips the
 * tutorial only if HasLetGo is set. Tutorials are put in order by waiting for IsCompleted of
 * another, which is true for a skipped one too.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Tutorial;

// When each tutorial begins. None of them is ever given up: whoever is not ready for it meets it later.

public sealed class InitStartGameTutorialStep(StartServices services, IDisposer stepDisposer) : StartTutorialModeStep(services, stepDisposer)
{
    /// <summary>
    /// It has no condition of its own, so it begins as soon as the base allows evaluation.
    /// </summary>
    protected override void AwaitStartInternal() => BeginAtOnceWhen(Observable.Return(true));
}

/// <summary>The first truck is worn out.</summary>
public sealed class MaintenanceTutorialStep(
    StartServices services, IDisposer stepDisposer, ITogglableFeatureCollectionModel features, ITruckCollectionModel trucks,
    IAllStationsCollectionModel stations, ITutorialCollectionPersistence tutorials) : StartTutorialModeStep(services, stepDisposer)
{
    protected override bool IsDone => stations[StationType.Maintenance, 0].UnlockModel.IsUnlocked.Value;

    /// <summary>
    /// It begins only while TruckDurabilityReset is off. The truck condition is rebuilt whenever
    /// the number of trucks changes, and once for the current number, so a truck that is added
    /// later is watched as well. One truck with a durability of 0 or less is enough.
    /// </summary>
    protected override void AwaitStartInternal() => BeginWhen(
        tutorials[TutorialId.StartGame].IsCompleted, features.GetTogglableFeature(TogglableFeatureId.TruckDurabilityReset).Enabled.Negate(),
        trucks.All.ObserveCountChanged(notifyCurrentCount: true)
            .Select(_ => trucks.All.Values.Select(truck => truck.RemainingDurability.Select(left => left <= 0))).Unwrap(all => all.CombineUsingOr()),
        TutorialIsNotBlockedByOtherPanel);
}

/// <summary>Tove has come.</summary>
public sealed class ManagersStartTutorialStep(
    StartServices services, IDisposer stepDisposer, IManagerCollectionModel managers, ITutorialCollectionPersistence tutorials)
    : StartTutorialModeStep(services, stepDisposer)
{
    /// <summary>
    /// The levelling step below uses it too, so that both tutorials are about the same manager.
    /// </summary>
    public const int TutorialManagerId = 4;

    protected override void AwaitStartInternal()
    {
        // If the lookup gives null, nothing is subscribed and the tutorial cannot begin by itself;
        // the next call of this method looks again.
        if (managers[TutorialManagerId] is { } tove)
            BeginWhen(tutorials[TutorialId.StartGame].IsCompleted, tove.IsUnlocked, TutorialIsNotBlockedByOtherPanel);
    }
}

/// <summary>She is here, and so are sandwiches enough.</summary>
public sealed class ManagerLevelingStartTutorialStep(
    StartServices services, IDisposer stepDisposer, IManagerCollectionModel managers, ITutorialCollectionPersistence tutorials)
    : StartTutorialModeStep(services, stepDisposer)
{
    /// <summary>
    /// False for a missing manager as well as at level 1; level 2 is the first that counts as done.
    /// </summary>
    protected override bool IsDone => managers[ManagersStartTutorialStep.TutorialManagerId] is { Level.Value: > 1 };

    protected override void AwaitStartInternal()
    {
        if (managers[ManagersStartTutorialStep.TutorialManagerId] is { } tove)
            BeginAtOnceWhen(tutorials[TutorialId.Managers].IsCompleted, tove.IsUnlocked, tove.UpgradeModel.CanUpgrade,
                TutorialIsNotBlockedByOtherPanel);
    }
}

/// <summary>There is an idea that can be built.</summary>
public sealed class InvestmentsStartTutorialStep(
    StartServices services, IDisposer stepDisposer, ITutorialCollectionPersistence tutorials, IFeatureUnlockCollectionModel features,
    IInvestmentCollectionModel investments) : StartTutorialModeStep(services, stepDisposer)
{
    protected override bool IsDone => investments.SpentInvestmentCoins.Value > 0;

    /// <summary>
    /// One investment that can be purchased is enough. The investments are listed when this is
    /// called, and from then on the CanPurchase of each is watched.
    /// </summary>
    protected override void AwaitStartInternal() => BeginWhen(
        tutorials[TutorialId.StartGame].IsCompleted, TutorialIsNotBlockedByOtherPanel, features[FeatureId.Investment].IsUnlocked,
        investments.AvailableInvestments.Select(investment => investment.CanPurchase).CombineUsingOr());
}

/// <summary>The first classic wants to drive.</summary>
public sealed class SuperTruckStartTutorialStep(
    StartServices services, IDisposer stepDisposer, IAllStationsCollectionModel stations, ISuperTruckCollectionModel superTrucks)
    : StartTutorialModeStep(services, stepDisposer)
{
    /// <summary>
    /// Any assigned classic counts, whichever it is.
    /// </summary>
    protected override bool IsDone => superTrucks.Trucks.Value.Any(truck => truck.IsAssigned.Value);

    /// <summary>
    /// The classics that are in the list at the time of this call are watched, and one unlocked is
    /// enough; the next call reads the list anew. The garage must be unlocked as well.
    /// </summary>
    protected override void AwaitStartInternal() => BeginWhen(
        TutorialIsNotBlockedByOtherPanel, superTrucks.Trucks.Value.Select(truck => truck.IsUnlocked).CombineUsingOr(),
        stations[StationType.Garage, 0].UnlockModel.IsUnlocked);
}

/// <summary>There are bolts enough for everybody's first classic.</summary>
public sealed class SuperTruckLevellingStartTutorialStep(
    StartServices services, IDisposer stepDisposer, ITutorialCollectionPersistence tutorials, ISuperTruckCollectionModel superTrucks)
    : StartTutorialModeStep(services, stepDisposer)
{
    const int TutorialTruckId = 4;

    protected override bool IsDone => superTrucks[TutorialTruckId] is { Level.Value: > 1 };

    protected override void AwaitStartInternal()
    {
        // Only this one classic counts: upgrades that could be bought for others do not begin the
        // tutorial.
        if (superTrucks[TutorialTruckId] is { } hayFever)
            BeginWhen(tutorials[TutorialId.SuperTrucks].IsCompleted, TutorialIsNotBlockedByOtherPanel, hayFever.IsUnlocked, hayFever.UpgradeModel.CanUpgrade);
    }
}

/// <summary>It never begins by itself.</summary>
public sealed class ShopStartTutorialStep(StartServices services, IDisposer stepDisposer) : StartTutorialModeStep(services, stepDisposer)
{
    /// <summary>
    /// Left empty, so evaluation subscribes to nothing. Only a call of BeginNow starts this
    /// tutorial, and that does nothing while the tutorial mode is active.
    /// </summary>
    protected override void AwaitStartInternal() { }
}

/// <summary>The way to the city is there and open.</summary>
public sealed class CityCleanupPartOneStartTutorialStep(
    StartServices services, IDisposer stepDisposer, ITutorialCollectionPersistence tutorials, IFeatureUnlockCollectionModel features,
    ITogglableFeatureCollectionModel switches, ICurrentStage currentStage) : StartTutorialModeStep(services, stepDisposer)
{
    /// <summary>
    /// The stage is looked at once per call, while the conditions below are watched, so the last of
    /// them to come true sets the moment.
    /// </summary>
    protected override void AwaitStartInternal()
    {
        if (currentStage.CurrentId.Value.IsEventDazidiro()) return; // from there no way leads to the city
        BeginAtOnceWhen(
            TutorialIsNotBlockedByOtherPanel, switches.GetTogglableFeature(TogglableFeatureId.CityCleanup).Enabled,
            features[FeatureId.CityCleanup].IsUnlocked, features[FeatureId.TruckCollection].IsUnlocked, tutorials[TutorialId.SuperTrucks].IsCompleted);
    }
}

/// <summary>
/// Begins when the patrol level is the active one. With closeTopMostPanel set to false the base
/// leaves open panels alone, where it would otherwise close all of them before entering the mode.
/// </summary>
public sealed class CityCleanupPartTwoStartTutorialStep(
    StartServices services, IDisposer stepDisposer, ITutorialCollectionPersistence tutorials, ISceneManagementService scenes, ICityCleanupPersistence city)
    : StartTutorialModeStep(services, stepDisposer, closeTopMostPanel: false)
{
    protected override bool IsDone => city.CleanupProgress.Value > 0;

    protected override void AwaitStartInternal()
    {
        // IsCompleted is true for a skipped part one too, so this changes only one that is still
        // open. It happens as soon as evaluation is allowed, before the level is checked.
        if (!tutorials[TutorialId.CityCleanupPatrolPartOne].IsCompleted.Value)
            tutorials[TutorialId.CityCleanupPatrolPartOne].State.Value = TutorialExecutionState.Completed;
        BeginAtOnceWhen(scenes.ActiveLevel.Select(level => level == LevelId.CityCleanupPatrol));
    }
}

/// <summary>
/// The active level alone decides. Open panels do not hold it up, as the other conditions are
/// absent; the base closes them when it begins.
/// </summary>
public sealed class CityCleanupBattleStartTutorialStep(StartServices services, IDisposer stepDisposer, ISceneManagementService scenes)
    : StartTutorialModeStep(services, stepDisposer)
{
    protected override void AwaitStartInternal() => BeginAtOnceWhen(scenes.ActiveLevel.Select(level => level == LevelId.CityCleanupBattle));
}

/// <summary>
/// The stage is watched and not just read, so a change to an event stage during the wait begins it
/// too. IsDone keeps its default of false, so this tutorial is not skipped for a player who was let
/// go.
/// </summary>
public sealed class EventDazidiroStartTutorialStep(StartServices services, IDisposer stepDisposer, ICurrentStage currentStage)
    : StartTutorialModeStep(services, stepDisposer)
{
    protected override void AwaitStartInternal() => BeginAtOnceWhen(currentStage.CurrentId.Select(stage => stage.IsEventDazidiro()));
}
