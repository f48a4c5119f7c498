using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>One for each rank, five at most.</summary>
public sealed class StarsView : Row
{
    public const int Most = 5;

    /// <param name="places">Shows also those that are still to come, as dents.</param>
    public StarsView(int rank, float size, int places = 0)
    {
        Spacing = size * 0.02f;
        for (var i = 0; i < Math.Max(rank, places); i++)
        {
            var isThere = i < rank;
            Add(new UiNode
            {
                Size = new(size),
                Children =
                {
                    // the rim
                    new Picture(PictureKeys.Star, isThere ? size * 1.3f : size)
                    {
                        Anchor = Anchor.Centre, Tint = isThere ? Rgba.Of(0x8A4B12) : Rgba.Of(0x000000, 0.16f),
                    },
                    new Picture(PictureKeys.Star, size) { Anchor = Anchor.Centre, Gradient = FourCornerColor.Of(0xFFF2A8, 0xFFB62E), Active = isThere },
                },
            });
        }
    }
}
