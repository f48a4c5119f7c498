using Newtonsoft.Json;

namespace Dazidiro.Tutorial;

[ColorCategory("Tutorials", CategoryColors.Feature)]
public sealed class TutorialCheatContainer(
    ITutorialCollectionModel tutorials, ITutorialCollectionPersistence persistences, ITutorialCollectionConfig configs, IAnimatedComicResolver comic,
    ITutorialModeModel mode, ILogger logger, IDisposer disposer) : ICheatContainer
{
    /// <summary>With what the script says about the step, and under which of its headings that is.</summary>
    public string Running => string.Join(", ", RunningOnes
        .Select(tutorial => $"{tutorial.TutorialId}, step {tutorial.StepIndex.Value}{Describe(tutorial)}").DefaultIfEmpty("none"));

    public TutorialId Tutorial { get; set; }

    /// <summary>Also one that would never begin by itself here. Another one that runs is skipped for it.</summary>
    public void Begin()
    {
        var chosen = tutorials.All.FirstOrDefault(tutorial => tutorial.TutorialId == Tutorial);
        if (chosen is null) logger.Error("{0} is played in another level", Tutorial);
        else if (chosen.IsCompleted) logger.Error("{0} is over: Forget All, and load the level again", Tutorial);
        else if (chosen.State.Value != TutorialExecutionState.Running)
        {
            SkipRunning();
            mode.IsActive.IfFalse().SubscribeBlindOnce(chosen.Begin).AddTo(disposer);
        }
    }

    /// <summary>Whether each tutorial of this level can be played to its end. Else one finds out only when it comes to the step.</summary>
    public void CheckSteps()
    {
        foreach (var tutorial in tutorials.All)
        {
            try
            {
                tutorial.CheckSteps();
                logger.Log(LogLevel.Information, $"{tutorial.TutorialId}: all steps are sound");
            }
            catch (Exception e)
            {
                logger.Error($"{tutorial.TutorialId} cannot be played here", e);
            }
        }
    }

    /// <summary>Lets the player go. It begins anew some minutes later.</summary>
    public void RestartRunning()
    {
        foreach (var tutorial in RunningOnes) tutorial.Restart();
    }

    public void SkipRunning()
    {
        comic.End();
        foreach (var tutorial in RunningOnes) tutorial.Skip();
    }

    public void SkipAll()
    {
        comic.End();
        foreach (var tutorial in tutorials.All.ToArray()) tutorial.Skip();
    }

    /// <summary>They begin again when a level is loaded.</summary>
    public void ForgetAll()
    {
        foreach (var id in Enum.GetValues<TutorialId>()) persistences[id].State.Value = TutorialExecutionState.None;
        persistences.HasLetGo = false;
    }

    string Describe(ITutorialModel tutorial)
    {
        var steps = configs.GetTutorialConfig(tutorial.TutorialId).Steps;
        var index = tutorial.StepIndex.Value - 1; // the first one is no part of the script
        if (steps.ElementAtOrDefault(index) is not { } step) return "";
        var label = steps.Take(index).LastOrDefault(before => before.Type == TutorialStepType.Label);
        var heading = label is null ? "" : $" ({((LabelTutorialStepData)TutorialCollectionConfig.DataOf(label)).LabelText})";
        return $"{heading}: {step.Type} {step.Data.ToString(Formatting.None)}";
    }

    ITutorialModel[] RunningOnes => [.. tutorials.All.Where(tutorial => tutorial.State.Value == TutorialExecutionState.Running)];
}
