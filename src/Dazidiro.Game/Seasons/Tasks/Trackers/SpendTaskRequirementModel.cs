/*
 * Counts what the player spends of one currency towards a task. The task's component picks the
 * currency, and each reported decrease of it goes through Add in the base class, which holds the
 * sum at the task's maximum. FindWay makes its own choice from the same component, so a new
 * currency needs a line in both ToCurrencyType and here.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Spend so much of a currency.</summary>
public sealed class SpendTaskRequirementModel(
    TaskRequirementDto task, ITaskRequirementPersistence persistence, IStageCurrencyProvider currencies, TaskGuide guide, ITutorialResolver tutorials,
    ILogger logger) : GuidingTaskRequirementTrackingModel(task, persistence, tutorials, logger)
{
    public sealed class Factory(CustomFactory factory) : TrackerFactory<SpendTaskRequirementModel>(TaskType.Spend, factory);

    public override void StartTrackingProgress(IDisposer progressDisposer) => Component.ToCurrencyType().Apply(
        currency => Add(currencies[currency].Amount.RegisterDecreaseDelta(), progressDisposer),
        () => Logger.Error("Unknown GameItemType for TaskType={0} and TaskComponent={1}", Task.Type, Component));

    /// <summary>
    /// Cash is counted but has no way, so CanFocus is false for it. ToProjects and ToCity may be
    /// null as well, depending on what is open to the player at the moment.
    /// </summary>
    protected override Action? FindWay() => Component switch
    {
        TaskComponent.PremiumCurrency => guide.ToShop,
        TaskComponent.InvestmentCurrency => guide.ToProjects,
        TaskComponent.SuperTruckCurrency => guide.ToCards(CardCollectionPanelModel.Tab.SuperTrucks),
        TaskComponent.ManagerCurrency => guide.ToCards(CardCollectionPanelModel.Tab.Managers),
        TaskComponent.CityCleanupCurrency or TaskComponent.CityCleanup or TaskComponent.ToxicCityCleanup => guide.ToCity,
        _ => null,
    };
}
