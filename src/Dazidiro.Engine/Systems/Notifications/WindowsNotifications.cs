/*
 * Schedules and cancels Windows toasts by starting PowerShell with one of two fixed scripts. What
 * varies travels in environment variables, which Run sets for the new process. Schedule starts its
 * script at once, while Cancel collects ids in a shared list that CancelAll hands over together a
 * second later.
 */
using System.Globalization;
using System.Xml.Linq;

namespace Dazidiro.Engine.Systems;

/// <summary>On Windows, a toast that the system keeps until its time. Its texts reach the script as variables, never as code.</summary>
public sealed class WindowsNotifications : ISystemNotifications
{
    /// <summary>
    /// Opens both scripts. The blank last line ends the statement, so that what is appended starts
    /// on a line of its own.
    /// </summary>
    const string Notifier = """
        $ErrorActionPreference = 'Stop'
        [void][Windows.UI.Notifications.ToastNotificationManager, Windows.UI.Notifications, ContentType = WindowsRuntime]
        [void][Windows.Data.Xml.Dom.XmlDocument, Windows.Data.Xml.Dom, ContentType = WindowsRuntime]
        $notifier = [Windows.UI.Notifications.ToastNotificationManager]::CreateToastNotifier('Dazidiro')

        """;

    /// <summary>
    /// The registry key gives the app id its display name. That id must stay the same here, in
    /// Notifier and in CancelScript.
    /// </summary>
    const string ScheduleScript = """
        $key = 'HKCU:\Software\Classes\AppUserModelId\Dazidiro'
        if (-not (Test-Path $key)) { [void](New-Item $key -Force) }
        [void](New-ItemProperty $key -Name DisplayName -Value $env:NOTE_SENDER -PropertyType String -Force)

        """ + Notifier + """
        $content = [Windows.Data.Xml.Dom.XmlDocument]::new()
        $content.LoadXml($env:NOTE_CONTENT)
        $time = [DateTimeOffset]::Parse($env:NOTE_TIME, [Globalization.CultureInfo]::InvariantCulture)
        $toast = [Windows.UI.Notifications.ScheduledToastNotification]::new($content, $time)
        $toast.Id = $env:NOTE_ID
        $notifier.AddToSchedule($toast)
        """;

    /// <summary>
    /// Ids are split at spaces, so an id must not contain one. The history is cleared whatever ids
    /// arrive.
    /// </summary>
    const string CancelScript = Notifier + """
        $ids = $env:NOTE_IDS -split ' '
        foreach ($toast in $notifier.GetScheduledToastNotifications()) { if ($ids -contains $toast.Id) { $notifier.RemoveFromSchedule($toast) } }
        [Windows.UI.Notifications.ToastNotificationManager]::History.Clear('Dazidiro')
        """;

    static readonly TimeSpan OneAfterTheOther = TimeSpan.FromSeconds(1);

    readonly List<string> cancelled = [];

    public bool IsAvailable => true;

    /// <returns>Null elsewhere.</returns>
    public static WindowsNotifications? Find() => OperatingSystem.IsWindowsVersionAtLeast(10) ? new() : null;

    /// <summary>
    /// The "O" format ends in Z only for a time of kind Utc; without an offset the script would
    /// take it as local time.
    /// </summary>
    public void Schedule(SystemNotification notification) => Run(ScheduleScript, ("NOTE_ID", notification.Id), ("NOTE_SENDER", notification.Channel.Name),
        ("NOTE_CONTENT", ContentOf(notification)), ("NOTE_TIME", notification.TimeUtc.ToString("O", CultureInfo.InvariantCulture)));

    /// <summary>Whoever comes back calls several off, and a script takes a moment to start: one does it for all.</summary>
    public void Cancel(string id)
    {
        lock (cancelled)
        {
            cancelled.Add(id);
            // Only the first id starts the wait. Cancelling a and then b within that second runs
            // one script with "a b".
            if (cancelled.Count == 1) Task.Delay(OneAfterTheOther).ContinueWith(_ => CancelAll(), TaskScheduler.Default);
        }
    }

    /// <summary>The same script does that, too.</summary>
    public void ClearShown() => Cancel("");

    /// <summary>
    /// XElement escapes ampersands and angle brackets, so no title or text can break the XML.
    /// </summary>
    internal static string ContentOf(SystemNotification notification) => new XElement("toast", new XElement("visual",
        new XElement("binding", new XAttribute("template", "ToastGeneric"), new XElement("text", notification.Title), new XElement("text", notification.Text))))
        .ToString(SaveOptions.DisableFormatting);

    void CancelAll()
    {
        string ids;
        // Reading and emptying under one lock loses no id: one added afterwards finds the list
        // empty and starts a new wait.
        lock (cancelled)
        {
            ids = string.Join(' ', cancelled);
            cancelled.Clear();
        }
        Run(CancelScript, ("NOTE_IDS", ids));
    }

    static void Run(string script, params (string Name, string Value)[] variables) =>
        SystemNotifications.Run("powershell.exe", ["-NoProfile", "-NonInteractive", "-Command", script], variables);
}
