namespace Dazidiro.Savegames;

/// <summary>Which of the two files a fetcher reads; they are bound under it.</summary>
public enum LoadingContext
{
    Local = 0,
    Backup = 1,
}

/// <summary>Gets the text of a savegame. Settled when it returns.</summary>
public interface ISavegameFetcher
{
    IPromise<SavegameJsonObject, ILoadError> Fetch();
}

public interface ITextSavegameFetcher
{
    IPromise<SavegameJsonObject, ILoadError> Fetch(string text);
}

public abstract class SavegameFileFetcher(string path, ISavegameFetcherUtility utility) : ISavegameFetcher
{
    public virtual IPromise<SavegameJsonObject, ILoadError> Fetch()
    {
        string text;
        try
        {
            if (!File.Exists(path)) return SavegameLoadingFetchingError.NoFile();
            text = File.ReadAllText(path);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            return SavegameLoadingFetchingError.ReadingError(e);
        }
        return text.Length == 0 ? SavegameLoadingFetchingError.EmptyJson() : utility.ConvertToFetchResult(text);
    }
}

public sealed class LocalSavegameFetcher(ISavegamePathProvider paths, ISavegameFetcherUtility utility)
    : SavegameFileFetcher(paths.GetCompleteInternalPath(), utility);

/// <summary>Waits for whoever writes the files meanwhile.</summary>
public sealed class AsyncLocalSavegameFetcher(LocalSavegameFetcher file, SavegameAccessLock accessLock) : ISavegameFetcher
{
    public IPromise<SavegameJsonObject, ILoadError> Fetch()
    {
        lock (accessLock) return file.Fetch();
    }
}

/// <inheritdoc cref="AsyncLocalSavegameFetcher"/>
public sealed class LocalBackupSavegameFetcher(ISavegamePathProvider paths, SavegameAccessLock accessLock, ISavegameFetcherUtility utility)
    : SavegameFileFetcher(paths.GetCompleteBackupPath(), utility)
{
    public override IPromise<SavegameJsonObject, ILoadError> Fetch()
    {
        lock (accessLock) return base.Fetch();
    }
}

/// <summary>For savegames that come from elsewhere: the cloud, a tool.</summary>
public sealed class TextSavegameFetcher(ISavegameFetcherUtility utility) : ITextSavegameFetcher
{
    public IPromise<SavegameJsonObject, ILoadError> Fetch(string text) => utility.ConvertToFetchResult(text);
}
