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
        panel.Show(new CloudSaveConflictStatusView(
            new CloudSaveStatusLocalizationProvider(),
            new(LevelId.Dazidiro_3, 31, 100, "2026-12-02", "14:20", "12h 40m", IsNewer: true, HasMore: false),
            new(LevelId.Dazidiro_2, 62, 72, "2026-11-18", "2026-12-20", "30h 05m", IsNewer: false, HasMore: true),
            new(LocalizationService.Localize("Label.Upload")), new(LocalizationService.Localize("Label.Download")),
            new(LocalizationService.Localize("Label.Cancel"), ButtonStyle.Gray)));
        return panel;
    }
}
