namespace Dazidiro.Desktop.Launch;

/// <summary>The game cannot start. The message is one sentence for the user that says what to do.</summary>
sealed class LaunchException(string message, int exitCode = 1) : Exception(message)
{
    public int ExitCode { get; } = exitCode;
}
