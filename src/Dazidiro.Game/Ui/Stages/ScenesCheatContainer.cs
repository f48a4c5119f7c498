/*
 * Cheats for changing the level. Reload loads the current level again, and LoadMap goes to the one
 * chosen in LevelId by whichever service fits.
 */
using System.ComponentModel;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

[Category("Scenes")]
public sealed class ScenesCheatContainer(
    ILevelManagementService levels, IStageSwitchModel stageSwitch, ICityCleanupStageSwitchModel city, StagesConfig stages, ILogger logger) : ICheatContainer
{
    [Sort(0)] public void Reload() => Load(levels.CurrentLoadedLevelId.Value);

    [Sort(1), DisplayName("MapId To Load")] public LevelId LevelId { get; set; } = LevelId.Dazidiro_0;

    /// <summary>With the numbers of whoever plays there, without which no place works.</summary>
    [Sort(2), DisplayName("Load Map")]
    public void LoadMap()
    {
        var here = levels.CurrentLoadedLevelId.Value;
        // The same level, or one city level from another, is loaded directly. Other targets need a
        // switch of stage or to the city; a level that belongs to no stage is only logged as an
        // error. Stages reached this way are not persisted as the last one.
        if (LevelId == here || LevelId.IsCityLevel() && here.IsCityLevel()) Load(LevelId);
        else if (LevelId == LevelId.CityCleanupPatrol) city.SwitchToCityCleanup().Forget();
        else if (stages.Stages.FindByColumn(stage => stage.LevelId, LevelId) is { StageId: var stage })
            stageSwitch.SwitchToStage(stage, persistAsLastStage: false).Forget();
        else logger.Error("There is no way from {0} to {1}", here, LevelId);
    }

    void Load(LevelId level) => levels.TryLoadLevel(level, LoadingScreenType.None).Forget();
}
