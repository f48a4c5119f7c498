/*
 * Opens the stages map from its HUD slot; the base class does everything.
 */
namespace Dazidiro.Ui;

public sealed class StagesMapHudButtonView(IOpenPanelService panels)
    : OpenPanelButtonView<StagesMapPanelView>(panels, HudSlot.Map, PictureKeys.Map, LocalizationService.Localize("Hud.Map"), ButtonStyle.Purple);
