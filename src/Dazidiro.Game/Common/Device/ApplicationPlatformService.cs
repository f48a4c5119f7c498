namespace Dazidiro.Common;

/// <summary>For texts and controls that only phones of one kind have. On a computer both are false.</summary>
public interface IApplicationPlatformService
{
    bool IsAndroid { get; }
    bool IsIos { get; }
}

public sealed class ApplicationPlatformService : IApplicationPlatformService
{
    public bool IsAndroid { get; } = OperatingSystem.IsAndroid();
    public bool IsIos { get; } = OperatingSystem.IsIOS();
}
