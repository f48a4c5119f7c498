namespace Dazidiro.Savegames;

/// <summary>Why there is no savegame.</summary>
public interface ILoadError
{
    /// <summary>The description and the data.</summary>
    string Text { get; }
    LoadErrorReason Reason { get; }
    string Description { get; }

    /// <summary>The text that could not be used, as far as it got. The player's own: it belongs in no log.</summary>
    string Data { get; }
}

public abstract class LoadError(LoadErrorReason reason, string description, string data) : ILoadError
{
    protected const string NewLine = "\r\n";

    public string Text => Description + NewLine + Data;
    public LoadErrorReason Reason => reason;
    public string Description => description;
    public string Data => data;

    protected static string With(string description, Exception? e) => description + NewLine + e;
}
