namespace Dazidiro.Common;

/// <summary>For texts and controls that only phones of one kind have. On a computer both are false.</summary>
public interface IApplicationPlatformService
{
    bool IsAndroid { get; }
    bool IsIos { get; }
}

public sealed class ApplicationPlatformService(IRuntimePlatformService platform) : IApplicationPlatformService
{
    public bool IsAndroid => platform.IsAndroid;
    public bool IsIos => platform.IsIphone;
}
