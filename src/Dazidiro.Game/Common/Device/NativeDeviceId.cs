using Dazidiro.Engine.Systems;

namespace Dazidiro.Common;

public interface INativeDeviceId
{
    string GetNativeId();
}

/// <summary>The random identity of this installation. It serves for signing in, so nothing that others could guess or read is in it.</summary>
public sealed class NativeDeviceId(Device device) : INativeDeviceId
{
    /// <summary>Whoever begins here next does so as if on another computer. Whoever plays now keeps his, as he signs his savegames with it.</summary>
    public bool DEBUG_AlwaysReturnUniqueDeviceId { get; set; }

    public string GetNativeId() => device.Id;

    /// <summary>The player here has been forgotten.</summary>
    public void OnPlayerForgotten()
    {
        if (DEBUG_AlwaysReturnUniqueDeviceId) device.Forget();
    }
}
