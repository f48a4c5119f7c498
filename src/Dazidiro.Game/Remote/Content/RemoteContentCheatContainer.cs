using System.ComponentModel;
using Dazidiro.Levels;
using Dazidiro.Ui;

namespace Dazidiro.Remote;

[Category("Remote Content")]
public sealed class RemoteContentCheatContainer(
    IRemoteContentProvider provider, IReadOnlyList<IRemoteContentService> services, IQuorrelsService quorrels, RemoteBundles bundles, ILogger logger)
    : ICheatContainer
{
    (string Key, QuorrelDownloadProgress Progress)? coming;

    public string States => string.Join(", ", services.Select(service => $"{service.ContentKey} {Describe(service.ContentState)}"
        + (service.ContentDownloadProgress is { } progress ? $" ({Text(progress)})" : "")));

    /// <summary>All that the service offers.</summary>
    public string Packs => string.Join(", ", bundles.Keys.Select(key =>
        quorrels.IsQuorrelDownloaded(key) ? key : $"{key} ({(coming is var (next, progress) && next == key ? Text(progress) : "not here")})"));

    /// <summary>As whoever enters the event does.</summary>
    public void PrepareEvent() => provider.PrepareRemoteContent<EventDazidiroRemoteContentService>(requestConfirmation: true).Forget();

    /// <summary>Which packs the options below are about, "Event" for one; all if it is empty.</summary>
    public string Label { get; set; } = "";

    /// <summary>
    /// Also those that nobody needs yet, so that the game can be tried without the service, and those that have just been changed. The log says
    /// what has come; one that fails keeps none of the others away.
    /// </summary>
    public void FetchPacks() => Fetch().Forget();

    /// <summary>What those that are here add to their levels.</summary>
    public void LogPacks() => Log().Forget();

    /// <summary>They are fetched anew when they are needed the next time. What has given way to a newer version, or is offered no more, goes, too.</summary>
    public void RemovePacks() => Remove().Forget();

    static string Describe(ContentState state) => $"{state}".Colorize(state switch
    {
        ContentState.Ready => UIColors.GreenHex,
        ContentState.Downloading => UIColors.YellowHex,
        ContentState.HasDownloadError => UIColors.RedHex,
        _ => UIColors.WhiteHex,
    });

    static string Text(QuorrelDownloadProgress progress) => $"{progress.DownloadedKiloBytes} of {progress.TotalKiloBytes} kB";

    static string Text(string key, LevelAddition addition) =>
        $"{key}: {addition.Scenery.Sum(group => group.Value.Length)} things, {addition.Posters.Length} posters";

    async Task<string[]> FindKeys() => [.. Label.Length > 0 ? await quorrels.GetKeysForLabelAsync(Label) : bundles.Keys];

    async Task Fetch()
    {
        await bundles.Refresh();
        string[] keys = [.. (await FindKeys()).Where(key => !quorrels.IsQuorrelDownloaded(key) || bundles.OutdatedKeys.Contains(key))];
        if (keys.Length == 0) logger.Log(LogLevel.Information, "There is nothing new");
        foreach (var key in keys)
        {
            using var progress = quorrels.DownloadWithProgressAsync(key);
            coming = (key, progress);
            try
            {
                await progress.Task;
                logger.Log(LogLevel.Information, "Has come: " + Text(key, await quorrels.LoadAssetAsync<LevelAddition>(key)));
                quorrels.ReleaseQuorrel(key);
            }
            catch (Exception e) when (e is QuorrelsDownloadException or QuorrelsTaskException)
            {
                logger.Error($"{key}: {e.Message}", e);
            }
        }
        coming = null;
    }

    async Task Log()
    {
        foreach (var key in await FindKeys())
            if (await quorrels.IsQuorrelDownloadedAsync(key) && quorrels.LoadAsset<LevelAddition>(key) is { } addition)
                logger.Log(LogLevel.Information, Text(key, addition));
    }

    async Task Remove()
    {
        await FindKeys().Bind(quorrels.ClearQuorrelsDependencyCache);
        await quorrels.ClearQuorrelUnusedBundlesCache();
        foreach (var service in services) await service.SetupContentService();
    }
}
