namespace Dazidiro.Desktop.Launch;

/// <summary>The game cannot start or go on. The message is one sentence for the user that says what to do.</summary>
sealed class LaunchException(string message, int exitCode = 1) : Exception(message)
{
    public int ExitCode { get; } = exitCode;

    /// <summary>If a failure comes from the game's own files, or was one of these already.</summary>
    public static LaunchException? For(Exception failure)
    {
        for (var e = failure; e is not null; e = e.InnerException)
        {
            if (e is LaunchException known) return known;
            if (e is InvalidDataException || e is IOException && e.Message.Contains(AppContext.BaseDirectory, StringComparison.Ordinal))
                return new($"One of the game's own files is damaged or missing; mend it or fetch the game again: {e.Message.ReplaceLineEndings("\n").Split('\n')[0]}");
        }
        return null;
    }
}
