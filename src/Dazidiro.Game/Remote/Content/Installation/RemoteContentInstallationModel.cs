using Dazidiro.Engine.Composition;

namespace Dazidiro.Remote;

/// <summary>
/// What the game starts for a pack that is here, by the pack's <see cref="IRemoteContentService.ContentKey"/>. Packs bring
/// data; all code is in this list.
/// </summary>
public sealed record RemoteContentInstallationConfig(IReadOnlyDictionary<string, Func<Installer>> Installers)
{
    /// <exception cref="KeyNotFoundException">Nothing is to be started for this pack.</exception>
    public Installer GetInstaller(IRemoteContentService service) => Installers[service.ContentKey]();
}

public interface IRemoteContentInstallationModel
{
    /// <summary>Starts what belongs to a pack, below the context of this model, unless it runs already.</summary>
    Task TryInstall<T>() where T : IRemoteContentService;
}

public sealed class RemoteContentInstallationModel(
    IReadOnlyList<IRemoteContentService> services, RemoteContentInstallationConfig installationConfig, ISubContextFactory subContextFactory)
    : IRemoteContentInstallationModel
{
    readonly Dictionary<string, ISubContext> subContexts = []; // they end with the context that has made them

    public Task TryInstall<T>() where T : IRemoteContentService
    {
        if (services.OfType<T>().FirstOrDefault() is { } service && !subContexts.ContainsKey(service.ContentKey))
            subContexts[service.ContentKey] = subContextFactory.CreateForConfigAssetInstaller(installationConfig.GetInstaller(service));
        return Task.CompletedTask;
    }
}
