/*
 * Offers the local backend on a port and blocks the calling thread until SIGINT or SIGTERM
 * arrives. What Run opens is held by using declarations, so it closes in reverse order: the host
 * before the service, then the log, and the claim on the folder last.
 */
using System.Net;
using System.Runtime.InteropServices;
using Dazidiro.Engine.Storage;
using Dazidiro.LocalBackend;

namespace Dazidiro.Desktop.Launch;

/// <summary>In place of the game: the service behind it, for several games on this computer.</summary>
static class SharedService
{
    /// <summary>Until the user interrupts it.</summary>
    public static void Run(int port, string? folder, TextWriter output)
    {
        var data = new ProfileFolder(folder ?? Path.Combine(ProfileFolder.DefaultPath, "shared-service"));
        // Taken before the log and the service are given the folder, and released only after both
        // are closed.
        using var claim = data.Claim();
        using var log = new RollingLogFile(data.Path, TimeProvider.System.GetUtcNow, new Discretion(data).Clean);
        var logger = new DefaultLogger([log], LogConsole.Standard);
        using var service = new LocalBackendHandler(new() { DataFolder = data.Path, ContentFolder = ContentFolder.PathOf("remote"), Logger = logger });
        using var host = Open(service, port, logger);
        output.WriteLine($"""
            The service listens until you press Ctrl+C. Only games on this computer can reach it:

              ./play --profile DIR --backend {host.Address} {data.File(BackendKeys.FileName)}
            """);
        var end = new TaskCompletionSource();
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
        using var shutdown = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
        end.Task.Wait();

        void Leave(PosixSignalContext signal)
        {
            // Cancels the signal's default action, which would end the process before the using
            // declarations could clean up.
            signal.Cancel = true;
            // The Try form lets a second signal pass without an exception.
            end.TrySetResult();
        }
    }

    static LocalBackendHost Open(LocalBackendHandler service, int port, ILogger logger)
    {
        try
        {
            return new(service, port, logger);
        }
        catch (HttpListenerException e)
        {
            // Turns a port that the listener refuses into a message naming the option to change.
            throw new LaunchException($"Port {port} cannot be used ({e.Message}); choose another for --serve.");
        }
    }
}
