namespace Dazidiro.Common;

/// <summary>On what the game runs.</summary>
public interface IRuntimePlatformService
{
    RuntimePlatform RuntimePlatform { get; }

    /// <summary>A phone or a tablet: there is no keyboard.</summary>
    bool IsMobilePlatform { get; }

    /// <summary>A tool runs the game, and nobody is there to answer.</summary>
    bool IsEditor { get; }
    bool IsAndroid { get; }
    bool IsIphone { get; }
}

public sealed class RuntimePlatformService(UnattendedSession? unattended = null) : IRuntimePlatformService
{
    public RuntimePlatform RuntimePlatform { get; } =
        OperatingSystem.IsAndroid() ? RuntimePlatform.Android
        : OperatingSystem.IsIOS() ? RuntimePlatform.Iphone
        : OperatingSystem.IsWindows() ? RuntimePlatform.Windows
        : OperatingSystem.IsMacOS() ? RuntimePlatform.Mac
        : RuntimePlatform.Linux;

    public bool IsMobilePlatform => IsAndroid || IsIphone;
    public bool IsEditor => unattended is not null;
    public bool IsAndroid => RuntimePlatform == RuntimePlatform.Android;
    public bool IsIphone => RuntimePlatform == RuntimePlatform.Iphone;
}
