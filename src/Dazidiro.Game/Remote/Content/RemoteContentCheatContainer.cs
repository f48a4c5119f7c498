using System.ComponentModel;
using Dazidiro.Levels;
using Dazidiro.Ui;

namespace Dazidiro.Remote;

[Category("Remote Content")]
public sealed class RemoteContentCheatContainer(
    IRemoteContentProvider provider, IReadOnlyList<IRemoteContentService> services, IQuorrelsService quorrels, RemoteBundles bundles, ILogger logger)
    : ICheatContainer
{
    public string States => string.Join(", ", services.Select(service => $"{service.ContentKey} {Describe(service.ContentState)}"
        + (service.ContentDownloadProgress is { } progress ? $" ({progress.DownloadedKiloBytes} of {progress.TotalKiloBytes} kB)" : "")));

    /// <summary>All that the service offers.</summary>
    public string Packs => string.Join(", ", bundles.Keys.Select(key => quorrels.IsQuorrelDownloaded(key) ? key : $"{key} (not here)"));

    /// <summary>As who enters the event does.</summary>
    public void PrepareEvent() => provider.PrepareRemoteContent<EventDazidiroRemoteContentService>(requestConfirmation: true).Forget();

    /// <summary>Which packs the options below are about, "Event" for one; all if it is empty.</summary>
    public string Label { get; set; } = "";

    /// <summary>
    /// Also those that nobody needs yet, so that the game can be tried without the service. The log says what has come; one that fails keeps
    /// none of the others away.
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

    async Task<string[]> FindKeys() => [.. Label.Length > 0 ? await quorrels.GetKeysForLabelAsync(Label) : bundles.Keys];

    async Task Fetch()
    {
        foreach (var key in await FindKeys())
        {
            if (await quorrels.IsQuorrelDownloadedAsync(key)) continue;
            try
            {
                await quorrels.TryDownloadAsync(key);
                logger.Log(LogLevel.Information, $"{key} has come");
            }
            catch (QuorrelsTaskException e)
            {
                logger.Error(e.Message, e);
            }
        }
    }

    async Task Log()
    {
        foreach (var key in await FindKeys())
            if (await quorrels.IsQuorrelDownloadedAsync(key) && quorrels.LoadAsset<LevelAddition>(key) is { } addition)
                logger.Log(LogLevel.Information, $"{key}: {addition.Scenery.Sum(group => group.Value.Length)} things, {addition.Posters.Length} posters");
    }

    async Task Remove()
    {
        await FindKeys().Bind(quorrels.ClearQuorrelsDependencyCache);
        await quorrels.ClearQuorrelUnusedBundlesCache();
        foreach (var service in services) await service.SetupContentService();
    }
}
