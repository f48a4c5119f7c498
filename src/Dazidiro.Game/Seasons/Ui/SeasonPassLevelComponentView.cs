/*
 * Builds one row of the season ladder: a level stamp over the rail, and a prize cell for each of
 * the three tracks. The row only lays out its parts and hands out the cells through
 * RewardComponentViewMapping. Whoever drives it gives a cell its tiles with SetRewards and says by
 * State how the prize stands. The State setter decides which mark shows and how the tiles look,
 * and SetRewards runs it again, so the two may come in either order.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>How the prize of one track on one level stands.</summary>
public enum RewardState
{
    /// <summary>The player has no ticket for the track.</summary>
    Locked = 0,
    Claimable = 1,
    Claimed = 2,
    /// <summary>
    /// Has no mark of its own: button, check and lock are all off, and the tiles are at full
    /// strength without a glow.
    /// </summary>
    Unreached = 3,
}

/// <summary>One level of the ladder: its stamp on the rail, and a prize on each track.</summary>
public sealed class SeasonPassLevelComponentView : UiNode
{
    public const float RailWidth = 172, Side = 28, Gap = 14, RowHeight = 220;

    public SeasonPassLevelComponentView(SeasonTheme theme)
    {
        (Anchor, Height) = (Anchor.FillTop, RowHeight);
        // (172 - 128) / 2 = 22 puts the middle of the stamp at 86, where the rail of the panel has
        // its middle too.
        LevelIconView = new(theme, 128) { Anchor = Anchor.Left, Position = new((RailWidth - 128) / 2, 0) };
        Children.Add([
            new Box(Rgba.Of(0x26305A, 0.1f)) { Anchor = Anchor.FillBottom, Margin = new(RailWidth, 0, Side, 0), Height = 3, TakesTouches = false },
            LevelIconView,
            new Row { Anchor = Anchor.Fill, Margin = new(RailWidth, 0, Side, 0), Spacing = Gap, Align = Align.Stretch,
                Children = { RewardComponentViewMapping.Values } },
        ]);
    }

    public SeasonPassLevelIconView LevelIconView { get; }

    /// <summary>
    /// Filled before the constructor body runs, which already puts these cells into its row.
    /// </summary>
    public IReadOnlyDictionary<SeasonPassRewardType, SeasonPassLevelRewardComponent> RewardComponentViewMapping { get; } =
        new[] { SeasonPassRewardType.Free, SeasonPassRewardType.Premium, SeasonPassRewardType.Ultimate }
            .ToDictionary(type => type, type => new SeasonPassLevelRewardComponent { Name = $"{type}" });
}

/// <summary>One or two prizes. All of it can be tapped: to take them, or to hear what they need.</summary>
public sealed class SeasonPassLevelRewardComponent : ReactiveButton
{
    const float Large = 168, Small = 128;

    readonly Row tiles = new() { Anchor = Anchor.Centre, Spacing = 8 };
    readonly Box check, lockSign;

    public SeasonPassLevelRewardComponent()
    {
        (Gradient, Grow, Width) = (Rgba.Clear, 1, 0);
        Children.Add([
            tiles,
            ClaimButton = new PushButton(LocalizationService.Localize("Label.Claim"))
            {
                Name = "Claim", Anchor = Anchor.Bottom, Position = new(0, -4), Size = new(196, 74), MinHeight = 0, Face = { TextStyle = UiStyle.Bright(38) },
            },
            check = new Box(UiStyle.Green, 38) { Anchor = Anchor.Centre, Size = new(76), TakesTouches = false,
                Children = { new Picture(PictureKeys.Check, 52) { Anchor = Anchor.Centre } } },
            lockSign = new Box(Rgba.Of(0x3A466B), 23) { Anchor = Anchor.Centre, Size = new(46), Outline = Rgba.White, OutlineWidth = 4, TakesTouches = false,
                Children = { new Picture(PictureKeys.Lock, 30) { Anchor = Anchor.Centre } } },
        ]);
    }

    public PushButton ClaimButton { get; }

    public RewardState State
    {
        get;
        set
        {
            field = value;
            (ClaimButton.Active, check.Active, lockSign.Active) = (value == RewardState.Claimable, value == RewardState.Claimed, value == RewardState.Locked);
            foreach (var tile in tiles.GetAll<GameItemView>())
            {
                tile.Alpha = value == RewardState.Claimed ? 0.4f : 1;
                tile.ShowOuterGlow = value == RewardState.Claimable;
            }
        }
    } = RewardState.Unreached;

    public void SetRewards(IReadOnlyList<GameItemView> rewards)
    {
        foreach (var tile in rewards) tile.Size = new(rewards.Count > 1 ? Small : Large);
        // Tiles are added and none are taken away, so a cell is meant to get its prizes once.
        tiles.Children.Add(rewards);
        // Keeps the lock at the right edge of the tiles: two take 128 + 8 + 128 = 264, half of it
        // 132, and one takes 168, half of it 84.
        lockSign.Position = new(rewards.Count > 1 ? 126 : 84, -78);
        // Looks idle but runs the setter: it dresses the new tiles, and it hides the marks if no
        // state was set yet, since the initialiser of State fills only the field.
        State = State;
    }
}
