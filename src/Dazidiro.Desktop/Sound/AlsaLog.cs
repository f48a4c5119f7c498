using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Dazidiro.Desktop.Sound;

/// <summary>On Linux the sound library complains in dozens of lines about a computer that has no sound card. Nobody wants to read them.</summary>
static unsafe class AlsaLog
{
    public static void Silence()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Ignore);
    }

    // It gets a message with its values, which the caller cleans up.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore() { }
}
