/*
 * A HUD button that leads back to the last stage, with that stage's picture and localized name.
 * Both are read once, when the button is built.
 */
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Leads back from the event to the yard from which the player came, under its own name.</summary>
public sealed class ReturnToMainProgressionDazidiroHudButtonView : HudButton
{
    public ReturnToMainProgressionDazidiroHudButtonView(
        IStageSwitchModel stageSwitch, ILoadingScreenModel loadingScreen, IStageStateCollectionPersistence stages, IDazidiroMapSettingsProvider mapSettings)
        : base(HudSlot.Map, mapSettings.Get(stages.LastStageId.Value).DazidiroImage, LocalizationService.Localize(mapSettings.Get(stages.LastStageId.Value)
            .NameLoca), ButtonStyle.Purple)
    {
        Name = "ReturnToYard";
        // Answers only the first tap, so a second cannot queue another switch. The switch itself
        // runs from the loading screen's callback and leaves the stored last stage as it is.
        OnClickAsObservable().SubscribeBlindOnce(() => loadingScreen.ShowOrEnqueueLoadingScreen(LoadingScreenType.WexelPeek, () =>
            stageSwitch.SwitchToStage(stages.LastStageId.Value, persistAsLastStage: false)).Forget()).AddTo(Lifetime);
    }
}
