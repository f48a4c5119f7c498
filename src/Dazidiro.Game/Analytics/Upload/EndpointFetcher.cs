using System.Reactive.Linq;
using Newtonsoft.Json;

namespace Dazidiro.Analytics;

/// <summary>Where events go, and what proves that they come from the game.</summary>
public sealed record EndpointModel(string? HttpVerb, string? Url, string? ContentType, string? Authorization, DateTime ValidUntilUtc)
{
    /// <summary>A document from afar must not send events where others can read them on the way.</summary>
    [JsonIgnore]
    public bool IsSafe => Uri.TryCreate(Url, UriKind.Absolute, out var address)
        && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp && address.IsLoopback);

    public override string ToString() => $"{nameof(EndpointModel)} valid until {ValidUntilUtc:O}";
}

public interface IEndpointFetcher
{
    IReadOnlyReactiveProperty<EndpointModel?> Endpoint { get; }

    /// <summary>It could be used when it came. An old one counts until the next has come.</summary>
    IReadOnlyReactiveProperty<bool> IsEndpointValid { get; }

    /// <summary>Why the last answer was of no use; empty if it was.</summary>
    string LastFault { get; }
}

/// <summary>Fetches the description of the endpoint, and the next one before it expires. What fails is tried again with the next look.</summary>
public sealed class EndpointFetcher : IEndpointFetcher
{
    static readonly TimeSpan CheckPeriod = TimeSpan.FromSeconds(30), RefreshBuffer = TimeSpan.FromHours(1), UsageBuffer = TimeSpan.FromMinutes(5);

    readonly IObservableWWW www;
    readonly string address;
    readonly ReactiveProperty<EndpointModel?> endpoint;

    public EndpointFetcher(
        IDataPlatformEndpointConfig config, IDataPlatformConnectivityProvider connectivity, IBuildInfoProvider buildInfo, IDisposer disposer)
    {
        www = connectivity.ObservableWWW;
        address = config.GetEndpointUrl(useProductionBackend: !buildInfo.IsDevelopmentBackend);
        endpoint = new ReactiveProperty<EndpointModel?>(null).AddTo(disposer);
        IsEndpointValid = endpoint.Select(_ => TimeUntilExpiry > UsageBuffer).ToReactiveProperty().AddTo(disposer);
        Observable.Interval(CheckPeriod, MainThread.UnscaledScheduler).StartWith(0).CombineUsingB(connectivity.ClientIsOnline)
            .Where(isOnline => isOnline && TimeUntilExpiry <= RefreshBuffer).SubscribeBlind(Fetch).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<EndpointModel?> Endpoint => endpoint;
    public IReadOnlyReactiveProperty<bool> IsEndpointValid { get; }
    public string LastFault { get; private set; } = "";

    TimeSpan TimeUntilExpiry => endpoint.Value is { } current ? current.ValidUntilUtc - MainThread.UnscaledScheduler.Now.UtcDateTime : TimeSpan.Zero;

    void Fetch() => Promise.ContinueWith(www.Get(address), Read, fault => new InvalidDataException(fault))
        .Subscribe(Use, e => LastFault = e.Message);

    /// <summary>Also the same as before, which has come closer to its end meanwhile.</summary>
    void Use(EndpointModel? found)
    {
        LastFault = "";
        endpoint.SetValueAndForceNotify(found);
    }

    static IPromise<EndpointModel?, string> Read(string text) =>
        Promise.Create<EndpointModel?, string>((use, _) => use(JsonConvert.DeserializeObject<EndpointModel>(text)), e => e.Message)
            .Where(found => found is { IsSafe: true }, _ => "It names no place to which notes may go");
}
