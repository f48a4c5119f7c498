using System.Globalization;

namespace Dazidiro.Common;

/// <summary>How a language writes numbers. Our own few rules, as the program runs without the system's cultures.</summary>
static class LanguageCulture
{
    static readonly CultureInfo
        CommaAndPoint = Make(",", "."),
        PointAndComma = Make(".", ","),
        BlankAndComma = Make("\u00A0", ",");

    public static CultureInfo Of(Language language) => language switch
    {
        Language.German or Language.Italian or Language.Dutch or Language.Danish or Language.Spanish or Language.PortugueseLatam => PointAndComma,
        Language.French or Language.Russian or Language.Ukrainian or Language.Czech or Language.Polish => BlankAndComma,
        _ => CommaAndPoint,
    };

    static CultureInfo Make(string groups, string decimals) => new("")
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
    };
}
