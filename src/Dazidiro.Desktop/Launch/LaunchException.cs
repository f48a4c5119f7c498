using Dazidiro.Frame;

namespace Dazidiro.Desktop.Launch;

/// <summary>The game cannot start or go on. The message is one sentence for the user that says what to do.</summary>
sealed class LaunchException(string message, int exitCode = 1) : Exception(message)
{
    static readonly string[] OwnFolders = [AppContext.BaseDirectory, ContentFolder.PathOf()];

    public int ExitCode { get; } = exitCode;

    /// <summary>If a failure leaves no game to play, or was one of these already.</summary>
    public static LaunchException? For(Exception failure)
    {
        for (var e = failure; e is not null; e = e.InnerException)
        {
            if (e is LaunchException known) return known;
            if (e is InvalidDataException || e is IOException && OwnFolders.Any(folder => e.Message.Contains(folder, StringComparison.Ordinal)))
                return new($"One of the game's own files is damaged or missing; mend it or fetch the game again: {FirstLineOf(e)}");
        }
        return failure is LaunchFailedException
            ? new($"The game cannot start: {FirstLineOf(failure).TrimEnd('.')}. "
                + "Its log, beside the savegame, says more; --profile DIR starts it on another savegame.")
            : null;
    }

    static string FirstLineOf(Exception e) => e.Message.ReplaceLineEndings("\n").Split('\n')[0];

    /// <summary>If a file or folder of the player's cannot be read or written.</summary>
    public static LaunchException? ForProfile(Exception failure)
    {
        for (var e = failure; e is not null; e = e.InnerException)
            if (e is IOException or UnauthorizedAccessException)
                return new($"{e.Message.TrimEnd('.')}. Another folder can be named with --profile DIR.");
        return null;
    }
}
