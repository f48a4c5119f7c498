using System.Text.RegularExpressions;

namespace Dazidiro.Foundation;

/// <summary>Writes log entries to a terminal, where colour tags become colours, or to anything else, where they are left out.</summary>
public sealed partial class LogConsole(TextWriter writer, bool isTerminal)
{
    public static LogConsole Standard { get; } = new(Console.Error, !Console.IsErrorRedirected);

    /// <summary>Writes nothing more, for a program that has its own last word. Other places go on getting everything.</summary>
    public bool IsSilent { get; set; }

    public void Write(string text)
    {
        if (!IsSilent) writer.WriteLine(ColorTag().Replace(text, Colored));
    }

    string Colored(Match tag)
    {
        if (!isTerminal) return "";
        if (!tag.Groups["hex"].Success) return "\e[39m";
        var color = Convert.ToInt32(tag.Groups["hex"].Value, 16);
        return $"\e[38;2;{color >> 16};{color >> 8 & 255};{color & 255}m";
    }

    [GeneratedRegex("<color=#(?<hex>[0-9a-f]{6})([0-9a-f]{2})?>|</color>", RegexOptions.IgnoreCase)]
    private static partial Regex ColorTag();
}
