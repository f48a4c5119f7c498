using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A picture across the screen. In a wide window its mirror images go on at both sides, without a seam.</summary>
public sealed class WidePicture : UiNode
{
    const int EachSide = 2; // enough for a window three times as wide as high
    const float Overlap = 2; // or a hair of the ground would show between them

    /// <param name="key">In the middle.</param>
    /// <param name="width">Of one picture.</param>
    /// <param name="height">Of the band.</param>
    /// <param name="aside">At the sides, if there is a picture with less on it.</param>
    public WidePicture(string key, float width, float height, string? aside = null)
    {
        (Anchor, Size) = (Anchor.Top, new(width, height));
        for (var i = -EachSide; i <= EachSide; i++)
        {
            var isMirrored = i.IsOdd();
            Add(new Picture(i == 0 ? key : aside ?? key) { Position = new(i * width, 0), Size = new(width + Overlap, height), Aspect = 0,
                Scale = new(isMirrored ? -1 : 1, 1) });
        }
    }
}
