using System.Reactive.Linq;
using Dazidiro.Backend;
using Newtonsoft.Json;

namespace Dazidiro.Remote;

public interface IRemoteCdnProviderConfig
{
    /// <summary>Addresses under which packs lie, each with a "/" at its end. There is always one.</summary>
    IReadOnlyList<string> CdnLinks { get; }
}

[CreateSchema(Configuration = "RemoteCdnProviderConfig")]
public sealed record RemoteCdnProviderDto([property: JsonProperty("cdnlinks")] IReadOnlyList<string>? CDNlinks);

/// <summary>Packs lie where the configuration says, or at the service itself.</summary>
public sealed class RemoteCdnProviderConfig : IRemoteCdnProviderConfig
{
    readonly string fallbackLink;

    public RemoteCdnProviderConfig(IRemoteConfigService configs, BackendConnection connection, IBuildInfoProvider buildInfo, IDisposer disposer)
    {
        fallbackLink = $"{connection.Address.AbsoluteUri.TrimEnd('/')}/packs/{buildInfo.BundleIdentifier.Replace('.', '-')}/";
        CdnLinks = [fallbackLink];
        configs.GetRemoteConfig("RemoteCdnProviderConfig", new RemoteCdnProviderDto([fallbackLink])).DistinctUntilChanged()
            .Subscribe(UpdateLinks).AddTo(disposer);
    }

    public IReadOnlyList<string> CdnLinks { get; private set; }

    void UpdateLinks(RemoteCdnProviderDto config)
    {
        var links = (config.CDNlinks ?? []).Where(IsLink).ToArray();
        CdnLinks = links.Length > 0 ? links : [fallbackLink];
    }

    /// <summary>What comes unprotected may only come from this computer.</summary>
    static bool IsLink(string? link) =>
        link?.EndsWith('/') == true && Uri.TryCreate(link, UriKind.Absolute, out var address)
        && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp && address.IsLoopback);
}
