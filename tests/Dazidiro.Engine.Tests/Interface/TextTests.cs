/*
 * Checks how text is measured, parsed, broken into lines, shrunk and drawn. Widths come from the
 * font's advances, which are fractions of the text size, and lines are counted by comparing
 * heights with that of a one-line label. Where colours or places matter, the label is added to a
 * test screen and the drawn quads are read, since these show what markup and alignment became.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;

namespace Dazidiro.Engine.Tests;

public class TextTests
{
    readonly TestScreen screen = new();

    [Fact]
    public void Letters_are_as_wide_as_in_the_font_in_every_alphabet()
    {
        var font = FontMetrics.Of(FontFace.Black);
        Assert.Equal((1900 + 500) / 2048f, font.LineHeight, 4);
        Assert.True(font.Advance('W') > 2 * font.Advance('i'));
        Assert.All("Aäçřłß ΑΩω ЖЇя 0€…“", letter => Assert.True(font.Has(letter), letter.ToString()));
        // The width is the plain sum of the advances times the size, with no kerning between the
        // two letters.
        Assert.Equal(100 * (font.Advance('T') + font.Advance('o')), new Label("To", new(100)).PreferredWidth, 3);
    }

    [Fact]
    public void Letters_of_other_scripts_come_from_other_fonts()
    {
        var font = FontMetrics.Of(FontFace.Black);
        Assert.All("トラック垃圾車고철장", letter => Assert.True(font.For(letter).Has(letter), letter.ToString()));
        // The default size is 32 and each of these letters is as wide as the size, so four of them
        // take 128.
        Assert.Equal(4 * 32, new Label("トラック").PreferredWidth, 1);
        // The room is two letters and one unit of slack against rounding. Five characters at two a
        // line need three lines.
        Assert.Equal(3 * new Label("ト").Size.Y, new Label("トラック。") { Wraps = true }.NaturalHeight(2 * 32 + 1), 3);
    }

    /// <summary>
    /// A closing tag brings back the colour before it, so c is red again and d white. Unknown or
    /// unclosed tags stay as text. The picture's own colour doesn't reach the letters after it.
    /// Rows with null check the plain text only.
    /// </summary>
    [Theory]
    [InlineData("<color=#FF0000>a<color=#00FF00>b</color>c</color>d", "abcd", "FF0000 00FF00 FF0000 FFFFFF")]
    [InlineData("a<unknown>", "a<unknown>", null)]
    [InlineData("1 < 2 > 0", "1 < 2 > 0", null)]
    [InlineData("<sprite name=\"#Icons.Clock\" color=\"#00FF00\"><size=50%>5</size><i>m</i>", "5m", "FFFFFF FFFFFF")]
    [InlineData("a<br>b", "a\nb", null)]
    public void Tags_become_colours_and_pictures(string text, string plain, string? colors)
    {
        var label = screen.Hud.Add(new Label(text));
        Assert.Equal(plain, label.PlainText);
        if (colors is null) return;
        var letters = screen.Draw().Where(quad => quad.Kind == UiQuadKind.Glyph);
        // The colour is packed with red in the lowest byte, then green, then blue, so the bytes
        // are taken in that order to read like the tag. Pictures were filtered out above by their
        // kind.
        Assert.Equal(colors, string.Join(' ', letters.Select(quad => $"{quad.TopLeft & 255:X2}{quad.TopLeft >> 8 & 255:X2}{quad.TopLeft >> 16 & 255:X2}")));
    }

    /// <summary>
    /// Room is given in widths of "a". With 4, ten letters become 4 + 4 + 2, three lines. An empty
    /// line counts too, a hyphen allows a break after it, and what stands in nobr moves to the next
    /// line as a whole.
    /// </summary>
    [Theory]
    [InlineData("aa bb cc", 3.9, 3)]
    [InlineData("aa bb cc", 4.5, 2)]
    [InlineData("aa bb   cc", 6, 2)]
    [InlineData("aaaaaaaaaa", 4, 3)] // a word too long is cut
    [InlineData("aa <nobr>bb cc</nobr>", 6, 2)]
    [InlineData("aa\n\nbb", 9, 3)]
    [InlineData("aa-bb", 4, 2)]
    public void Lines_break_between_words(string text, double letters, int lines)
    {
        var a = new Label("a").PreferredWidth;
        var label = new Label(text) { Wraps = true };
        Assert.Equal(lines * new Label("a").Size.Y, label.NaturalHeight((float)letters * a + 1), 3);
    }

    [Theory]
    [InlineData("船の坂、二本目", 5, "船の坂、|二本目")]
    [InlineData("モノレール始動", 6, "モノレール|始動")]
    [InlineData("転車台に油を", 5, "転車台に|油を")]
    [InlineData("クレーン\u00A01を始動", 6, "クレーン\u00A01を|始動")]
    [InlineData("みんなのお昼", 5, "みんなの|お昼")]
    [InlineData("スタンプをためて", 7, "スタンプを|ためて")]
    [InlineData("これは「門」です", 4, "これは|「門」|です")]
    [InlineData("動いた！すごい", 4, "動いた！|すごい")]
    [InlineData("動いた！すごい", 3, "動い|た！|すごい")]
    [InlineData("打掃發射台", 3, "打掃發|射台")]
    [InlineData("Occhio ! Oui", 7, "Occhio ! |Oui")]
    [InlineData("Больше рук — быстрее", 7, "Больше |рук — |быстрее")]
    public void Every_script_has_its_own_places_to_break(string text, int letters, string lines)
    {
        var layout = new TextLayout();
        layout.Read(text, TextStyle.Default);
        // Room is measured in widths of the first letter. With 4, "動いた！" fits on one line. With 3
        // it must be cut, and the cut comes before "た", because "！" may not begin a line.
        layout.Wrap(letters * layout.Letters[0].Advance + 1);
        // Lines are ranges of the text, so a space at which a line breaks still belongs to the
        // line before it, as in "Occhio ! ".
        Assert.Equal(lines, string.Join('|', layout.Lines.ToArray().Select(line => text[line.Start..line.End])));
    }

    [Theory]
    [InlineData("wwww.")]
    [InlineData("wwwww")]
    public void A_text_becomes_smaller_before_the_end_of_a_word_stands_alone(string word)
    {
        // One unit less than the word needs: at full size its last character would fall to a
        // second line, though the height has room for that.
        var label = screen.Hud.Add(new Label(word) { Wraps = true, Height = 200, Width = new Label(word).PreferredWidth - 1 });
        Assert.InRange(label.Shrinkage, 0.75f, 0.95f);
    }

    [Fact]
    public void Spaces_at_the_end_do_not_push_a_number_aside()
    {
        var label = screen.Hud.Add(new Label { Width = 300, Align = Align.End });
        label.SetText("12.4K           ");
        var padded = screen.Draw()[^1].At;
        label.SetText("12.4K");
        // The last quad is the K in both cases, so equal matrices mean that the spaces moved
        // nothing. M31 is its left edge, and with its advance at size 32 it ends exactly at the
        // label's right edge.
        Assert.Equal(screen.Draw()[^1].At, padded);
        Assert.Equal(300, padded.M31 + FontMetrics.Of(FontFace.Black).Advance('K') * 32, 3);
    }

    [Fact]
    public void Text_shrinks_to_its_room_and_links_are_found_there()
    {
        var label = screen.Hud.Add(new Label("Read the <link=\"https://example.org/terms\"><u>terms</u></link>") { Width = 150, Height = 40,
            Align = Align.Centre });
        Assert.True(label.PreferredWidth > 160);
        Assert.All(screen.Draw(), quad => Assert.InRange(quad.At.M31, 0, 150));
        // The points are on "Read the", on "terms" and below the shrunken letters. The last is
        // still inside the label, so a link is found by its letters and not by the label's height.
        Assert.Null(label.LinkAt(new(20, 20)));
        Assert.Equal("https://example.org/terms", label.LinkAt(new(130, 20)));
        Assert.Null(label.LinkAt(new(130, 39)));
        // Four characters are "Read", so the underline of the hidden link must not be drawn
        // either.
        label.VisibleCharacters = 4;
        Assert.Equal(4, screen.Draw().Length);
    }
}
