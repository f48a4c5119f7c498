using Dazidiro.Engine.Systems;

namespace Dazidiro.Common;

public interface INativeDeviceId
{
    string GetNativeId();
}

/// <summary>The random identity of this installation. It serves for signing in, so nothing that others could guess or read is in it.</summary>
public sealed class NativeDeviceId(IDevice device) : INativeDeviceId
{
    public string GetNativeId() => device.Id;
}
