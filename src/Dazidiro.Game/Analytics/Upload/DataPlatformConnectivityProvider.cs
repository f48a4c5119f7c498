using System.Reactive.Linq;
using Dazidiro.Backend;

namespace Dazidiro.Analytics;

/// <summary>What the analytics need to reach the network, and to work beside the frames.</summary>
public interface IDataPlatformConnectivityProvider
{
    /// <summary>There is a network, and the player allows notes.</summary>
    IReadOnlyReactiveProperty<bool> ClientIsOnline { get; }
    IObservableWWW ObservableWWW { get; }

    /// <summary>For all files, in the order in which work is handed over.</summary>
    WorkQueue Background { get; }
}

public sealed class DataPlatformConnectivityProvider(
    INetworkConnectionProvider network, NotesPermission permission, BackendConnection connection, TimeProvider time, IDisposer disposer)
    : IDataPlatformConnectivityProvider
{
    public IReadOnlyReactiveProperty<bool> ClientIsOnline { get; } = network.IsConnected
        .CombineLatest(permission.Play, (isConnected, isAllowed) => isConnected && isAllowed == true).ToReactiveProperty().AddTo(disposer);

    public IObservableWWW ObservableWWW { get; } = new ObservableWwwWrapper(connection.Handler, connection.Address, time);
    public WorkQueue Background { get; } = new();
}
