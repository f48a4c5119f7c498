/*
 * Lays out the summary of a box in its constructor and lets it drop into place with Fall. The
 * field things lists the cards first and then the items, which sets the order of falling.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>All that was in a box: its cards, as large as their number allows, and below them the rest.</summary>
sealed class ToolboxRewardOverviewView : Column
{
    const float BetweenThings = 0.06f; // seconds

    readonly UiNode[] things;

    public ToolboxRewardOverviewView(string boxName, IReadOnlyList<CardFace> cards, IReadOnlyList<GameItemView> items)
    {
        (Anchor, Margin, Width, Spacing) = (Anchor.Centre, new(0, 0, 0, 200), 968, 56);
        // Four cards make two rows of 2, six make two rows of 3, and seven make rows of 4 and 3
        // with the smallest cards.
        var (columns, width) = cards.Count switch { <= 4 => (2, 372f), <= 6 => (3, 300), _ => (4, 224) };
        ManagerItemCardView[] views = [.. cards.Select(card => new ManagerItemCardView(card) { Width = width })];
        var tiles = new GameItemContainerView { MaxScalingType = GameItemStepScalingType.L, Active = items.Count > 0 };
        tiles.Children.Add([.. items]);
        things = [.. views, .. items];
        Children.Add([
            new Label(boxName, UiStyle.Bright(84) with { Color = UiStyle.Gold }) { Align = Align.Centre },
            new Column
            {
                Spacing = 48, Active = cards.Count > 0,
                Children = { views.Chunk(columns).Select(row => new Row { Justify = Align.Centre, Spacing = 40, Children = { row } }) },
            },
            tiles,
        ]);
    }

    /// <summary>One thing after the other drops into its place.</summary>
    public void Fall()
    {
        // Thing i starts at i × 0.06 s, the sixth at 0.3 s, so neighbours overlap. All are made
        // invisible beforehand.
        var falling = new Sequence();
        foreach (var (i, thing) in things.Index())
        {
            (thing.Alpha, thing.Scale) = (0, new(1.5f));
            falling.Insert(i * BetweenThings, thing.FadeTo(1, 0.1f)).Insert(i * BetweenThings, thing.ScaleTo(1, 0.25f).Ease(Ease.OutBack));
        }
        // If the node is disabled midway, the sequence completes, so nothing stays half faded.
        falling.Unscaled().TieTo(this, LinkBehaviour.CompleteOnDisable);
    }
}
