/*
 * Joins the endpoint's validity and the online state into one property that is true only while
 * both are, and that lives as long as the disposer.
 */
namespace Dazidiro.Analytics;

public interface IConnectivityMetaData
{
    /// <summary>An event could be sent now.</summary>
    IReadOnlyReactiveProperty<bool> IsAvailable { get; }
}

public sealed class ConnectivityMetaData(IEndpointFetcher endpoints, IDataPlatformConnectivityProvider connectivity, IDisposer disposer) : IConnectivityMetaData
{
    public IReadOnlyReactiveProperty<bool> IsAvailable { get; } =
        endpoints.IsEndpointValid.CombineUsingAnd(connectivity.ClientIsOnline).ToReactiveProperty().AddTo(disposer);
}
