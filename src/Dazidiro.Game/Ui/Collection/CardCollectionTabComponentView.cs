using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Everybody of one kind: those who are here in large, those who are missing small and calm below.</summary>
public sealed class CardCollectionTabComponentView : UiNode
{
    const float SideMargin = 34, WidestList = 2200;
    const float Beginning = 0.85f, BetweenRows = 0.04f, FadeSeconds = 0.15f;
    const int RowsInSight = 6;

    readonly CardCollectionTabType tabType;
    readonly Scroll scroll;
    readonly Column list = new() { Anchor = Anchor.Top, Padding = new(SideMargin, 44, SideMargin, 80), Spacing = 56 };
    readonly Grid owned = new() { Spacing = new(26, 46) }, missing = new() { Spacing = new(24, 34) };

    public CardCollectionTabComponentView(CardCollectionTabType tabType, CardCollectionTabButtonView buttonView)
    {
        this.tabType = tabType;
        ButtonView = buttonView;
        Name = $"{tabType}";
        Anchor = Anchor.Fill;
        list.Children.Add([owned, missing]);
        scroll = Add(new Scroll(new UiNode { Children = { list } }) { Anchor = Anchor.Fill });
    }

    public CardCollectionTabButtonView ButtonView { get; }

    public bool ScrollingEnabled
    {
        set
        {
            scroll.Stop();
            scroll.Offset = 0;
            scroll.TakesDrags = value;
        }
    }

    /// <summary>Whoever joins grows and moves up to the others who are here.</summary>
    public void Show(IEnumerable<ManagerCollectionCardView> inOrder)
    {
        foreach (var card in inOrder.ToArray()) (card.CardView.Card.State == CardState.Owned ? owned : missing).Add(card);
        (owned.Active, missing.Active) = (owned.Children.Count > 0, missing.Children.Count > 0);
    }

    /// <param name="tab">That the player has chosen.</param>
    /// <param name="isUnlocked">Whether he may see this one at all.</param>
    public void UpdateTab(CardCollectionTabType tab, bool isUnlocked)
    {
        ButtonView.IsUnlocked = isUnlocked;
        ButtonView.IsSelected = isUnlocked && tab == tabType;
        var wasActive = Active;
        Active = ButtonView.IsSelected;
        if (!Active || wasActive) return;
        Alpha = 0;
        this.FadeTo(1, FadeSeconds);
    }

    /// <summary>The cards come row by row.</summary>
    public void PlayArrival()
    {
        var row = 0;
        foreach (var grid in new[] { owned, missing })
            foreach (var cards in grid.Children.Chunk(grid.Columns).Take(RowsInSight - row))
            {
                foreach (var card in cards)
                {
                    card.Scale = new(Beginning);
                    card.ScaleTo(1, 0.25f).Ease(Ease.OutBack).Delay(BetweenRows * row);
                }
                row++;
            }
    }

    // A wide window gets more columns of the same cards.
    protected override void Arrange(System.Numerics.Vector2 size)
    {
        var width = MathF.Min(size.X, WidestList);
        owned.Columns = Math.Max(3, (int)((width - 2 * SideMargin) / 345));
        missing.Columns = Math.Max(4, (int)((width - 2 * SideMargin) / 256));
        list.Width = width;
        base.Arrange(size);
    }
}
