/*
 * Counts presses of the left mouse button by asking the operating system directly, with one way
 * each for Windows, macOS and X11. Create picks the one that fits, or gives null if its library or
 * function is missing or X11 refuses. After that, Take is to be called again and again, and each
 * call answers for the time since the one before. The X11 way holds a connection of its own, so
 * the counter must be disposed.
 */
using System.Runtime.InteropServices;

namespace Dazidiro.Desktop.Window;

/// <summary>
/// Asks the system how often the left mouse button was pressed. The window library only knows whether it is down, so a quick
/// tap on a touchpad would be over before anybody looked.
/// </summary>
abstract partial class ClickCounter : IDisposable
{
    /// <summary>Null where nobody can tell.</summary>
    public static ClickCounter? Create()
    {
        try
        {
            // Whatever is neither Windows nor macOS is tried as X11, and Open itself may give
            // null.
            return OperatingSystem.IsWindows() ? new OnWindows() : OperatingSystem.IsMacOS() ? new OnMac() : OnX11.Open();
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            return null;
        }
    }

    /// <summary>Presses since the last question, wherever the mouse was.</summary>
    public abstract int Take();

    public virtual void Dispose() { }

    sealed partial class OnWindows : ClickCounter
    {
        const int LeftButton = 1, RightButton = 2, AreButtonsSwapped = 23;

        /// <summary>
        /// The lowest bit says that the button went down since the last call, so the answer here is
        /// 0 or 1, however many taps there were. The call looks at the physical button, so with
        /// swapped buttons the right one has to be asked.
        /// </summary>
        public override int Take() => GetAsyncKeyState(GetSystemMetrics(AreButtonsSwapped) != 0 ? RightButton : LeftButton) & 1;

        [LibraryImport("user32")]
        private static partial short GetAsyncKeyState(int key);

        [LibraryImport("user32")]
        private static partial int GetSystemMetrics(int index);
    }

    sealed partial class OnMac : ClickCounter
    {
        const int Session = 0, LeftMouseDown = 1;

        /// <summary>
        /// The system's count is a running total; starting from its present value keeps earlier
        /// presses out of the first answer.
        /// </summary>
        uint last = Count(Session, LeftMouseDown);

        public override int Take()
        {
            var before = last;
            last = Count(Session, LeftMouseDown);
            // Unsigned subtraction survives an overflow of the total: from 4294967295 to 2 gives
            // 3.
            return (int)(last - before);
        }

        [LibraryImport("/System/Library/Frameworks/CoreGraphics.framework/CoreGraphics", EntryPoint = "CGEventSourceCounterForEventType")]
        private static partial uint Count(int source, uint type);
    }

    /// <summary>Listens on a connection of its own to what all mice do.</summary>
    sealed unsafe partial class OnX11(nint display) : ClickCounter
    {
        const int AllMice = 1, ButtonPressed = 15, ExtensionEvent = 35, LeftButton = 1;
        const string X = "libX11.so.6", Input = "libXi.so.6";

        public static OnX11? Open()
        {
            var display = XOpenDisplay(null);
            if (display == 0) return null;
            // One bit for each kind of event, eight to a byte: 15 falls into the second byte as
            // bit 15 - 8 = 7, which is 128.
            var wanted = stackalloc byte[2] { 0, 1 << (ButtonPressed - 8) };
            int major = 2, minor = 0;
            var mask = new EventMask { Device = AllMice, Length = 2, Events = wanted };
            // Zero means success for both calls, and events are only selected once the version is
            // agreed.
            if (XIQueryVersion(display, ref major, ref minor) == 0 && XISelectEvents(display, XDefaultRootWindow(display), ref mask, 1) == 0)
                return new(display);
            // Nobody else holds the connection yet, so it has to be closed here.
            XCloseDisplay(display);
            return null;
        }

        public override int Take()
        {
            var presses = 0;
            Event next;
            // XNextEvent waits when the queue is empty and would hold up the caller, so it is only
            // called while something is pending.
            while (XPending(display) > 0)
            {
                XNextEvent(display, &next);
                // Data can be read only after XGetEventData has succeeded; if it fails there is
                // nothing to free, and the event is skipped.
                if (next.Type != ExtensionEvent || XGetEventData(display, &next) == 0) continue;
                if (next.Kind == ButtonPressed && next.Data->Button == LeftButton) presses++;
                // Each event whose data was fetched is freed, whether it counted or not.
                XFreeEventData(display, &next);
            }
            return presses;
        }

        public override void Dispose() => XCloseDisplay(display);

        [LibraryImport(X, StringMarshalling = StringMarshalling.Utf8)]
        private static partial nint XOpenDisplay(string? name);

        [LibraryImport(X)]
        private static partial int XCloseDisplay(nint display);

        [LibraryImport(X)]
        private static partial nint XDefaultRootWindow(nint display);

        [LibraryImport(X)]
        private static partial int XPending(nint display);

        [LibraryImport(X)]
        private static partial int XNextEvent(nint display, Event* next);

        [LibraryImport(X)]
        private static partial int XGetEventData(nint display, Event* found);

        [LibraryImport(X)]
        private static partial void XFreeEventData(nint display, Event* found);

        [LibraryImport(Input)]
        private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

        [LibraryImport(Input)]
        private static partial int XISelectEvents(nint display, nint window, ref EventMask masks, int count);

        struct EventMask
        {
            public int Device, Length;
            public byte* Events;
        }

        /// <summary>
        /// XNextEvent fills in a whole event, so the size must cover the largest: 24 longs of 8
        /// bytes make 192. The offsets, too, are those of a 64-bit system.
        /// </summary>
        [StructLayout(LayoutKind.Explicit, Size = 192)]
        struct Event
        {
            [FieldOffset(0)] public int Type;
            [FieldOffset(36)] public int Kind;
            [FieldOffset(48)] public RawEvent* Data;
        }

        /// <summary>
        /// Only ever read through the pointer that Xlib supplies, so the one field that is needed
        /// will do.
        /// </summary>
        [StructLayout(LayoutKind.Explicit)]
        struct RawEvent
        {
            [FieldOffset(56)] public int Button;
        }
    }
}
