using System.ComponentModel;

namespace Dazidiro.Ui;

[Category("Stages")]
public sealed class StagesCheatContainer(
    IStageSwitchModel stageSwitch, IStageCompletionFlow completionFlow, ICurrentStage currentStage, ILogger logger) : ICheatContainer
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
}
