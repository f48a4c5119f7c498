using System.Globalization;
using System.Runtime.InteropServices;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Time;

namespace Dazidiro.Analytics;

/// <summary>
/// Keeps everything on this computer: events in the log, failures as records. A game that ended without a goodbye, because
/// it broke or was killed, gets its record from the next one.
/// </summary>
public sealed class OwnTelemetryKit : ITelemetryKit, ICrashNotes, IDisposable
{
    /// <summary>In one run, so that a failure that comes again and again doesn't push out the others.</summary>
    const int MostFailures = 3;

    readonly CrashRecords records;
    readonly NotesPermission permission;
    readonly RollingLogFile log;
    readonly LogConsole console;

    /// <summary>There as long as the game runs, with what is known of it.</summary>
    readonly string mark;
    readonly SortedDictionary<string, string> facts = new(StringComparer.Ordinal);
    readonly HashSet<string> recorded = [];
    readonly Lock guard = new();
    (string Facts, IReadOnlyList<string> Log)? crash;
    string? newRecord;
    bool isAllowed, hasBroken;

    public OwnTelemetryKit(
        CrashRecords records, NotesPermission permission, RollingLogFile log, LogConsole console, ProfileFolder profile, GameClock clock)
    {
        (this.records, this.permission, this.log, this.console) = (records, permission, log, console);
        mark = profile.File("running");
        if (File.Exists(mark)) crash = (File.ReadAllText(mark), records.ReadLog());
        log.BeginSession();
        facts["System"] = RuntimeInformation.OSDescription;
        SetKey("Began", clock.UtcNow.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture));
        AppDomain.CurrentDomain.UnhandledException += LogEnd;
    }

    public Task<string?> CheckDependencies() => Task.FromResult<string?>(null);

    public void SetConsent(bool adPersonalisation, bool adStorage, bool analyticsStorage, bool adUserData)
    {
        isAllowed = analyticsStorage;
        WriteMark();
        if (crash is not var (lastFacts, lastWords)) return;
        crash = null;
        if (!isAllowed) return;
        TryWrite(() =>
        {
            var path = records.Write("The game ended without a goodbye.", lastFacts, lastWords);
            newRecord = $"{CrashRecords.FolderName}/{Path.GetFileName(path)}";
            console.Write($"The last game ended without a goodbye. What it said before lies in {path}");
        });
    }

    public string? TakeNewRecord()
    {
        var taken = newRecord;
        newRecord = null;
        return taken;
    }

    public void LogEvent(string eventName, IReadOnlyDictionary<string, object> parameters)
    {
        if (!isAllowed || !permission.Allows(eventName)) return;
        log.Log($"Event {eventName} {parameters.ToFormattedString(value => $"{value}")}");
    }

    /// <summary>The log, from which the records are made, has it already.</summary>
    public void CrashLog(string message) { }

    public void Record(Exception exception)
    {
        lock (guard)
        {
            if (!isAllowed || recorded.Count == MostFailures || !recorded.Add(exception.GetType() + exception.StackTrace)) return;
            TryWrite(() => records.Write($"The game went on after a failure.\n\n{exception}", Describe(facts), records.ReadLog()));
        }
    }

    public void SetUserId(string? userId) => SetKey("Player", userId ?? "");

    public void SetKey(string key, string value)
    {
        lock (guard) facts[key] = value;
        WriteMark();
    }

    public void Dispose()
    {
        AppDomain.CurrentDomain.UnhandledException -= LogEnd;
        if (!hasBroken) File.Delete(mark);
    }

    /// <summary>Empty for whoever wants no notes.</summary>
    void WriteMark()
    {
        lock (guard) TryWrite(() => File.WriteAllText(mark, isAllowed ? Describe(facts) : ""));
    }

    /// <summary>A full disk must not make it worse.</summary>
    static void TryWrite(Action write)
    {
        try
        {
            write();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The log says what has failed, if anything can still be written.
        }
    }

    static string Describe(IEnumerable<KeyValuePair<string, string>> facts) => facts.ToMultiLineString(fact => $"{fact.Key}: {fact.Value}");

    /// <summary>The process ends now, so the next game makes the record.</summary>
    void LogEnd(object sender, UnhandledExceptionEventArgs failure)
    {
        hasBroken = true;
        log.Error("The game ends by a failure", failure.ExceptionObject as Exception);
    }
}
