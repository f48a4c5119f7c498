using System.Globalization;
using System.Text;

namespace Dazidiro.Foundation;

/// <summary>
/// The log of the last sessions, in a folder: log.txt, and log.1.txt (the youngest) to log.4.txt before it. The folder
/// may end up in a bug report, so nobody logs tokens, passwords or what a server was sent.
/// </summary>
/// <param name="folder">Where it lies.</param>
/// <param name="clock">Gives each entry its time.</param>
/// <param name="clean">Takes out what nobody else should read.</param>
public sealed class RollingLogFile(string folder, Func<DateTimeOffset> clock, Func<string, string> clean) : ILogProvider, IDisposable
{
    /// <summary>The line between two sessions.</summary>
    public const string SessionMark = "----------------";

    const int Files = 5;
    const int BytesPerFile = 1_000_000;

    readonly Lock guard = new();
    FileStream? file;
    bool disposed;

    /// <summary>Separates what comes now from what other sessions have left, if they have.</summary>
    public void BeginSession()
    {
        if (File.Exists(PathOf(0))) Append(Encoding.UTF8.GetBytes(SessionMark + Environment.NewLine));
    }

    public void Trace(string message) { }
    public void Log(string message) => Write("info", message, null);
    public void Warning(string message, Exception? e) => Write("warning", message, e);
    public void Error(string message, Exception? e) => Write("error", message, e);
    public void Critical(string message, Exception? e) { }

    public void Dispose()
    {
        lock (guard)
        {
            disposed = true;
            file?.Dispose();
        }
    }

    void Write(string level, string message, Exception? e)
    {
        var time = clock().ToString("yyyy-MM-dd HH:mm:ss.fff", CultureInfo.InvariantCulture);
        Append(Encoding.UTF8.GetBytes($"{time} {level}: {clean(message + (e is null ? "" : Environment.NewLine + e))}{Environment.NewLine}"));
    }

    void Append(byte[] entry)
    {
        var length = Math.Min(entry.Length, BytesPerFile);
        lock (guard)
        {
            if (disposed) return;
            try
            {
                file ??= Open();
                if (file.Length + length > BytesPerFile) Roll();
                file.Write(entry, 0, length);
            }
            catch (IOException)
            {
                // On a full disk the log has a gap; whoever wanted to log something goes on.
            }
        }
    }

    FileStream Open() => new(PathOf(0), FileMode.Append, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete, bufferSize: 0);

    void Roll()
    {
        file!.Dispose();
        file = null;
        for (var number = Files - 1; number > 0; number--)
            if (File.Exists(PathOf(number - 1)))
                File.Move(PathOf(number - 1), PathOf(number), overwrite: true);
        file = Open();
    }

    string PathOf(int number) => Path.Combine(folder, number == 0 ? "log.txt" : $"log.{number}.txt");
}
