namespace Dazidiro.Common;

public static class ColorExtensions
{
    public static Rgba WithAlpha(this Rgba color, float alpha) => color with { A = alpha };

    /// <summary>"#RRGGBBAA".</summary>
    public static string ToHexCode(this Rgba color)
    {
        return $"#{Part(color.R):X2}{Part(color.G):X2}{Part(color.B):X2}{Part(color.A):X2}";

        static int Part(float value) => (int)MathF.Round(Math.Clamp(value, 0, 1) * 255);
    }

    /// <summary>Opens a span of text in this colour; its alpha is left out.</summary>
    public static string GetColorTagOpen(this Rgba color)
    {
        return StringExtensions.GetColorTagOpen($"{Part(color.R):X2}{Part(color.G):X2}{Part(color.B):X2}");

        static int Part(float value) => (int)(value * 255);
    }
}
