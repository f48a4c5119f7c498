/*
 * Passes the engine's clipboard reads and writes straight through to the window library's
 * clipboard.
 */
using Dazidiro.Engine.Systems;
using Raylib_cs;

namespace Dazidiro.Desktop.Window;

sealed class WindowClipboard : IClipboard
{
    public string Text
    {
        get => Raylib.GetClipboardText_();
        set => Raylib.SetClipboardText(value);
    }
}
