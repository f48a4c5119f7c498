/*
 * Binds what the raffle needs in the yard of the current stage: idle horseshoes, wheel models,
 * panel and its controller, HUD button and the stand in the yard.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The event yard: its raffle wheel, and the horseshoes that gather beside it.</summary>
public sealed class LuckyWheelInstaller(ICurrentStage currentStage) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // The record is looked up for the stage that is current when this runs, and is added if
        // there is none.
        binder.Make(resolver => resolver.Resolve<IIdleBoltCollectionPersistence>().GetOrAdd(currentStage.CurrentId.Value));
        binder.Bind<IdleBoltTimeProvider>();
        binder.Bind<IdleBoltModel>();
        binder.Bind<RngModel>();
        binder.Bind<RngSlotDtoFactory>();

        binder.Bind<LuckyWheelRewardModel>();
        binder.Bind<LuckyWheelSpinModel>();
        binder.Bind<LuckyWheelAnimationEventBus>();
        binder.Bind<HorseshoeReminder>();
        // LuckyWheelPanelController casts its view to RafflePanelView, so a different view bound
        // here would break it.
        binder.BindViewFactory<LuckyWheelPanelView, RafflePanelView>();
        binder.Bind<LuckyWheelPanelController>().Eager();
        binder.BindHudButton<RngTicketsHudButtonView>();
        binder.Bind<LuckyWheelStatueView>();
    }
}
