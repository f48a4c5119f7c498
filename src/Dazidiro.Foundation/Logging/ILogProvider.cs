namespace Dazidiro.Foundation;

/// <summary>A place where log messages go. Called from any thread.</summary>
public interface ILogProvider
{
    void Trace(string message);
    void Log(string message);
    void Warning(string message, Exception? e);
    void Error(string message, Exception? e);

    /// <summary>The same message has already come through <see cref="Error"/>, marked as fatal.</summary>
    void Critical(string message, Exception? e);
}
