/*
 * Builds the scrolling ladder of a season as a tree of nodes, once, in the constructor. Ladder
 * lays three colour lanes and a progress rail over the full height, then adds one Step of 220 for
 * each level. A Step compares its level with the reached one to choose the state of the free
 * prize, and Cell turns a state into tiles, button, tick or lock. Nothing here listens for
 * changes, so new progress needs a new ladder.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Level for level, the rail with its stamps on the left.</summary>
public sealed class SeasonTracks : Scroll
{
    /// <summary>
    /// SeasonView takes the same three measures for the track heads, which keeps them over their
    /// columns. On its page of 1080 each column gets (1080 - 172 - 28 - 2 * 14) / 3 = 284.
    /// </summary>
    public const float RailWidth = 172, Side = 28, Gap = 14;
    const float RowHeight = 220;

    public static readonly FourCornerColor
        Free = FourCornerColor.Of(0xFFFFFF, 0xF3F5FB), Silver = FourCornerColor.Of(0xE4EAF5, 0xBFCBE0), Gold = FourCornerColor.Of(0xFFEDA8, 0xF7C64E);

    public SeasonTracks(SeasonTheme theme, IReadOnlyList<SeasonStep> steps, int reached) : base(Ladder(theme, steps, reached)) { }

    static UiNode Ladder(SeasonTheme theme, IReadOnlyList<SeasonStep> steps, int reached)
    {
        // The extra 260 lets the last row scroll clear of the fade at the foot, which SeasonView
        // makes FootHeight + 70 = 260 high.
        var ladder = new UiNode { Height = steps.Count * RowHeight + 260 };
        ladder.Add(new Row
        {
            Anchor = Anchor.Fill, Margin = new(RailWidth, 0, Side, 0), Spacing = Gap, Align = Align.Stretch,
            Children = { Lane(Free), Lane(Silver), Lane(Gold) },
        });
        ladder.Add(new Box(theme.IsDark ? Rgba.Of(0x0E1638) : Rgba.Of(0xFFFFFF, 0.75f), 13) { Position = new(RailWidth / 2 - 13, -30),
            Size = new(26, steps.Count * RowHeight + 230), TakesTouches = false });
        var done = steps.Count(step => step.Level <= reached);
        // The fill starts at -30: with three levels done it is 3.3 * 220 = 726 high and ends at
        // 696, a little into the fourth row.
        ladder.Add(new Box(theme.Accent, 13) { Position = new(RailWidth / 2 - 13, -30), Size = new(26, (done + 0.3f) * RowHeight), TakesTouches = false });
        for (var i = 0; i < steps.Count; i++) ladder.Add(Step(theme, steps[i], steps[i].Level <= reached, isFresh: steps[i].Level == reached, i));
        return ladder;
    }

    static UiNode Lane(FourCornerColor colour) =>
        new Box(FourCornerColor.Vertical(colour.TopLeft, Rgba.Lerp(colour.TopLeft, colour.BottomLeft, 0.6f))) { Grow = 1, Width = 0, TakesTouches = false };

    static UiNode Step(SeasonTheme theme, SeasonStep step, bool isReached, bool isFresh, int index)
    {
        var row = new UiNode { Anchor = Anchor.FillTop, Position = new(0, index * RowHeight), Height = RowHeight };
        row.Add(new Box(Rgba.Of(0x26305A, 0.1f)) { Anchor = Anchor.FillBottom, Margin = new(RailWidth, 0, Side, 0), Height = 3, TakesTouches = false });
        row.Add(new LevelStamp(step.Level, theme, isReached, 128) { Anchor = Anchor.Left, Position = new((RailWidth - 128) / 2, 0) });
        // Only the level just reached can be claimed, and lower ones count as claimed: with 5
        // reached, level 4 is Claimed, 5 Claimable and 6 Unreached.
        var free = !isReached ? TrackState.Unreached : isFresh ? TrackState.Claimable : TrackState.Claimed;
        row.Add(new Row
        {
            Anchor = Anchor.Fill, Margin = new(RailWidth, 0, Side, 0), Spacing = Gap, Align = Align.Stretch,
            Children = { Cell([step.Free], free), Cell([step.Silver], TrackState.Locked), Cell(step.Gold, TrackState.Locked) },
        });
        return row;
    }

    static UiNode Cell(PrizeFace[] rewards, TrackState state)
    {
        // Two tiles and their gap take 2 * 128 + 8 = 264 and fit a column of 284, which two of 168
        // would not.
        var tile = rewards.Length > 1 ? 128 : 168;
        var cell = new UiNode { Grow = 1, Width = 0 };
        var tiles = cell.Add(new Row { Anchor = Anchor.Centre, Spacing = 8 });
        foreach (var reward in rewards)
            tiles.Add(new GameItemView(reward.Icon, reward.Rarity, tile) { Text = reward.Amount, Alpha = state == TrackState.Claimed ? 0.4f : 1,
                ShowOuterGlow = state == TrackState.Claimable });
        if (state == TrackState.Claimable)
            cell.Add(new PushButton(LocalizationService.Localize("Label.Claim")) { Anchor = Anchor.Bottom, Position = new(0, -4), Size = new(196, 74),
                MinHeight = 0, Face = { TextStyle = UiStyle.Bright(38) } });
        if (state == TrackState.Claimed)
            cell.Add(new Box(UiStyle.Green, 38) { Anchor = Anchor.Centre, Size = new(76), TakesTouches = false,
                Children = { new Picture(PictureKeys.Check, 52) { Anchor = Anchor.Centre } } });
        // The lock sits at the upper right corner of the tiles: half of a single one is 84, half
        // of a pair is 132, so 126 is just inside.
        if (state == TrackState.Locked)
            cell.Add(new Box(Rgba.Of(0x3A466B), 23) { Anchor = Anchor.Centre, Position = new(rewards.Length > 1 ? 126 : 84, -78), Size = new(46),
                Outline = Rgba.White, OutlineWidth = 4, TakesTouches = false, Children = { new Picture(PictureKeys.Lock, 30) { Anchor = Anchor.Centre } } });
        return cell;
    }
}
