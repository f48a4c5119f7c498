namespace Dazidiro.Common;

/// <summary>
/// The short tags that texts in tables and messages may hold: <c>&lt;C_HIL&gt;word&lt;C&gt;</c> for a colour and
/// <c>&lt;S_Clock&gt;</c> for an icon. What is none of ours stays as it is.
/// </summary>
public static class TagParser
{
    public static string ReplaceTags(string text) => SpriteTagParser.ParseSpriteTags(ColorTagParser.ParseColorTags(text));

    /// <summary>Every tag that opens something, for tools.</summary>
    public static string[] GetAllTags() => [.. SpriteTagParser.SpriteTags.Select(tag => tag.Tag), .. ColorTagParser.ColorTags.Select(tag => tag.Tag)];
}

public static class ColorTagParser
{
    public const string ClosingTag = "<C>";
    public const string RichTextColorTagClose = "</color>";

    public static readonly IReadOnlyList<(string Tag, string Color)> ColorTags =
    [
        ("<C_HIL>", InlineTextColor.Highlight),
        ("<C_ATN>", InlineTextColor.Attention),
        ("<C_CSH>", InlineTextColor.Green),
        ("<C_RED>", InlineTextColor.Red),
        ("<C_ORG>", InlineTextColor.Orange),
    ];

    public static string ParseColorTags(string text) =>
        ColorTags.Aggregate(text, (parsed, tag) => parsed.Replace(tag.Tag, RichTextColorTag(tag.Color))).Replace(ClosingTag, RichTextColorTagClose);

    static string RichTextColorTag(string color) => $"<color={color}>";
}

public static class SpriteTagParser
{
    public static readonly IReadOnlyList<(string Tag, string Sprite)> SpriteTags = [("<S_Clock>", InLineSprite.Clock)];

    public static string ParseSpriteTags(string text) => SpriteTags.Aggregate(text, (parsed, tag) => parsed.Replace(tag.Tag, tag.Sprite));
}
