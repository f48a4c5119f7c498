using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>One milestone of an event: its first prize, and below it its number.</summary>
public sealed class EventDazidiroMilestoneRewardView : UiNode
{
    public const float Tile = 142, Gap = 22, NumberHeight = 74;

    const float Ring = 60, StringHeight = 22;

    static readonly FourCornerColor Open = FourCornerColor.Of(0x5A6694, 0x46517C), Dark = Rgba.Of(0x161D38);

    readonly Box ring, dots;
    readonly Label number = new("", UiStyle.Bright(30)) { Anchor = Anchor.Fill, Align = Align.Centre };

    public EventDazidiroMilestoneRewardView()
    {
        Size = new(Tile, Tile + NumberHeight);
        Children.Add([
            ClaimRewardsButton,
            dots = new Box(Dark, StringHeight / 2) { Position = new(Tile / 2, Tile + 8 + (Ring - StringHeight) / 2), Size = new(Tile + Gap, StringHeight),
                TakesTouches = false, Active = false },
            ring = new Box(Open, Ring / 2) { Position = new((Tile - Ring) / 2, Tile + 8), Size = new(Ring), Outline = Rgba.Of(0x161D38), OutlineWidth = 6,
                TakesTouches = false, Children = { number } },
        ]);
    }

    /// <summary>The prize itself; what it holds comes from <see cref="Show"/>.</summary>
    public ReactiveButton ClaimRewardsButton { get; } = new(Rgba.Clear) { Name = "TakePrize", Anchor = Anchor.FillTop, Height = Tile };

    /// <summary>The string, between neighbours of one row.</summary>
    public bool HasDots { set => dots.Active = value; }

    /// <param name="milestone">Counted from 1.</param>
    /// <param name="prize">Its tile, which somebody else takes away again.</param>
    /// <param name="state">Whether the milestone was reached, and its prize taken.</param>
    /// <param name="isNextReached">Whether the string shines up to the next one.</param>
    public void Show(int milestone, GameItemView prize, GameItemClaimState state, bool isNextReached = false)
    {
        number.Text = $"{milestone}";
        (prize.Anchor, prize.ShowNotificationHigh) = (Anchor.Fill, state == GameItemClaimState.Claimable);
        ClaimRewardsButton.Add(prize);
        ring.Gradient = state == GameItemClaimState.Default ? Open : UiStyle.Amber;
        dots.Gradient = isNextReached ? UiStyle.Amber : Dark;
    }
}
