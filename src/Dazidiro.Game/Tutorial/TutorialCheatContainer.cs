namespace Dazidiro.Tutorial;

[ColorCategory("Tutorials", CategoryColors.Feature)]
public sealed class TutorialCheatContainer(TutorialCollectionModel tutorials, ITutorialCollectionPersistence persistences, IAnimatedComicResolver comic)
    : ICheatContainer
{
    public string Running => string.Join(", ", tutorials.All.Where(tutorial => tutorial.State.Value == TutorialExecutionState.Running)
        .Select(tutorial => $"{tutorial.TutorialId}, step {tutorial.StepIndex.Value}").DefaultIfEmpty("none"));

    public TutorialId Tutorial { get; set; }

    /// <summary>Also one that would never begin by itself here.</summary>
    public void Begin() => tutorials[Tutorial].Begin();

    public void SkipRunning()
    {
        foreach (var tutorial in tutorials.All.Where(tutorial => tutorial.State.Value == TutorialExecutionState.Running).ToArray()) tutorial.Skip();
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
    }
}
