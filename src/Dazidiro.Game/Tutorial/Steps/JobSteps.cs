using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Progression;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>Points at a job that is done until its pay is taken. Goes on if there is none, as after a cheat.</summary>
public sealed class CompleteMissionTutorialStep(NoStepData data, ITutorialArrowModel arrow, IMissionCollectionModel missions) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        CompleteOn(missions.All.ObserveRemove());
        Run(async token =>
        {
            if (!missions.All.Any(mission => mission.IsCompleted.Value)) return;
            await arrow.PointAt(ArrowLocation.CompleteMission, id: null, token);
            await Promise.Never<Unit>().ToTask(token); // the removed job completes the step
        });
    }
}

public sealed class ClickMissionTutorialStepData : PanelStepData;

public sealed class ClickMissionTutorialStep(
    ClickMissionTutorialStepData data, ITutorialArrowResolver anchors, ITutorialArrowModel arrow, IPanelManagementService panels) : AbstractTutorialStep(data)
{
    public override void Start()
    {
        if (anchors.GetAnchors(ArrowLocation.ClickMission).FirstOrDefault() is not { } mission)
        {
            Complete();
            return;
        }
        CompleteOn(panels.OnPanelOpened.Where(opened => opened == data.PanelType));
        arrow.ShowAt(mission);
    }
}

/// <summary>Points at the next project until it is built.</summary>
public sealed class PurchaseInvestmentTutorialStep(NoStepData data, IInvestmentCollectionModel investments, ITutorialArrowModel arrow)
    : PaidTutorialStep(data, arrow)
{
    public override void Start()
    {
        var before = investments.SpentInvestmentCoins.Value;
        PointAt(ArrowLocation.InvestmentPurchaseButton, () => investments.SpentInvestmentCoins.Value > before,
            () => investments.AvailableInvestments.Any(investment => investment.CanPurchase.Value));
    }
}
