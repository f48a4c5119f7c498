namespace Dazidiro.Common;

/// <summary>For those who hold back while somebody explains something.</summary>
public interface ITutorialResolver
{
    IReadOnlyReactiveProperty<bool> IsAnyRunning { get; }

    /// <summary>Also if the player did not want to hear it.</summary>
    bool IsCompleted(TutorialId tutorialId);
}
