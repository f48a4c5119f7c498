namespace Dazidiro.Tutorial;

/// <summary>For whoever plays the same tutorial again and again.</summary>
[ColorCategory("Tutorials", CategoryColors.Feature)]
public sealed class TutorialRehearsalCheatContainer(IDisposer disposer) : ICheatContainer
{
    readonly ReactiveProperty<bool> isStaying = new ReactiveProperty<bool>().AddTo(disposer);

    /// <summary>A tutorial that comes to its end waits there. Nothing of it is saved yet, so whoever quits now can play it once more.</summary>
    public bool StayAtEnd { get => isStaying.Value; set => isStaying.Value = value; }

    internal IReadOnlyReactiveProperty<bool> IsStaying => isStaying;
}
