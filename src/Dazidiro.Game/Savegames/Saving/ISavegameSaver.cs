namespace Dazidiro.Savegames;

/// <summary>Keeps a savegame in one place: a file, the cloud.</summary>
public interface ISavegameSaver
{
    TimeSpan Interval { get; }

    /// <summary>How long after the start the first save comes.</summary>
    TimeSpan DueTime { get; }

    void Save<T>(ISavegame<T> savegame);
}

public abstract class AbstractSaver(ISavegameJsonParser parser, ISavegameConverter converter, int saveIntervalSeconds, bool useCompression) : ISavegameSaver
{
    public TimeSpan Interval { get; protected init; } = TimeSpan.FromSeconds(saveIntervalSeconds);
    public TimeSpan DueTime { get; protected init; } = TimeSpan.FromSeconds(saveIntervalSeconds);

    public abstract void Save<T>(ISavegame<T> savegame);

    /// <summary>The savegame as it is now. The function writes it as text, which takes longer, on whatever thread.</summary>
    protected Func<string> GetStorableJson<T>(ISavegame<T> savegame)
    {
        var snapshot = Snapshot.Of(savegame);
        return () => parser.ToJson(useCompression ? converter.ToStorable(snapshot) : snapshot);
    }
}
