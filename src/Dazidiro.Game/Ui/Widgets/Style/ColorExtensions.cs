namespace Dazidiro.Ui;

public static class ColorExtensions
{
    public static Rgba WithAlpha(this Rgba color, float alpha) => color with { A = alpha };

    /// <summary>"#RRGGBBAA".</summary>
    public static string ToHexCode(this Rgba color) => $"#{System.Buffers.Binary.BinaryPrimitives.ReverseEndianness(color.Packed):X8}";

    /// <summary>Opens a span of text in this colour; its alpha is left out.</summary>
    public static string GetColorTagOpen(this Rgba color) => $"<color=#{Part(color.R):X2}{Part(color.G):X2}{Part(color.B):X2}>";

    static int Part(float value) => (int)(value * 255);
}
