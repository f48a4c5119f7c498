/*
 * Gives each kind of scope a colour, so that its name stands out in coloured log messages.
 */
namespace Dazidiro.Common;

public static class DisposerTypeExtensions
{
    /// <summary>
    /// A new scope type needs an entry here: without one, even writing its coloured name to the log
    /// throws.
    /// </summary>
    public static Rgba GetColor(this DisposerType type) => type switch
    {
        DisposerType.Project => LogColorizer.ConsoleMagenta,
        DisposerType.GameRoot => LogColorizer.ConsoleOrange,
        DisposerType.Game => LogColorizer.ConsoleGreen,
        DisposerType.Level => LogColorizer.ConsoleBlue,
        DisposerType.SubContext => LogColorizer.ConsoleDarkOrange,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };

    /// <summary>For log messages.</summary>
    public static string ToColoredDisposerName(this DisposerType type) => type.ToString().Colorize(type.GetColor());
}
