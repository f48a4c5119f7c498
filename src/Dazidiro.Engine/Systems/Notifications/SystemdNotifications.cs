using System.Globalization;
using System.Text;

namespace Dazidiro.Engine.Systems;

/// <summary>
/// On Linux, a timer of the user's own service manager. It lies in two small files, so that it outlives a night without
/// power; when it has rung, it clears them away itself.
/// </summary>
/// <param name="folder">Where the manager looks for the user's units.</param>
/// <param name="showProgram">Shows a note at once.</param>
public sealed class SystemdNotifications(string folder, string showProgram) : ISystemNotifications
{
    const string Prefix = "dazidiro-";

    /// <summary>
    /// Waits until the note is clicked or goes. Older programs know no clicks; a game of its own outlives the service of the note.
    /// </summary>
    const string ShowScript = """
        click=$("$0" "$1" "$2" --action=default=Play -- "$3" "$4") || exec "$0" "$1" "$2" -- "$3" "$4";
        shift 4; [ "$click" != default ] || exec systemd-run --user --quiet --collect -- "$@"
        """;

    /// <summary>What could not be shown needs its files for the next try.</summary>
    const string ClearScript = """[ "$SERVICE_RESULT" != success ] || rm -f "$0" "$@" """;

    public bool IsAvailable => true;

    /// <returns>Null without such a manager, or without a desktop that shows notes.</returns>
    public static SystemdNotifications? Find()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") is not { Length: > 0 } runtime
            || !File.Exists(Path.Combine(runtime, "systemd", "private"))) return null;
        var program = (Environment.GetEnvironmentVariable("PATH") ?? "").Split(':')
            .Select(path => Path.Combine(path, "notify-send")).FirstOrDefault(File.Exists);
        var settings = Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData);
        return program is null || settings.Length == 0 ? null : new(Path.Combine(settings, "systemd", "user"), program);
    }

    public void Schedule(SystemNotification notification)
    {
        Directory.CreateDirectory(folder);
        var files = FilesOf(notification.Id);
        File.WriteAllText(files.Timer, TimerFor(notification));
        File.WriteAllText(files.Service, ServiceFor(notification));
        Control("enable", "--now", Path.GetFileName(files.Timer));
    }

    public void Cancel(string id)
    {
        var files = FilesOf(id);
        if (!File.Exists(files.Timer)) return;
        foreach (var file in files.All.Where(File.Exists).ToArray()) File.Delete(file); // without the link if the manager never made it
        Control("stop", Path.GetFileName(files.Timer), Path.GetFileName(files.Service)); // it may stand there already
    }

    /// <summary>A note that is interrupted goes with its service.</summary>
    public void ClearShown() => Control("stop", Prefix + "*.service");

    internal static string TimerFor(SystemNotification notification) => string.Create(CultureInfo.InvariantCulture, $"""
        [Unit]
        Description={DescriptionOf(notification)}

        [Timer]
        OnCalendar={notification.TimeUtc:yyyy-MM-dd HH:mm:ss} UTC
        Persistent=true

        [Install]
        WantedBy=timers.target

        """);

    /// <summary>After a start of the computer the desktop may need a while until it shows anything.</summary>
    internal string ServiceFor(SystemNotification notification) => $"""
        [Unit]
        Description={DescriptionOf(notification)}
        StartLimitIntervalSec=1h
        StartLimitBurst=10

        [Service]
        ExecStart={Command(WordsFor(notification))}
        ExecStopPost={Command(["/bin/sh", "-c", ClearScript, .. FilesOf(notification.Id).All])}
        KillSignal=SIGINT
        Restart=on-failure
        RestartSec=1min

        """;

    /// <summary>Without the quotes that the manager needs.</summary>
    internal IReadOnlyList<string> WordsFor(SystemNotification notification) =>
    [
        "/bin/sh", "-c", ShowScript, showProgram, $"--app-name={notification.Channel.Name}", $"--category={notification.Channel.Category}",
        notification.Title, notification.Text, .. notification.Command,
    ];

    static string Command(IEnumerable<string> words) => string.Join(' ', words.Select(Quote));

    /// <summary>One word of a command, whatever is in it.</summary>
    internal static string Quote(string text)
    {
        var quoted = new StringBuilder("\"");
        foreach (var letter in Plain(text)) quoted.Append(letter switch { '"' => "\\\"", '\\' => "\\\\", '$' => "$$", _ => letter.ToString() });
        return quoted.Append('"').ToString();
    }

    /// <summary>On one line, and without what the manager would fill in.</summary>
    static string Plain(string text) => string.Concat(text.Select(letter => char.IsControl(letter) ? " " : letter == '%' ? "%%" : letter.ToString()));

    static string DescriptionOf(SystemNotification notification) => Plain($"{notification.Channel.Name}: {notification.Channel.Description}");

    static void Control(params string[] arguments) => SystemNotifications.Run("systemctl", ["--user", "--quiet", .. arguments]);

    Files FilesOf(string id) => new(Path.Combine(folder, $"{Prefix}{id}.timer"), Path.Combine(folder, $"{Prefix}{id}.service"),
        Path.Combine(folder, "timers.target.wants", $"{Prefix}{id}.timer"));

    /// <param name="Timer">When.</param>
    /// <param name="Service">What.</param>
    /// <param name="Wish">The link that starts the timer with the computer.</param>
    readonly record struct Files(string Timer, string Service, string Wish)
    {
        public string[] All => [Wish, Timer, Service];
    }
}
