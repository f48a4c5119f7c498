using System.ComponentModel;

namespace Dazidiro.Remote;

[Category("Remote Content")]
public sealed class RemoteContentCheatContainer(
    IRemoteContentProvider provider, IReadOnlyList<IRemoteContentService> services, IQuorrelsService quorrels, RemoteBundles bundles) : ICheatContainer
{
    public string States => string.Join(", ", services.Select(service => $"{service.ContentKey} {service.ContentState}"));

    /// <summary>All that the service offers.</summary>
    public string Packs => string.Join(", ", bundles.Keys.Select(key => quorrels.IsQuorrelDownloaded(key) ? key : $"{key} (not here)"));

    /// <summary>As who enters the event does.</summary>
    public void PrepareEvent() => provider.PrepareRemoteContent<EventDazidiroRemoteContentService>(requestConfirmation: true).Forget();

    /// <summary>They are fetched anew when they are needed the next time.</summary>
    public void RemovePacks() => Remove().Forget();

    async Task Remove()
    {
        await quorrels.ClearQuorrelsDependencyCache([.. bundles.Keys]);
        foreach (var service in services) await service.SetupContentService();
    }
}
