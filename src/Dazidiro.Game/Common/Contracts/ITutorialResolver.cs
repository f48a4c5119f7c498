namespace Dazidiro.Common;

/// <summary>For those who hold back while somebody explains something.</summary>
public interface ITutorialResolver
{
    IReadOnlyReactiveProperty<bool> IsAnyRunning { get; }

    /// <summary>Somebody else has the word.</summary>
    IReadOnlyReactiveProperty<bool> IsHeldBack { get; }

    /// <summary>For whoever speaks or leads the player somewhere himself: one that runs lets him go, and none begins until this is disposed.</summary>
    IDisposable HoldBack();

    /// <summary>Also if the player did not want to hear it.</summary>
    bool IsCompleted(TutorialId tutorialId);
}
