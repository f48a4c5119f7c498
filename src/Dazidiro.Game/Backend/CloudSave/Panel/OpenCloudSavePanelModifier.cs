/*
 * Starts comparing the savegames, reports the opening to analytics and opens the panel.
 */
using Dazidiro.Ui;

namespace Dazidiro.Backend;

public sealed class OpenCloudSavePanelModifier(
    ICloudSavePanelMediatorModel mediator, ICloudSaveAnalyticsModel analytics, IOpenPanelService panels) : IOpenCloudSavePanelModifier
{
    public void OpenFromSettings()
    {
        // Comes first because it resets the status at once, so the panel does not open on an old
        // one.
        mediator.StartCloudSaveProgress();
        analytics.PublishOpenCloudSaveButtonEvent();
        panels.OpenPanel<CloudSaveMasterPanelView>();
    }
}
