using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Tutorial;

/// <summary>
/// What the valley shouts when a dead thing works again, letter by letter in a bow over it. It comes out of the thing
/// itself, with light behind. Only for great moments.
/// </summary>
sealed class Shout : UiNode, IComicWords
{
    const float LetterSize = 208, Room = 300; // units
    const float Radius = 2000, Between = 0.05f, Growth = 0.45f; // of the bow; seconds

    const float Depth = 24; // of the letters' sides
    const float Widest = 1010; // a longer word is written smaller

    static readonly Rgba Line = Rgba.Of(0x4A1C12), Side = Rgba.Of(0xD2691E);
    static readonly FourCornerColor[] Fills = [FourCornerColor.Of(0xFFFBC8, 0xFFC02E), FourCornerColor.Of(0xFFFFFF, 0xFFD98A)];

    readonly List<UiNode> letters = [];
    readonly float comes;

    /// <param name="comes">Seconds until its first letter jumps out.</param>
    public Shout(string word, float comes = 0)
    {
        this.comes = comes;
        (Size, TakesTouches, Touchable) = (Vector2.Zero, false, false);
        var widths = word.Select(letter => new Label(letter.ToString(), Style(Rgba.White)).PreferredWidth * 1.02f).ToArray();
        var at = -widths.Sum() / 2;
        var bow = Add(new UiNode { Size = Vector2.Zero, Scale = new(MathF.Min(1, Widest / widths.Sum())) });
        for (var i = 0; i < word.Length; i++)
        {
            var angle = (at + widths[i] / 2) / Radius;
            at += widths[i];
            letters.Add(bow.Add(
                Letter(word[i].ToString(), new Vector2(MathF.Sin(angle), 1 - MathF.Cos(angle)) * Radius, angle * 180 / MathF.PI, Fills[i % 2])));
        }
    }

    /// <summary>The letters jump out one after another, each a little further than it stays.</summary>
    public void Play()
    {
        var whole = comes + letters.Count * Between + Growth;
        Change.Run(0, whole, whole, Show).Unscaled().TieTo(this);
    }

    public void Show(float seconds)
    {
        for (var i = 0; i < letters.Count; i++) letters[i].Scale = new(Ease.OutBack.At(Math.Clamp((seconds - comes - i * Between) / Growth, 0, 1)));
    }

    static UiNode Letter(string letter, Vector2 place, float angle, FourCornerColor fill)
    {
        var node = new UiNode { Size = new(Room), Position = place - new Vector2(Room / 2), Rotation = new(0, 0, angle) };
        // A dark line round the whole, then its side, from below upwards, then its face.
        for (var depth = Depth; depth >= 0; depth -= 6) Put(Style(Line) with { Outline = Line, OutlineWidth = 0.3f }, depth);
        for (var depth = Depth; depth > 0; depth -= 2) Put(Style(Side) with { Outline = Side, OutlineWidth = 0.05f }, depth);
        Put(Style(Rgba.White), 0).Gradient = fill;
        return node;

        Label Put(TextStyle style, float depth) => node.Add(new Label(letter, style) { Anchor = Anchor.Fill, Align = Align.Centre, Shrinks = false,
            Position = new(0, depth) });
    }

    static TextStyle Style(Rgba colour) => new(LetterSize) { Color = colour };
}
