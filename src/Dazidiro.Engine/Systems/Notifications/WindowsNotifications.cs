using System.Globalization;
using System.Xml.Linq;

namespace Dazidiro.Engine.Systems;

/// <summary>On Windows, a toast that the system keeps until its time. Its texts reach the script as variables, never as code.</summary>
public sealed class WindowsNotifications : ISystemNotifications
{
    const string Notifier = """
        $ErrorActionPreference = 'Stop'
        [void][Windows.UI.Notifications.ToastNotificationManager, Windows.UI.Notifications, ContentType = WindowsRuntime]
        [void][Windows.Data.Xml.Dom.XmlDocument, Windows.Data.Xml.Dom, ContentType = WindowsRuntime]
        $notifier = [Windows.UI.Notifications.ToastNotificationManager]::CreateToastNotifier('Dazidiro')

        """;

    const string ScheduleScript = """
        $key = 'HKCU:\Software\Classes\AppUserModelId\Dazidiro'
        if (-not (Test-Path $key)) { [void](New-Item $key -Force) }
        [void](New-ItemProperty $key -Name DisplayName -Value $env:NOTE_SENDER -PropertyType String -Force)

        """ + Notifier + """
        $content = New-Object Windows.Data.Xml.Dom.XmlDocument
        $content.LoadXml($env:NOTE_CONTENT)
        $time = [DateTimeOffset]::Parse($env:NOTE_TIME, [Globalization.CultureInfo]::InvariantCulture)
        $toast = New-Object Windows.UI.Notifications.ScheduledToastNotification $content, $time
        $toast.Id = $env:NOTE_ID
        $notifier.AddToSchedule($toast)
        """;

    const string CancelScript = Notifier + """
        foreach ($toast in $notifier.GetScheduledToastNotifications()) { if ($toast.Id -eq $env:NOTE_ID) { $notifier.RemoveFromSchedule($toast) } }
        """;

    public bool IsAvailable => true;

    /// <returns>Null elsewhere.</returns>
    public static WindowsNotifications? Find() => OperatingSystem.IsWindowsVersionAtLeast(10) ? new() : null;

    public void Schedule(SystemNotification notification) => Run(ScheduleScript, ("NOTE_ID", notification.Id), ("NOTE_SENDER", notification.Sender),
        ("NOTE_CONTENT", ContentOf(notification)), ("NOTE_TIME", notification.TimeUtc.ToString("O", CultureInfo.InvariantCulture)));

    public void Cancel(string id) => Run(CancelScript, ("NOTE_ID", id));

    internal static string ContentOf(SystemNotification notification) => new XElement("toast", new XElement("visual",
        new XElement("binding", new XAttribute("template", "ToastGeneric"), new XElement("text", notification.Title), new XElement("text", notification.Text))))
        .ToString(SaveOptions.DisableFormatting);

    static void Run(string script, params (string Name, string Value)[] variables) =>
        SystemNotifications.Run("powershell.exe", ["-NoProfile", "-NonInteractive", "-Command", script], variables);
}
