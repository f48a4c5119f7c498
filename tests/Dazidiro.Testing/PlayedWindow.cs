using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Diagnostics;

namespace Dazidiro.Testing;

/// <summary>
/// The real program in its window on a virtual screen of its own, used with a real mouse. Slow: for what only a window
/// can show. Tests that use it belong to a project that builds the program.
/// </summary>
public sealed class PlayedWindow : IDisposable
{
    /// <summary>For the shell: a program that ends with its input, which closes when the run of the tests ends, however that happens.</summary>
    const string Guarded = """-c "exec 3<&0; (cat <&3; kill -9 $$) > /dev/null 2>&1 & exec 3<&- \"$0\" \"$@\"" """;

    /// <summary>A slow machine needs minutes to load the game.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromMinutes(5);

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("dazidiro-window");
    readonly Process screen, game;
    readonly string display;
    readonly ConcurrentQueue<string?> complaints = new();

    /// <param name="options">For the program, beside --profile and --size.</param>
    /// <param name="width">Of the window, in pixels.</param>
    /// <param name="height">Of the window, in pixels.</param>
    public PlayedWindow(string options = "", int width = 540, int height = 960)
    {
        screen = Start("sh", $"{Guarded} Xvfb -displayfd 1 -screen 0 {width}x{height}x24 -fbdir {folder.FullName}");
        display = ":" + screen.StandardOutput.ReadLine();
        game = Start("sh", $"{Guarded} dotnet {Path.Combine(AppContext.BaseDirectory, "Dazidiro.Desktop.dll")} "
            + $"--profile {folder.FullName}/profile --size {width}x{height} --quality low {options}");
        game.OutputDataReceived += (_, _) => { };
        game.ErrorDataReceived += (_, line) => complaints.Enqueue(line.Data);
        game.BeginOutputReadLine(); // or it would stop when nobody listens to it
        game.BeginErrorReadLine();
    }

    /// <summary>A virtual screen and a tool that moves the mouse are installed.</summary>
    public static bool IsPossible => OperatingSystem.IsLinux() && (Environment.GetEnvironmentVariable("PATH") ?? "").Split(':') is var paths
        && new[] { "Xvfb", "xdotool" }.All(tool => paths.Any(path => File.Exists(Path.Combine(path, tool))));

    public string Profile => Path.Combine(folder.FullName, "profile");

    public void MoveTo(int x, int y) => Mouse($"mousemove {x} {y}");
    public void Press() => Mouse("mousedown 1");
    public void Release() => Mouse("mouseup 1");

    /// <summary>As a touchpad does it: over before the next frame.</summary>
    public void Tap() => Mouse("mousedown 1 mouseup 1");

    public void Click(int x, int y)
    {
        MoveTo(x, y);
        Press();
        Task.Delay(150).Wait(); // as long as a finger takes
        Release();
    }

    /// <summary>Colours of a part of the window, row by row, 0xRRGGBB.</summary>
    public int[] Look(int x, int y, int wide, int high)
    {
        var dump = ReadScreen();
        var header = BinaryPrimitives.ReadInt32BigEndian(dump);
        int rowLength = BinaryPrimitives.ReadInt32BigEndian(dump.AsSpan(48)), colours = BinaryPrimitives.ReadInt32BigEndian(dump.AsSpan(76));
        var pixels = header + colours * 12;
        return [.. from row in Enumerable.Range(y, high) from column in Enumerable.Range(x,
            wide) select BinaryPrimitives.ReadInt32LittleEndian(dump.AsSpan(pixels + row * rowLength + column * 4)) & 0xFFFFFF];
    }

    /// <summary>Waits until the window shows what is expected.</summary>
    public void Until(Func<bool> condition, string expectation)
    {
        for (var start = Stopwatch.GetTimestamp(); !condition(); Task.Delay(50).Wait())
        {
            if (game.HasExited) throw new InvalidOperationException(
                $"The program ended with code {game.ExitCode}: {string.Join(Environment.NewLine, complaints)}");
            if (Stopwatch.GetElapsedTime(start) > Patience) throw new TimeoutException($"The window never showed {expectation}");
        }
    }

    public void Dispose()
    {
        foreach (var process in new[] { game, screen })
        {
            process.Kill(entireProcessTree: true);
            process.WaitForExit();
            process.Dispose();
        }
        folder.Delete(recursive: true);
    }

    void Mouse(string command)
    {
        using var tool = Start("xdotool", command);
        tool.WaitForExit();
    }

    byte[] ReadScreen()
    {
        using var file = new FileStream(Path.Combine(folder.FullName, "Xvfb_screen0"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        var dump = new byte[file.Length];
        file.ReadExactly(dump);
        return dump;
    }

    Process Start(string program, string arguments) => Process.Start(new ProcessStartInfo(program, arguments)
    {
        RedirectStandardInput = true, RedirectStandardOutput = true, RedirectStandardError = true,
        Environment = { ["DISPLAY"] = display, ["DOTNET_EnableDiagnostics"] = "0" }, // its files would outlive a program that is killed
    })!;
}
