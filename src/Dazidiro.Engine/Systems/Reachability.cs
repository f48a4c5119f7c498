/*
 * Caches whether a network is available, so that Current is a mere field read; the system's
 * address-change event refreshes it until Dispose unsubscribes.
 */
using System.Net.NetworkInformation;

namespace Dazidiro.Engine.Systems;

public sealed class Reachability : IReachability, IDisposable
{
    /// <summary>
    /// Volatile because the event may arrive on another thread than the reader's.
    /// </summary>
    volatile NetworkReachability current;

    public Reachability()
    {
        Look();
        NetworkChange.NetworkAddressChanged += Changed;
    }

    public NetworkReachability Current => current;

    public void Dispose() => NetworkChange.NetworkAddressChanged -= Changed;

    void Changed(object? sender, EventArgs e) => Look();

    void Look() => current = NetworkInterface.GetIsNetworkAvailable() ? NetworkReachability.LocalAreaNetwork : NetworkReachability.NotReachable;
}
