using Dazidiro.Engine.Storage;

namespace Dazidiro.Analytics;

public interface IStorageStats
{
    /// <summary>Of the profile folder, in units of 1024 × 1024 bytes; 0 until it is measured, which happens once.</summary>
    float CurrentPersistentDataSize { get; }
}

public sealed class StorageStats : IStorageStats
{
    const float Mebibyte = 1024 * 1024;

    readonly ILogger logger;

    public StorageStats(ProfileFolder profile, ILogger logger)
    {
        this.logger = logger;
        Task.Run(() => CurrentPersistentDataSize = Measure(new(profile.Path)) / Mebibyte).Forget();
    }

    public float CurrentPersistentDataSize { get; private set; }

    /// <summary>The game goes on writing: what has gone by now counts nothing.</summary>
    long Measure(DirectoryInfo folder)
    {
        try
        {
            var options = new EnumerationOptions { RecurseSubdirectories = true };
            return folder.EnumerateFiles("*", options).Sum(file => file.Exists ? file.Length : 0);
        }
        catch (IOException)
        {
            return 0;
        }
        catch (Exception e)
        {
            logger.Error("The size of the profile could not be measured", e);
            return 0;
        }
    }
}
