namespace Dazidiro.Engine.Interface;

[Flags]
enum LetterMarks : byte
{
    None = 0,
    Underline = 1,
    Italic = 2,
    NoBreak = 4,
}

/// <summary>A letter or inline picture of a text, after its tags were read; places are those of the layout.</summary>
struct Letter
{
    public int Code;
    public float Size, Advance, Raised;
    public LetterMarks Marks;

    /// <summary>Its own colour, alpha 0 for the text's.</summary>
    public Rgba Color;

    /// <summary>Key of an inline picture that stands in place of a letter.</summary>
    public string? Sprite;
    public string? Link;

    /// <summary>Left end on the baseline, from the left top corner of the text.</summary>
    public float X, Y;
}
