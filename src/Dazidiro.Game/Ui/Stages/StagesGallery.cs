/*
 * Builds sample views of the stage map and the next-stage panel from config files and localized
 * texts, with no controller behind them. Entries pairs each name with a delegate, so a view is
 * only built when its delegate is invoked. StagesMap makes a new map on each call, and the unlock
 * entry starts the completion animation on such a map.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The way from one junkyard to the next.</summary>
sealed class StagesGallery : IGallery
{
    static readonly StagesConfig Stages = ConfigFile.Read<StagesConfig>();
    static readonly DazidiroMapSettingsLocalConfig MapSettings = ConfigFile.Read<DazidiroMapSettingsLocalConfig>();

    public IEnumerable<GalleryEntry> Entries =>
    [
        new("StagesMap", StagesMap),
        new("StagesMap.Unlock", () =>
        {
            var map = StagesMap();
            map.PrepareToAnimateCompletion(1, 2);
            // Not awaited, so the map is returned without waiting for the animation to end.
            map.AnimateCompletion(1, 2).Forget();
            return map;
        }),
        new("NextYard", NextDazidiro),
    ];

    static NextDazidiroPanelView NextDazidiro()
    {
        var settings = MapSettings.GetLocalData(StageId.Stage_1);
        return new()
        {
            DazidiroImage = { Key = settings.DazidiroImage },
            DazidiroName = { Text = LocalizationService.Localize(settings.NameLoca) },
            DescriptionText = { Text = LocalizationService.Localize("Panel.NextDazidiro.Description") },
        };
    }

    static StagesMapPanelView StagesMap()
    {
        var map = new StagesMapPanelView(Stages);
        // UnknownDazidiro is a separate property, so it is appended to get its name, image and
        // state in the same pass.
        foreach (var view in map.DazidiroViews.Append(map.UnknownDazidiro))
        {
            var settings = MapSettings.GetLocalData(view.StageId);
            (view.DazidiroName.Text, view.DazidiroImage.Key) = (LocalizationService.Localize(settings.NameLoca), settings.DazidiroImage);
            // One sample of each state: None gives Undefined, Stage_0 Completed, Stage_1 Active,
            // and any other id Locked.
            view.SetVisualState(view.StageId switch { StageId.None =>
                StageState.Undefined, StageId.Stage_0 => StageState.Completed, StageId.Stage_1 => StageState.Active, _ => StageState.Locked });
        }
        map.SetScrollRectToStage(1);
        map.Background.SetColors(MapSettings.GetLocalData(StageId.Stage_1).BackgroundOuterColor,
            MapSettings.GetLocalData(StageId.Stage_1).BackgroundInnerColor);
        return map;
    }
}
