using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Engine.Storage;
using Raylib_cs;

namespace Dazidiro.Desktop.Window;

/// <summary>The one window: opened upright at first, then where it was left.</summary>
sealed class GameWindow : IDisposable
{
    const float ShareOfScreen = 0.88f, Upright = 9f / 16;

    readonly ProfileFolder profile;
    readonly bool remembers;
    WindowPlace place;

    /// <param name="profile">Folder that remembers the window's place.</param>
    /// <param name="size">In pixels, if the user has named one; it is not remembered.</param>
    /// <param name="highQuality">Null chooses by the graphics card.</param>
    public GameWindow(ProfileFolder profile, (int Width, int Height)? size, bool? highQuality)
    {
        this.profile = profile;
        remembers = size is null;
        RaylibLog.Listen();
        var last = WindowPlace.Load(profile);
        // Smooth edges are chosen with the window, before it can tell what draws it. Without a card they cost most of the frames.
        var smooth = highQuality ?? !(last?.WithoutCard ?? OperatingSystem.IsLinux() && !Directory.Exists("/dev/dri"));
        Open(smooth, size ?? (last is { } left ? (left.Width, left.Height) : (405, 720)));
        Quality = highQuality ?? !RaylibLog.DrawsWithoutCard ? Quality.High : Quality.Low;
        if (remembers) Place(last);
        place = Current;
    }

    public Quality Quality { get; }
    public Vector2 Size => new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    public bool IsMinimised => Raylib.IsWindowMinimized();
    public bool HasFocus => Raylib.IsWindowFocused();
    public bool WantsToClose => Raylib.WindowShouldClose();

    public void Begin(Color backdrop)
    {
        Raylib.BeginDrawing();
        Raylib.ClearBackground(backdrop);
    }

    /// <summary>Shows what was drawn, then waits for the next sixtieth of a second and hears the keyboard and the mouse.</summary>
    public void Show()
    {
        Raylib.EndDrawing();
        if (!IsMinimised && !Raylib.IsWindowMaximized()) place = Current;
    }

    /// <summary>In place of drawing and showing: the window stays as it is for a sixtieth of a second.</summary>
    public static void Rest()
    {
        Raylib.WaitTime(1 / 60d);
        Raylib.PollInputEvents();
    }

    public static void ComeBack()
    {
        Raylib.RestoreWindow();
        Raylib.SetWindowFocused();
    }

    /// <summary>What the window shows now, as a PNG file. To be called between drawing and showing.</summary>
    public static bool Save(string file)
    {
        Rlgl.DrawRenderBatchActive();
        var picture = Raylib.LoadImageFromScreen();
        var saved = Raylib.ExportImage(picture, Path.GetFullPath(file));
        Raylib.UnloadImage(picture);
        return saved;
    }

    public void Dispose()
    {
        if (remembers) place.Save(profile);
        Raylib.CloseWindow();
    }

    static WindowPlace Current
    {
        get
        {
            var corner = Raylib.GetWindowPosition();
            return new((int)corner.X, (int)corner.Y, Raylib.GetScreenWidth(), Raylib.GetScreenHeight(), RaylibLog.DrawsWithoutCard);
        }
    }

    static void Open(bool smooth, (int Width, int Height) size)
    {
        // It always runs: else a minimised window would sleep until it is back, also through a shutdown.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | (smooth ? ConfigFlags.Msaa4xHint : 0));
        Raylib.InitWindow(size.Width, size.Height, "Dazidiro");
        Raylib.SetExitKey(KeyboardKey.Null); // Escape goes back inside the game
        Raylib.SetWindowMinSize(270, 360);
        Raylib.SetTargetFPS(60);
    }

    static void Place(WindowPlace? last)
    {
        if (last is { } left && IsOnScreen(left))
        {
            Raylib.SetWindowPosition(left.X, left.Y);
            return;
        }
        var monitor = Raylib.GetCurrentMonitor();
        Vector2 corner = Raylib.GetMonitorPosition(monitor), screen = new(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var height = MathF.Min(screen.Y * ShareOfScreen, 1920);
        var size = new Vector2(MathF.Min(height * Upright, screen.X), height);
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        Raylib.SetWindowPosition((int)(corner.X + (screen.X - size.X) / 2), (int)(corner.Y + (screen.Y - size.Y) / 2));
    }

    /// <summary>Its title bar can be reached on one of the screens of today.</summary>
    static bool IsOnScreen(WindowPlace last)
    {
        var grip = new Vector2(last.X + last.Width / 2f, last.Y + 10);
        for (var monitor = 0; monitor < Raylib.GetMonitorCount(); monitor++)
        {
            var inside = grip - Raylib.GetMonitorPosition(monitor);
            if (inside.X >= 0 && inside.Y >= 0 && inside.X < Raylib.GetMonitorWidth(monitor) && inside.Y < Raylib.GetMonitorHeight(monitor)) return true;
        }
        return false;
    }
}
