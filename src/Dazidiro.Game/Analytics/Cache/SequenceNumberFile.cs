using System.Globalization;
using System.Text;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Analytics;

/// <summary>
/// The number that the next event gets. It changes with each of them, for which the preferences are too slow, and is written
/// before its event: after a kill a number may be missing, but none comes twice.
/// </summary>
public sealed class SequenceNumberFile(ProfileFolder profile, IDataPlatformConfig config) : IDisposable
{
    readonly string path = Path.Combine(profile.File(config.EventCacheRelativeDirectory), "next-number");
    FileStream? file;

    public int Read() => File.Exists(path) && int.TryParse(
        EventBatchCacheFile.ReadLines(path).FirstOrDefault(), NumberStyles.AllowLeadingWhite, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>Always as many bytes, so that the old number or the new one stands there.</summary>
    public void Write(int number)
    {
        file ??= new(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete);
        file.Position = 0;
        file.Write(Encoding.ASCII.GetBytes(number.ToString(CultureInfo.InvariantCulture).PadLeft(10)));
        file.Flush();
    }

    public void Dispose() => file?.Dispose();
}
