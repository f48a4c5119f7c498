namespace Dazidiro.Foundation;

/// <summary>Files that survive a kill at any moment: there is always the old one or the new one, whole.</summary>
public static class SafeFile
{
    public static void Write(string path, ReadOnlySpan<byte> content)
    {
        var aside = path + ".new";
        try
        {
            using (var file = File.Create(aside))
            {
                file.Write(content);
                file.Flush(flushToDisk: true);
            }
            File.Move(aside, path, overwrite: true);
        }
        catch
        {
            File.Delete(aside); // half a file would only keep a full disk full
            throw;
        }
    }

    /// <summary>Keeps an unreadable file under another name, so that nothing writes over what may still be mended.</summary>
    public static string SetAside(string path)
    {
        var number = 1;
        while (File.Exists($"{path}.broken-{number}")) number++;
        var kept = $"{path}.broken-{number}";
        File.Move(path, kept);
        return kept;
    }
}
