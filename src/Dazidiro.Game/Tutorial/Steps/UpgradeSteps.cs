/*
 * Tutorial steps that have the player upgrade something, or that unlock something for him, each
 * with the data its script entry fills. The upgrade steps look up their target in Start and then
 * keep the arrow on a button until the level is reached. Those for managers and super trucks go
 * through PaidTutorialStep, which also stops when the upgrade can no longer be paid and then asks
 * for a restart. The unlocking steps wait for nothing and complete within Start.
 */
using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>Points at a button until what it sells is reached. Once that cannot be paid any more, the hand would wait there for ever.</summary>
public abstract class PaidTutorialStep(BaseTutorialStepData data, ITutorialArrowModel arrow) : AbstractTutorialStep(data), IRestartTutorialStep
{
    readonly Subject<Unit> onRestartRequired = new();

    public IObservable<Unit> OnRestartRequired => onRestartRequired;

    /// <summary>
    /// Both functions are asked again on each check, so they must read current values and not ones
    /// taken at the start.
    /// </summary>
    protected void PointAt(ArrowLocation button, Func<bool> isReached, Func<bool> canPay) => Run(async token =>
    {
        // Being unable to pay counts only while the arrow has a target. Without one the step goes
        // on waiting, even if the money is short.
        await arrow.PointUntil(button, () => isReached() || arrow.Target.Value is not null && !canPay(), token);
        // The wait has two ways out, and this tells them apart. A purchase that reaches the level
        // may use up the money, so canPay can be false then too, but no restart is wanted.
        if (!isReached()) onRestartRequired.OnNext(Unit.Default);
    });
}

public sealed class UpgradeItemTutorialStepData : BaseTutorialStepData
{
    public ArrowLocation ArrowLocation { get; set; }
    public UpgradeableType UpgradeableType { get; set; }

    /// <summary>-1 for the only one that can be opened.</summary>
    public int UpgradeableId { get; set; }

    public int TargetLevel { get; set; }
}

/// <summary>Points at the button until the level is reached.</summary>
public sealed class UpgradeItemTutorialStep(
    UpgradeItemTutorialStepData data, IUpgradeableCollectionModel upgradeables, ITutorialArrowModel arrow, ITutorialVariablesModel variables)
    : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // With -1 the id comes from the tutorial's variables, so something must have stored it
        // there before this step starts. Any other value, 0 included, is taken as the id itself.
        var id = data.UpgradeableId == -1 ? variables.GetId(TutorialVariable.UpgradeableId) : data.UpgradeableId;
        var level = upgradeables[data.UpgradeableType, id].Level;
        Run(token => arrow.PointUntil(data.ArrowLocation, () => level.Value >= data.TargetLevel, token));
    }
}

public sealed class UpgradeManagerTutorialStepData : BaseTutorialStepData
{
    public ArrowLocation ArrowLocation { get; set; } = ArrowLocation.ManagerUpgradeButton;
    public int ManagerId { get; set; }
    public int TargetLevel { get; set; }
}

public sealed class UpgradeManagerTutorialStep(UpgradeManagerTutorialStepData data, IManagerCollectionModel managers, ITutorialArrowModel arrow)
    : PaidTutorialStep(data, arrow)
{
    public override void Start()
    {
        var manager = managers[data.ManagerId] ?? throw new KeyNotFoundException($"There is no manager {data.ManagerId}");
        // GetValue is handed over as a method and not called here, so each check sees whether the
        // upgrade can be paid at that moment.
        PointAt(data.ArrowLocation, () => manager.Level.Value >= data.TargetLevel, manager.UpgradeModel.CanUpgrade.GetValue);
    }
}

public sealed class UpgradeSuperTruckTutorialStepData : BaseTutorialStepData
{
    public ArrowLocation ArrowLocation { get; set; } = ArrowLocation.SuperTruckUpgradeButton;
    public int SuperTruckId { get; set; }
    public int TargetLevel { get; set; }
}

public sealed class UpgradeSuperTruckTutorialStep(UpgradeSuperTruckTutorialStepData data, ISuperTruckCollectionModel superTrucks, ITutorialArrowModel arrow)
    : PaidTutorialStep(data, arrow)
{
    public override void Start()
    {
        var truck = superTrucks[data.SuperTruckId] ?? throw new KeyNotFoundException($"There is no classic {data.SuperTruckId}");
        PointAt(data.ArrowLocation, () => truck.Level.Value >= data.TargetLevel, truck.UpgradeModel.CanUpgrade.GetValue);
    }
}

public sealed class UnlockSuperTruckTutorialStepData : BaseTutorialStepData
{
    public int SuperTruckId { get; set; }
}

/// <summary>Whoever does not have this classic yet gets it.</summary>
public sealed class UnlockSuperTruckTutorialStep(
    UnlockSuperTruckTutorialStepData data, IGameItemCollectionModel gameItems, ISuperTruckCollectionModel superTrucks, ILogger logger)
    : AbstractTutorialStep(data)
{
    public override void Start()
    {
        if (superTrucks[data.SuperTruckId] is not { } truck)
            logger.Error("Can not unlock super truck with id {0} in tutorial {1}, because it doesn't exist.", data.SuperTruckId, data.TutorialId);
        else if (!truck.IsUnlocked.Value) gameItems[GameItemType.TruckCard, data.SuperTruckId].AddAmount(1);
        // Reached in all three cases: the truck is missing, is unlocked already, or has just got
        // its card. A wrong id therefore leaves a line in the log but does not stop the tutorial.
        Complete();
    }
}

public sealed class UnlockFeatureTutorialStepData : BaseTutorialStepData
{
    public FeatureId FeatureId { get; set; }
}

public sealed class UnlockFeatureStep(UnlockFeatureTutorialStepData data, IFeatureUnlockCollectionModel features) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        features[data.FeatureId].Unlock();
        Complete();
    }
}
