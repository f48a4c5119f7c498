/*
 * Carries the tutorial through the first patrol: one step provides the fuel and completes at once,
 * the others point at a button and wait until the city persistence shows that the player has
 * acted. The hand is only a help: they watch the result and not the tap, so they complete without
 * it too.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

public sealed class GiveCityCleanupCostTutorialStepData : BaseTutorialStepData
{
    /// <summary>Rounds.</summary>
    public int CleanupAmount { get; set; }
}

/// <summary>Nobody begins his first patrol without fuel.</summary>
public sealed class GiveCityCleanupCostTutorialStep(GiveCityCleanupCostTutorialStepData data, IStageCurrencyProvider currencies, ICityCleanupDataProvider city)
    : AbstractTutorialStep(data)
{
    readonly ICurrencyModel fuel = currencies[CurrencyType.CityCleanupCurrency];
    /// <summary>
    /// Read once, when the step is constructed; a later change of the city data does not alter it.
    /// </summary>
    readonly double cleanupCost = city.Data.Value.CleanupCost;

    public override void Start()
    {
        // For 3 rounds at a cost of 10 the amount asked for is 30; a CleanupAmount that is not set
        // gives 0.
        fuel.AddWhatIsMissing(cleanupCost * data.CleanupAmount);
        Complete();
    }
}

public sealed class PatrolTutorialStepData : BaseTutorialStepData
{
    public ArrowLocation ArrowLocation { get; set; }
}

/// <summary>The player has chosen somebody for his crew.</summary>
public sealed class WaitUntilPatrolTruckAssignTutorialStep(
    PatrolTutorialStepData data, ITutorialArrowResolver anchors, ITutorialArrowModel arrow, ICityCleanupPersistence city) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        // Looks once and does not wait: if the button is not on the screen now, no hand is shown
        // and the step goes on without it.
        if (anchors.GetAnchors(data.ArrowLocation).FirstOrDefault() is { } button) arrow.ShowAt(button);
        // The current count is reported first, so a crew that already has somebody completes the
        // step at once.
        CompleteOn(city.AssignedTruckIds.ObserveCountChanged(notifyCurrentCount: true).Where(count => count > 0).Take(1));
    }
}

/// <summary>The crew has set out: its work counts at once.</summary>
public sealed class WaitUntilPatrolCleanupTutorialStep(
    PatrolTutorialStepData data, ITutorialArrowResolver anchors, ITutorialArrowModel arrow, ICityCleanupPersistence city) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        if (anchors.GetAnchors(data.ArrowLocation).FirstOrDefault() is { } button) arrow.ShowAt(button);
        CompleteOn(city.CleanupProgress.RegisterIncrease().Take(1));
    }
}
