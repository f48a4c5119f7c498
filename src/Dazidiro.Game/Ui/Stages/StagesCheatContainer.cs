using System.ComponentModel;
using Dazidiro.Economy;

namespace Dazidiro.Ui;

[Category("Stages")]
public sealed class StagesCheatContainer(
    IStageSwitchModel stageSwitch, IStageCompletionFlow completionFlow, ICheatStageCollectionModel stages, ICurrentStage currentStage, ILogger logger)
    : ICheatContainer
{
    [Sort(1)] public StageId StageId { get; set; } = StageId.Stage_0;

    /// <summary>With everything that belongs to it: the map, the luggage, the greeting.</summary>
    [Sort(2), DisplayName("Complete Current Stage")]
    public void CompleteCurrentStage()
    {
        if (currentStage.CurrentId.Value.IsMainProgressionDazidiro()) completionFlow.Run();
        else logger.Error("{0} has no stage after it", currentStage.CurrentId.Value);
    }

    /// <summary>For a visit: the game starts where it was.</summary>
    [Sort(2), DisplayName("Switch To")] public void SwitchTo() => stageSwitch.SwitchToStage(StageId, persistAsLastStage: false).Forget();

    /// <summary>Whose next visit is the first one.</summary>
    [Sort(3)] public string FirstVisitsToCome =>
        string.Join(", ", stages.AllStageModels.Where(stage => stage.IsFirstVisit.Value).Select(stage => stage.StageId));

    [Sort(4), DisplayName("Reset First Visit")]
    public void ResetIsFirstVisit()
    {
        if (stages.AllStageModels.OfType<StageModel>().FirstOrDefault(stage => stage.StageId == StageId) is { } visited) visited.DEBUG_ResetIsFirstVisit();
        else logger.Error("{0} was not played", StageId);
    }
}
