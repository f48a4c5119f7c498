/*
 * Gives cheat categories their colors, by topic or by color name, and wraps the category's name in
 * a color tag.
 */
using System.ComponentModel;

namespace Dazidiro.Common;

public enum CategoryColors
{
    Green = 0,
    Economy = Green,
    Blue = 1,
    Pombrook = Blue,
    Pink = 2,
    Meta = Pink,
    Yellow = 3,
    Utilities = Yellow,
    Orange = 4,
    Feature = Orange,
}

public static class CheatCategoryColorsExtensions
{
    /// <summary>
    /// The topics need no cases of their own, as they share the colors' numbers: Economy is 0, like
    /// Green, and gives #00ff00.
    /// </summary>
    public static string ToColorHEX(this CategoryColors color) => color switch
    {
        CategoryColors.Green => "#00ff00",
        CategoryColors.Blue => "#00ffff",
        CategoryColors.Pink => "#dda0dd",
        CategoryColors.Yellow => "#E6CC22",
        CategoryColors.Orange => "#FFA07A",
        _ => "#ffffff",
    };
}

/// <summary>A category whose name stands out in the console.</summary>
public sealed class ColorCategoryAttribute(string name, CategoryColors color) : CategoryAttribute($"<color={color.ToColorHEX()}>{name}</color>");
