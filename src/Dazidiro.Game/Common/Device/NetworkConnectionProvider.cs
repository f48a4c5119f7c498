/*
 * Polls the reachability on every update of the dispatcher and publishes it as two reactive
 * values. Only the network state is written; the connected flag is derived from it. The disposer
 * owns both values and the subscription.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Systems;

namespace Dazidiro.Common;

public interface INetworkConnectionProvider
{
    IReadOnlyReactiveProperty<bool> IsConnected { get; }
    IReadOnlyReactiveProperty<NetworkReachability> NetworkState { get; }
}

/// <summary>Whether there is a network, looked up once a frame.</summary>
public sealed class NetworkConnectionProvider : INetworkConnectionProvider
{
    readonly IReachability reachability;
    readonly ReactiveProperty<NetworkReachability> networkState;

    public NetworkConnectionProvider(IReachability reachability, IDispatcher dispatcher, IDisposer disposer)
    {
        this.reachability = reachability;
        // Read at once, so that there is a state before the first update.
        networkState = new ReactiveProperty<NetworkReachability>(reachability.Current).AddTo(disposer);
        // Anything but NotReachable counts as connected. This needs networkState to be set
        // already.
        IsConnected = networkState.Select(state => state != NetworkReachability.NotReachable).ToReactiveProperty().AddTo(disposer);
        dispatcher.EveryUpdate.Subscribe(UpdateNetworkState).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> IsConnected { get; }
    public IReadOnlyReactiveProperty<NetworkReachability> NetworkState => networkState;

    void UpdateNetworkState() => networkState.Value = reachability.Current;
}
