using System.Diagnostics;

namespace Dazidiro.Engine.Systems;

/// <summary>Hands them to the scheduler of the system. On a Mac only programs from the shop may do so.</summary>
public sealed class SystemNotifications(ILogger logger) : ISystemNotifications
{
    readonly ISystemNotifications? system = (ISystemNotifications?)SystemdNotifications.Find() ?? WindowsNotifications.Find();

    public bool IsAvailable => system is not null;

    public void Schedule(SystemNotification notification) => Try(() => system?.Schedule(notification));
    public void Cancel(string id) => Try(() => system?.Cancel(id));
    public void ClearShown() => Try(() => system?.ClearShown());

    /// <summary>Starts a program that ends by itself at once, and does not wait for it.</summary>
    internal static void Run(string program, IEnumerable<string> arguments, params (string Name, string Value)[] variables)
    {
        var start = new ProcessStartInfo(program, arguments) { CreateNoWindow = true, RedirectStandardOutput = true, RedirectStandardError = true };
        foreach (var (name, value) in variables) start.Environment[name] = value;
        Process.Start(start)?.Dispose();
    }

    void Try(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or System.ComponentModel.Win32Exception)
        {
            logger.Warning("The system takes no notifications: {0}", e.GetType().Name);
        }
    }
}
