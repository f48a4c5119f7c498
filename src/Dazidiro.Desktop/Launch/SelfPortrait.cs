using System.Diagnostics;
using Dazidiro.Desktop.Window;

namespace Dazidiro.Desktop.Launch;

/// <summary>Takes the picture that --shot asks for, and ends the game if --quit does.</summary>
sealed class SelfPortrait(LaunchOptions options)
{
    long? start;
    bool taken;

    public bool IsDone { get; private set; }

    /// <summary>To be called when a frame is drawn but not yet shown. The time counts from the first call.</summary>
    public void Look()
    {
        start ??= Stopwatch.GetTimestamp();
        if (taken || Stopwatch.GetElapsedTime(start.Value).TotalSeconds < options.After) return;
        taken = true;
        if (options.Shot is { } file && !GameWindow.Save(file)) throw new LaunchException($"The picture {file} could not be written: is there such a folder?");
        IsDone = options.Quit;
    }
}
