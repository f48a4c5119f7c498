using System.Numerics;
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Savegames;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Moves the player, and what he takes along, from a finished junkyard to the next one.</summary>
public sealed class NextStageLoader(
    IStageCollectionModel stages, StagesConfig stagesConfig, IStageSwitchModel stageSwitch, ILevelStateCollectionPersistence levelStates,
    ISavegameScheduler savegameScheduler, ICrossContextMessageScheduler messages, ILogger logger)
{
    /// <summary>Null after the last one.</summary>
    public StageId? Next => stagesConfig.HasNextStage(stages.CurrentId.Value) ? stagesConfig.GetNextStage(stages.CurrentId.Value).StageId : null;

    /// <summary>The point from which the new junkyard is best seen, if it has one.</summary>
    public Vector3? Overview { get; private set; }

    /// <summary>Fails if the next junkyard cannot be entered; the player then stays where he was.</summary>
    public async Task LoadNextStage()
    {
        var before = stages.Current;
        var next = Next!.Value;
        // Whoever quits on the way finds himself before it, with everything that he had.
        savegameScheduler.SaveAll();
        savegameScheduler.Suspend();
        try
        {
            levelStates.ResetLevelProgress(stagesConfig.FindLevelId(next, logger)!.Value);
            messages.Schedule(MessageContext.Level, CrossContextMessage.Create<IWorldLocationResolver>(places =>
                Overview = places.TryGet(WorldLocation.DazidiroOverview, out var point) ? point.Position : null));
            await stageSwitch.SwitchToStage(next, persistAsLastStage: true);
            before.Reset();
            stages.Current.MigrateGameItemsFromStage(before);
            before.Complete();
        }
        catch
        {
            await stageSwitch.SwitchToStage(before.StageId, persistAsLastStage: true);
            throw;
        }
        finally
        {
            savegameScheduler.Resume();
        }
    }
}
