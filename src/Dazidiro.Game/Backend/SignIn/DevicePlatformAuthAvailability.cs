namespace Dazidiro.Backend;

/// <summary>Only the makers of the game can switch signing in off.</summary>
public interface IDevicePlatformAuthAvailability
{
    bool IsEnabled { get; }
    void SetIsEnabled(bool value);
}

public sealed class DevicePlatformAuthAvailability(IBuildInfoProvider buildInfo, IDebugPlayerPrefs preferences) : IDevicePlatformAuthAvailability
{
    public bool IsEnabled => !buildInfo.IsDebugBuild || preferences.IsDevicePlatformAuthEnabled;

    public void SetIsEnabled(bool value) => preferences.IsDevicePlatformAuthEnabled = value;
}
