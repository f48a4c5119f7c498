namespace Dazidiro.Engine.Interface;

/// <summary>
/// Fonts for Chinese, Japanese and Korean. Ours have the letters of every day; the computer may have one with the rest. They
/// are large, so nobody reads them before such a letter turns up.
/// </summary>
static class OtherFonts
{
    static readonly string[] Ours = ["Japanese", "Korean", "ChineseTraditional"];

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

    static readonly Dictionary<string, Lazy<FontMetrics?>> Shipped = Ours.ToDictionary(name => name,
        name => new Lazy<FontMetrics?>(() => TryRead(Path.Combine(AppContext.BaseDirectory, "fonts", name + ".otf"))));

    static readonly Lazy<Lazy<FontMetrics?>[]> Installed = new(() =>
    [
        .. Folders.Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*.tt?", new EnumerationOptions { RecurseSubdirectories = true }))
            .Where(file => Names.Contains(Path.GetFileName(file)))
            .OrderBy(file => Array.IndexOf(Names, Path.GetFileName(file)))
            .Select(file => new Lazy<FontMetrics?>(() => TryRead(file))),
    ]);

    /// <summary>Whose forms Chinese characters take, which differ a little from country to country.</summary>
    public static string Preferred { get; set; } = Ours[0];

    public static FontMetrics? With(int letter)
    {
        if (letter is < 0x2E80 or > 0xFFEF) return null;
        if (Shipped.TryGetValue(Preferred, out var own) && own.Value?.Has(letter) == true) return own.Value;
        foreach (var font in Shipped.Values)
            if (font.Value?.Has(letter) == true)
                return font.Value;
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
