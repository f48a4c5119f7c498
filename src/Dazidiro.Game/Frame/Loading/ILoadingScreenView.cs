namespace Dazidiro.Frame;

/// <summary>The one loading screen, above everything else and longer-lived than any scene.</summary>
public interface ILoadingScreenView
{
    /// <summary>Completes when the screen covers everything. Nothing happens for <see cref="LoadingScreenType.None"/>, or if it is shown already.</summary>
    Task Show(LoadingScreenType type);

    Task Hide();

    /// <summary>From 0 to 1; the bar eases towards it.</summary>
    void SetProgress(float progress);
}
