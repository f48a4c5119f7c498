namespace Dazidiro.Backend;

/// <summary>Says that the service cannot be reached.</summary>
public interface IPombrookInitializationPanel
{
    /// <summary>Completes when the player wants to try again, or after the given time.</summary>
    Task Show(PombrookInitializationResult result, float autoRetryAfterSeconds);

    void Hide();
    void Destroy();
}
