/*
 * Makes a CultureInfo for each language once, when the class is first used, and hands it out by
 * the number of the enum member. Make chooses the separators, the percent patterns and the short
 * date and time; whatever it leaves out keeps the invariant defaults of a new NumberFormatInfo or
 * DateTimeFormatInfo.
 */
using System.Globalization;

namespace Dazidiro.Common;

/// <summary>How a language writes numbers and dates. Our own few rules, as the program runs without the system's cultures.</summary>
static class LanguageCulture
{
    /// <summary>
    /// GetValues sorts by number, so a language is found at its own index only while the members
    /// count up from 0 without a gap.
    /// </summary>
    static readonly CultureInfo[] Cultures = Array.ConvertAll(Enum.GetValues<Language>(), Make);

    public static CultureInfo Of(Language language) => Cultures[(int)language];

    static CultureInfo Make(Language language)
    {
        // The no-break space keeps a number on one line. 1234.5 with one decimal is 1.234,5 in
        // German and 1,234.5 in Korean or SpanishLatam, which take the last case.
        var (groups, decimals) = language switch
        {
            Language.German or Language.Italian or Language.Dutch or Language.Danish or Language.Spanish or Language.PortugueseLatam => (".", ","),
            Language.French or Language.Russian or Language.Ukrainian or Language.Czech or Language.Polish => ("\u00A0", ","),
            _ => (",", "."),
        };
        return new("")
        {
            NumberFormat = new()
            {
                NumberGroupSeparator = groups,
                NumberDecimalSeparator = decimals,
                PercentGroupSeparator = groups,
                PercentDecimalSeparator = decimals,
                PercentPositivePattern = 1, // 50%
                PercentNegativePattern = 1,
            },
            DateTimeFormat = new()
            {
                ShortDatePattern = language switch
                {
                    Language.English => "yyyy-MM-dd", // not every country that speaks it has the day before the month
                    Language.Japanese or Language.ChineseTraditional => "yyyy/MM/dd",
                    Language.Korean => "yyyy. M. d.",
                    Language.Czech => "d. M. yyyy",
                    Language.Dutch => "dd-MM-yyyy",
                    Language.German or Language.Russian or Language.Ukrainian or Language.Polish or Language.Danish => "dd.MM.yyyy",
                    _ => "dd/MM/yyyy",
                },
                ShortTimePattern = language == Language.Danish ? "HH.mm" : "HH:mm",
            },
        };
    }
}
