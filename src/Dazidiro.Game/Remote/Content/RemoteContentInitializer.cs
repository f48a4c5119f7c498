namespace Dazidiro.Remote;

/// <summary>Finds out where content that is not shipped comes from.</summary>
public interface IRemoteContentInitializer
{
    Task Initialize();
}

public sealed class RemoteContentInitializer(IRemoteCdnProviderConfig remoteCdnProviderConfig, IQuorrelsService quorrelsService) : IRemoteContentInitializer
{
    public Task Initialize()
    {
        quorrelsService.SetRemoteCdnProviderConfig(remoteCdnProviderConfig);
        return quorrelsService.InitializeQuorrelsAsync();
    }
}
