/*
 * Lays out the panel of projects: a heading with the player's currency and a tooltip button, two
 * tiles with totals, the tier with its progress, and a row of project cards. When all is built, a
 * text takes the place of that row. The constructor assembles the tree and sets the texts that do
 * not depend on the game's state; the controller fills in the rest on opening.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What can be built with the ideas of the stations.</summary>
public sealed class InvestmentPanelView : PanelView
{
    /// <summary>
    /// The number of cards. The controller makes one card controller for each, so it follows a
    /// change here.
    /// </summary>
    const int Offers = 3;
    const float TileHeight = 92;

    readonly Label completedText = new("", UiStyle.Strong) { Wraps = true, Align = Align.Centre, Margin = new(40, 60) };
    readonly Row offers;
    /// <summary>
    /// Kept in a field because IsWorkersUnlocked fades it later.
    /// </summary>
    readonly IconTile workersIcon = new(PictureKeys.Worker, 64);

    public InvestmentPanelView()
    {
        var frame = Add(new PanelFrame("") { Anchor = Anchor.Centre, Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin });
        OpenCards = [frame];
        frame.TitleText.SetText(() => LocalizationService.Localize("Name.Investment"));
        // Index 1 puts the currency behind the first node that the frame's heading already has,
        // and the tooltip button then follows at index 2. The order of the two calls matters, as
        // an index beyond the end would throw.
        frame.Heading.Children.Insert(1, new Row
        {
            Height = 72, Padding = new(10, 0, 24, 0), Spacing = 8, Radius = 36, Gradient = UiStyle.Night,
                Children = { InvestmentCurrencyImage, CurrencyAmountText },
        });
        frame.Heading.Children.Insert(2, TooltipButton);
        CloseButtons.Add(frame.CloseButton);

        // Equal width and equal growth make the cards share the row evenly.
        ComponentViews = [.. Offers.TimesSelect(() => new InvestmentComponentView { Grow = 1, Width = 300 })];
        // Stretch makes the cards equally high, even when their descriptions differ in length.
        offers = new() { Spacing = UiStyle.Gap, Align = Align.Stretch, Justify = Align.Centre, Children = { ComponentViews } };
        TooltipText.SetText(() => LocalizationService.Localize("Panel.Investment.Tooltip"));
        completedText.SetText(() => LocalizationService.Localize("Panel.Investment.Completed"));
        // A child of the button, so it is placed by the button and moves with it.
        TooltipComponentView = TooltipButton.Add(new TooltipComponentView(TooltipComponentView.TipDirection.TopCenter, TooltipText));
        frame.Body.Children.Add([
            new Row { Spacing = UiStyle.Gap, Children = { Tile(new IconTile(PictureKeys.Coins, 64), IncomeText), Tile(workersIcon, TotalWorkersText) } },
            new Row { Spacing = UiStyle.Gap, MinHeight = 60, Children = { TierText, ProgressBarImage } },
            offers, completedText,
        ]);
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
        // Comes last because the setter needs offers, which is created above. Cards and completed
        // text are both in the body, and this hides the text from the start.
        IsCompleted = false;
    }

    /// <summary>
    /// Property initialisers run before the constructor's body, which is why that can already put
    /// these nodes into the tree.
    /// </summary>
    public Label IncomeText { get; } = new("", UiStyle.Strong) { Grow = 1 };
    public Label TotalWorkersText { get; } = new("", UiStyle.Strong) { Grow = 1 };
    public Label TierText { get; } = new("", UiStyle.Strong);

    /// <summary>To the next tier.</summary>
    public ProgressBar ProgressBarImage { get; } = new(UiStyle.Amber, 40) { Grow = 1 };

    /// <summary>
    /// Has no picture until the controller sets its key.
    /// </summary>
    public Picture InvestmentCurrencyImage { get; } = new(null, 60);
    public Label CurrencyAmountText { get; } = new("", UiStyle.Number) { Name = "Ideas" };
    public PushButton TooltipButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Info) { Name = "Info", Width = UiStyle.TouchTarget };
    public TooltipComponentView TooltipComponentView { get; }
    public IReadOnlyList<InvestmentComponentView> ComponentViews { get; }

    /// <summary>Nothing is left to build here.</summary>
    public bool IsCompleted { set => (offers.Active, completedText.Active) = (!value, value); }

    /// <summary>Gray until the player knows workers.</summary>
    public bool IsWorkersUnlocked { set => workersIcon.Alpha = value ? 1 : 0.4f; }

    /// <summary>
    /// Wraps at a width of 620, so a long explanation grows downwards and not sideways.
    /// </summary>
    Label TooltipText { get; } = new("", UiStyle.Text) { Wraps = true, Width = 620 };

    /// <summary>
    /// Both tiles start at the same width and grow alike, so each takes half of the row.
    /// </summary>
    static Row Tile(UiNode icon, Label text) => new()
    {
        Grow = 1, Width = 400, Height = TileHeight, Padding = new(16, 0, 20, 0), Spacing = 16, Radius = UiStyle.RowRadius, Gradient = UiStyle.Row,
            Children = { icon, text },
    };
}
