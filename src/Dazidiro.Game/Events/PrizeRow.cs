using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>All milestones of an event in one line that can be pulled aside, strung on a bar that fills.</summary>
public sealed class PrizeRow : Scroll
{
    const float Tile = 142, Gap = 22, BarHeight = 22;

    /// <param name="prizes">One for each milestone.</param>
    /// <param name="progress">Of the bar, from the first to the last.</param>
    /// <param name="reached">So many can be taken, or were.</param>
    /// <param name="taken">So many were.</param>
    public PrizeRow(IReadOnlyList<PrizeFace> prizes, float progress = 0, int reached = 0, int taken = 0)
        : base(Line(prizes, progress, reached, taken), isHorizontal: true) =>
        Height = Tile + 74;

    static UiNode Line(IReadOnlyList<PrizeFace> prizes, float progress, int reached, int taken)
    {
        const float side = 40;
        var line = new UiNode { Width = prizes.Count * (Tile + Gap) - Gap + 2 * side };
        line.Add(new ProgressBar(UiStyle.Amber, BarHeight) { Anchor = Anchor.FillBottom, Margin = new(side + Tile / 2, 0, side + Tile / 2, 22),
            Value = progress, Gradient = Rgba.Of(0x161D38) });
        for (var i = 0; i < prizes.Count; i++)
        {
            var prize = prizes[i];
            var canTake = i >= taken && i < reached;
            line.Add(new GameItemView(prize.Icon, prize.Rarity, Tile)
            {
                Position = new(side + i * (Tile + Gap), 0), Text = prize.Amount,
                IsClaimed = i < taken, ShowNotificationHigh = canTake, ShowOuterGlow = canTake,
            });
            line.Add(new Box(i < reached ? UiStyle.Amber : FourCornerColor.Of(0x5A6694, 0x46517C), 30)
            {
                Position = new(side + i * (Tile + Gap) + Tile / 2 - 30, Tile + 8), Size = new(60), Outline = Rgba.Of(0x161D38), OutlineWidth = 6,
                    TakesTouches = false,
                Children = { new Label($"{i + 1}", UiStyle.Bright(30)) { Anchor = Anchor.Fill, Align = Align.Centre } },
            });
        }
        return line;
    }
}
