using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The way to the next treasure. The leading classic rides on the end of what is done; paler before it lies what the next press adds.</summary>
sealed class CityCleanupProgressComponentView : UiNode
{
    const float BarHeight = 50, TreasureSize = 172, LeaderSize = 124;

    readonly Box done = new(UiStyle.Green, BarHeight / 2 - 8) { Margin = 8 }, next = new(Rgba.Of(0xB8F59A, 0.55f), BarHeight / 2 - 8) { Margin = 8 };
    readonly Picture leader = new(null, LeaderSize) { Scale = new(-1, 1) };
    readonly Row atHome = new() { Spacing = 14 }, caption;
    readonly UiNode rider;

    public CityCleanupProgressComponentView()
    {
        Height = 128;
        rider = new() { Pivot = new(0.62f, 0.68f), Size = new(LeaderSize), Children = { leader } };
        ProgressBarParent = new(FourCornerColor.Of(0x18234A, 0x2B3A63), BarHeight / 2)
        {
            Anchor = Anchor.FillBottom, Height = BarHeight, Margin = new(0, 0, 60, 14), Outline = Rgba.White, OutlineWidth = 5, Shadow = UiStyle.PillShadow,
            Children = { next, done, rider, TotalCleanupText },
        };
        caption = new() { Spacing = 14, Align = Align.Centre, Children = { ProgressSubTitle, atHome } };
        Children.Add([
            ProgressBarParent, caption,
            new Box(Rgba.Clear, 60) { Anchor = Anchor.Right, Size = new(90), Position = new(-40, 10), Shadow = new(70, Rgba.Of(0xFFE27A, 0.9f)) },
            NextTreasureLockButton,
        ]);
        NextTreasureLockButton.Children.Add([Treasure, NextTreasureLocked]);
        SetProgress(0, 0);
    }

    public Label ProgressSubTitle { get; } = new("", UiStyle.Title);

    /// <summary>All that the treasure takes.</summary>
    public Label TotalCleanupText { get; } = new("", UiStyle.Bright(32)) { Anchor = Anchor.Right, Margin = new(0, 0, 120, 0) };

    /// <summary>Hops when something arrives.</summary>
    public Box ProgressBarParent { get; }
    public Picture Treasure { get; } = new(null, TreasureSize);

    /// <summary>Says why the treasure stays closed.</summary>
    public ReactiveButton NextTreasureLockButton { get; } =
        new(Rgba.Clear) { Name = "Treasure", Anchor = Anchor.Right, Position = new(6, 8), Size = new(TreasureSize) };

    public IconTile NextTreasureLocked { get; } = new(PictureKeys.Lock, 62) { Anchor = Anchor.BottomRight, Position = new(-14, -18) };

    /// <summary>Who rides ahead; null for nobody.</summary>
    public int? Leader { set => leader.Key = value is { } id ? PictureKeys.Classic(id) : null; }

    /// <summary>The kinds of classics that are stronger on this corner.</summary>
    public IEnumerable<string> AtHome
    {
        set
        {
            atHome.Children.Clear();
            foreach (var kind in value)
                atHome.Add(new IconTile(kind, 50) { Children = { new Picture(PictureKeys.Up, 34) { Anchor = Anchor.BottomRight, Position = new(16, 6),
                    Tint = UiStyle.Mint } } });
        }
    }

    /// <summary>Both from 0 to 1.</summary>
    /// <param name="current">What is done.</param>
    /// <param name="pending">Where the next press leads.</param>
    public void SetProgress(float current, float pending)
    {
        (current, pending) = (Math.Clamp(current, 0, 1), Math.Clamp(pending, 0, 1));
        done.Active = current > 0;
        next.Active = pending > current;
        (done.AnchorMax, next.AnchorMax) = (new(Math.Max(current, 0.05f), 1), new(Math.Max(pending, 0.05f), 1));
        rider.AnchorMin = rider.AnchorMax = new(Math.Clamp(current, 0.08f, 0.92f), 0.5f);
        // The classic never stands before words.
        TotalCleanupText.Active = current < 0.74f;
        var isLeftFree = current >= 0.45f;
        caption.Anchor = isLeftFree ? Anchor.TopLeft : Anchor.TopRight;
        caption.Position = new(isLeftFree ? 8 : -TreasureSize - 40, -4);
    }
}
