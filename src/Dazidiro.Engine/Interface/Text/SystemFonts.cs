namespace Dazidiro.Engine.Interface;

/// <summary>
/// Fonts of the computer, for the scripts that ours lack: Chinese, Japanese and Korean. Not every computer has them. They
/// are large, so nobody looks for them before such a letter turns up.
/// </summary>
static class SystemFonts
{
    // Bold ones first, as ours are. The upper half has all three scripts.
    static readonly string[] Names =
    [
        "NotoSansCJK-Bold.ttc", "NotoSansCJK-Regular.ttc", "NotoSansCJK-VF.ttc", "Arial Unicode.ttf", "DroidSansFallbackFull.ttf", "wqy-microhei.ttc",
        "NanumGothicBold.ttf", "NanumBarunGothic.ttf",
        "YuGothB.ttc", "meiryob.ttc", "malgunbd.ttf", "msjhbd.ttc", "AppleSDGothicNeo.ttc", "PingFang.ttc",
    ];

    static readonly string[] Folders =
    [
        Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "fonts"),
        "/usr/share/fonts", "/usr/local/share/fonts", "/System/Library/Fonts", "/Library/Fonts",
    ];

    static readonly Lazy<Lazy<FontMetrics?>[]> Installed = new(() =>
    [
        .. Folders.Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*.tt?", new EnumerationOptions { RecurseSubdirectories = true }))
            .Where(file => Names.Contains(Path.GetFileName(file)))
            .OrderBy(file => Array.IndexOf(Names, Path.GetFileName(file)))
            .Select(file => new Lazy<FontMetrics?>(() => TryRead(file))),
    ]);

    public static FontMetrics? With(int letter)
    {
        if (letter is < 0x2E80 or > 0xFFEF) return null;
        foreach (var font in Installed.Value)
            if (font.Value?.Has(letter) == true)
                return font.Value;
        return null;
    }

    static FontMetrics? TryRead(string file)
    {
        try
        {
            return new(File.ReadAllBytes(file));
        }
        catch (Exception e)
        {
            MainThread.Report(new InvalidOperationException($"The font {file} cannot be used", e));
            return null;
        }
    }
}
