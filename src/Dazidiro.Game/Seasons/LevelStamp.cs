using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>The number of a level. Once it is reached it has its postmark.</summary>
public sealed class LevelStamp : StampView
{
    static readonly FourCornerColor Ahead = FourCornerColor.Of(0xC3CCDF, 0xA4B0CA);

    public LevelStamp(int level, SeasonTheme theme, bool isReached, float size) : base($"{level}", size, isReached ? theme.Accent : Ahead)
    {
        if (!isReached) return;
        Add(new Picture("Flat.Postmark", size * 0.74f) { Anchor = Anchor.Centre, Position = new(size * 0.34f, size * 0.3f), Rotation = new(0, 0, -18),
            Tint = Rgba.Of(0x26305A, 0.62f) });
    }
}
