using Dazidiro.Engine.Systems;

namespace Dazidiro.Common;

/// <summary>The page where players get the game, and rate it.</summary>
public interface IAppStoreHelper
{
    /// <summary>Whether there is such a page.</summary>
    bool HasStore { get; }

    /// <returns>False if nothing could open it.</returns>
    bool OpenPlatformStore();
}

public sealed class AppStoreHelper(IAddressOpener addresses) : IAppStoreHelper
{
    public bool HasStore => WebLinks.IsPage(WebLinks.Store);

    public bool OpenPlatformStore() => HasStore && addresses.Open(WebLinks.Store);
}
