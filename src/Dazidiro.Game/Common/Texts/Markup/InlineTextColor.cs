namespace Dazidiro.Common;

/// <summary>The colours that words inside a text may have.</summary>
public static class InlineTextColor
{
    public const string Red = "#E83B3B";
    public const string Green = "#20C944";
    public const string Highlight = "#FFAA18";
    public const string Attention = "#E83B3B";
    public const string Upgrade = "#79E41E";
    public const string Yellow = "#FDF285";
    public const string Orange = "#FF7A00";
}
