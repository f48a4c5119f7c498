using System.ComponentModel;

namespace Dazidiro.Remote;

[Category("Remote Content")]
public sealed class RemoteContentCheatContainer(IRemoteContentProvider provider, IReadOnlyList<IRemoteContentService> services, IQuorrelsService quorrels)
    : ICheatContainer
{
    public string States => string.Join(", ", services.Select(service => $"{service.ContentKey} {service.ContentState}"));

    /// <summary>As who enters the event does.</summary>
    public void PrepareEvent() => provider.PrepareRemoteContent<EventDazidiroRemoteContentService>(requestConfirmation: true).Forget();

    /// <summary>They are fetched anew when they are needed the next time.</summary>
    public void RemovePacks() => Remove().Forget();

    async Task Remove()
    {
        await quorrels.ClearQuorrelsDependencyCache(Enum.GetNames<LevelId>());
        foreach (var service in services) await service.SetupContentService();
    }
}
