/*
 * Asks the system for the user's locale once, when the object is made, and cuts it down to a
 * language tag; a later change of the setting goes unseen.
 */
using System.Runtime.InteropServices;

namespace Dazidiro.Engine.Systems;

public sealed class SystemLanguage : ISystemLanguage
{
    public string Tag { get; } = Of(OperatingSystem.IsWindows() ? FromWindows() : FromEnvironment());

    /// <param name="locale">As systems write it: "pt_BR.UTF-8", "de_DE@euro", "C".</param>
    public static string Of(string? locale)
    {
        var tag = (locale ?? "").Split('.', '@', ':')[0].Replace('_', '-');
        // "de_DE@euro" has become "de-DE" by here; no locale, or a neutral one, means English.
        return tag is "" or "C" or "POSIX" ? "en" : tag;
    }

    static string? FromEnvironment() =>
        new[] { "LC_ALL", "LC_MESSAGES", "LANG" }.Select(Environment.GetEnvironmentVariable).FirstOrDefault(value => !string.IsNullOrEmpty(value));

    static string FromWindows()
    {
        var name = new char[85];
        var length = GetUserDefaultLocaleName(name, name.Length);
        // The length counts the closing null, and a failed call gives 0: an empty name, so "en".
        return new(name, 0, Math.Max(0, length - 1));
    }

    [DllImport("kernel32.dll", CharSet = CharSet.Unicode)]
    static extern int GetUserDefaultLocaleName([Out] char[] name, int size);
}
