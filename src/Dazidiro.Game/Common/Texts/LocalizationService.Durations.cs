using System.Text;

namespace Dazidiro.Common;

// Times and how long things take.
public static partial class LocalizationService
{
    public static string SuffixSeconds() => GetTerm("Suffix.Seconds");
    public static string SuffixMinutes() => GetTerm("Suffix.Minutes");
    public static string SuffixHours() => GetTerm("Suffix.Hours");
    public static string SuffixDays() => GetTerm("Suffix.Days");

    /// <param name="value">How many.</param>
    /// <param name="isRest">Whether it follows a larger unit: 6m, but 2h 06m.</param>
    public static string Seconds(int value, bool isRest = false) => value.ToString(isRest ? "D2" : "D") + SuffixSeconds();

    /// <inheritdoc cref="Seconds"/>
    public static string Minutes(int value, bool isRest = false) => value.ToString(isRest ? "D2" : "D") + SuffixMinutes();
    public static string Hours(int value) => $"{value}{SuffixHours()}";
    public static string Days(int value) => $"{value}{SuffixDays()}";
    public static string SecondsFloat(float value) => string.Format(Culture, TimeFormat, value) + SuffixSeconds();

    public static string Date(DateTime day) => day.ToString("d", Culture);
    public static string TimeOfDay(DateTime moment) => moment.ToString("t", Culture);
    public static string AM() => GetTerm("Label.AM");
    public static string PM() => GetTerm("Label.PM");

    /// <summary>Hours and minutes; a day counts as 24 hours.</summary>
    public static string DurationShort(TimeSpan time) => $"{InLineSprite.Clock}{Hours((int)time.TotalHours)} {Minutes(time.Minutes, isRest: true)}";
    public static string DurationShort(double seconds) => DurationShort(TimeSpan.FromSeconds(seconds));

    /// <summary>Whole hours; a day counts as 24.</summary>
    public static string DurationHours(double seconds) => Hours((int)TimeSpan.FromSeconds(seconds).TotalHours);

    /// <summary>As a kitchen timer shows it: "16:12".</summary>
    public static string Countdown(TimeSpan time) => time.ToString(time.TotalHours < 1 ? @"mm\:ss" : @"h\:mm\:ss", Culture);

    public static string DurationSecondsWithIcon(double seconds) => InLineSprite.Clock + SecondsFloat((float)seconds);

    /// <summary>From the largest unit that is needed down to seconds, each with a blank before it.</summary>
    public static string DurationAdaptive(TimeSpan time, bool useIcon)
    {
        var text = new StringBuilder(useIcon ? InLineSprite.Clock : "");
        if (time.Days >= 1) text.Append(' ').Append(Days(time.Days));
        if (time.TotalHours >= 1) text.Append(' ').Append(Hours(time.Hours));
        if (time.TotalMinutes >= 1) text.Append(' ').Append(Minutes(time.Minutes, time.TotalHours >= 1));
        if (time.TotalSeconds > 0) text.Append(' ').Append(Seconds(time.Seconds, time.TotalMinutes >= 1));
        return text.ToString();
    }

    public static string DurationAdaptive(double seconds, bool useIcon) => DurationAdaptive(TimeSpan.FromSeconds(seconds), useIcon);

    /// <summary>The largest units that are not zero, at most as many as asked for. All but days have a blank before them.</summary>
    public static string DurationAdaptiveShort(TimeSpan time, int amountOfFractions, bool useIcon)
    {
        var text = new StringBuilder(useIcon ? InLineSprite.Clock : "");
        var shown = 0;
        Add(time.Days, Days, "");
        Add(time.Hours, Hours, " ");
        Add(time.Minutes, minutes => Minutes(minutes, shown > 0), " ");
        Add(time.Seconds, seconds => Seconds(seconds, shown > 0), " ");
        return text.ToString();

        void Add(int value, Func<int, string> unit, string before)
        {
            if (value <= 0 || shown >= amountOfFractions) return;
            text.Append(before).Append(unit(value));
            shown++;
        }
    }

    public static string DurationAdaptiveShort(double seconds, int amountOfFractions, bool useIcon) =>
        DurationAdaptiveShort(TimeSpan.FromSeconds(seconds), amountOfFractions, useIcon);

    public static string DurationAdaptiveShort(TimeSpan time, int amountOfFractions) => DurationAdaptiveShort(time, amountOfFractions, false);
    public static string DurationAdaptiveShort(double seconds, int amountOfFractions) => DurationAdaptiveShort(seconds, amountOfFractions, false);
    public static string DurationAdaptiveShortWithIcon(TimeSpan time, int amountOfFractions) => DurationAdaptiveShort(time, amountOfFractions, true);
    public static string DurationAdaptiveShortWithIcon(double seconds, int amountOfFractions) => DurationAdaptiveShort(seconds, amountOfFractions, true);

    /// <summary>What is left of a time that runs out. Its last moment is still a second.</summary>
    public static string TimeLeft(double seconds, int amountOfFractions) =>
        seconds > 0 ? DurationAdaptiveShort(Math.Ceiling(seconds), amountOfFractions).TrimStart() : Seconds(0);

    // These three need no blank before the duration, or have one of their own.
    public static string InstantCurrencyDuration(double minutes) => DurationAdaptiveShort(TimeSpan.FromMinutes(minutes), 1).TrimStart();
    public static string MaximumIdleTime(double seconds) => GetTerm("Label.NameAndValue", Max(), DurationAdaptiveShort(seconds, 2).TrimStart());
    public static string OfflineTime(TimeSpan time) => GetTerm("IdleCash.OfflineTime", DurationAdaptiveShort(time, 2).TrimStart());

    /// <summary>The term, with the seconds in brackets when there are any.</summary>
    public static string GetTermWithSeconds(string term, double seconds) => seconds.AlmostEqual(0) ? term : $"{term} ({Numbers.Minified(seconds)})";
}
