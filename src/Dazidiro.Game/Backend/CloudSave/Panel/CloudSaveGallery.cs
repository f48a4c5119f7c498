/*
 * Shows the real master panel in its conflict state with made-up savegames, without the
 * controllers that would otherwise fill it.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>A savegame here, and one in the cloud.</summary>
sealed class CloudSaveGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries => [new("CloudSave.Conflict", Conflict)];

    static UiNode Conflict()
    {
        var panel = new CloudSaveMasterPanelView();
        // Also formats the sample play times, which are given in seconds: 45650 is 12 hours 40
        // minutes and 50 seconds, 1083300 is 300 hours and 55 minutes.
        var texts = new CloudSaveStatusLocalizationProvider();
        panel.Show(new CloudSaveConflictStatusView(
            texts,
            new(LevelId.Dazidiro_3, 31, 100, "2026-12-02", "14:20", texts.PlayTimeDuration(45650), IsNewer: true, HasMore: false),
            new(LevelId.Dazidiro_2, 62, 72, "2026-11-18", "2026-12-20", texts.PlayTimeDuration(1083300), IsNewer: false, HasMore: true),
            new(LocalizationService.Localize("Label.Upload")), new(LocalizationService.Localize("Label.Download")),
            new(LocalizationService.Localize("Label.Cancel"), ButtonStyle.Gray)));
        return panel;
    }
}
