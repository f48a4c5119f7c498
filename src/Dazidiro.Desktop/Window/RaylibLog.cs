using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Dazidiro.Desktop.Window;

/// <summary>Listens to what the window library says: that is the only way to learn what graphics there are, or why there are none.</summary>
static unsafe class RaylibLog
{
    const string NoDisplay = "Dazidiro needs a display and finds none: start it from a desktop, or use ./play, which brings a virtual screen.";
    const string NoGraphics = "Dazidiro needs OpenGL 3.3 and this computer offers less: please update its graphics driver.";

    static string library = "";

    /// <summary>Name of what draws, "llvmpipe (…)" for example; known once the window is open.</summary>
    public static string Renderer { get; private set; } = "";

    public static bool DrawsWithoutCard =>
        Renderer.Contains("llvmpipe", StringComparison.OrdinalIgnoreCase) || Renderer.Contains("softpipe", StringComparison.OrdinalIgnoreCase)
        || Renderer.Contains("swrast", StringComparison.OrdinalIgnoreCase) || Renderer.Contains("GDI Generic", StringComparison.OrdinalIgnoreCase);

    public static void Listen()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Info);
        Raylib.SetTraceLogCallback(&Hear);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* text, sbyte* values)
    {
        var message = Logging.GetLogMessage((nint)text, (nint)values);
        if (message.Contains("> Renderer:", StringComparison.Ordinal)) Renderer = message[(message.IndexOf(':') + 1)..].Trim();
        // A computer without sound is fine, and so is a letter that sticks out of its line.
        if (level < (int)TraceLogLevel.Warning
            || message.StartsWith("AUDIO", StringComparison.Ordinal) || message.StartsWith("FONT", StringComparison.Ordinal)) return;
        if (Raylib.IsWindowReady())
        {
            if (message == library) return;
            library = message;
            if (level == (int)TraceLogLevel.Warning) GameLog.Warn(message);
            else GameLog.Error(message);
            return;
        }

        // The library would go on without a window and crash, and no exception gets through it.
        if (!message.Contains("GLFW", StringComparison.Ordinal)) return;
        var display = message.Contains("display", StringComparison.OrdinalIgnoreCase) || message.Contains("initialize", StringComparison.Ordinal);
        Console.Error.WriteLine(display ? NoDisplay : NoGraphics);
        Environment.Exit(1);
    }
}
