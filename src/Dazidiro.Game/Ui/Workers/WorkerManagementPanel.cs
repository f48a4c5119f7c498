/*
 * Lays out the panel of workers: a frame with two tiles for the totals, and below them a scrolling
 * list. It holds no logic of the game: a controller writes the amounts and puts sections into
 * StationParent. On each update the list takes the height of its content, up to a limit.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>All workers of the junkyard and where they are.</summary>
public sealed class WorkerManagementPanel : PanelView
{
    /// <summary>
    /// The list is as high as its content until this limit, then it scrolls: content of 700 gives
    /// 700, content of 1500 gives 1060.
    /// </summary>
    const float MostListHeight = 1060;

    readonly Scroll list;

    /// <summary>
    /// The initializers of the properties below run before this body, so StationParent and both
    /// amount labels already exist here.
    /// </summary>
    public WorkerManagementPanel()
    {
        var frame = Add(new PanelFrame("") { Anchor = Anchor.Centre, Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin });
        OpenCards = [frame];
        frame.TitleText.SetText(() => LocalizationService.Localize("Panel.Workers.Title"));
        CloseButtons.Add(frame.CloseButton);
        frame.Body.Children.Add([
            new Row { Spacing = UiStyle.Gap, Children = { Tile("Panel.Workers.Assigned", AssignedAmount), Tile("Panel.Workers.Free", UnassignedAmount) } },
            list = new(StationParent) { Radius = UiStyle.RowRadius },
        ]);
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
    }

    /// <summary>For the sections, one for each kind of station.</summary>
    public Column StationParent { get; } = new() { Spacing = UiStyle.Gap };
    public Label AssignedAmount { get; } = new("", UiStyle.Dark(44)) { Name = "Assigned" };
    public Label UnassignedAmount { get; } = new("", UiStyle.Dark(44) with { Color = UiStyle.Good }) { Name = "Free" };

    // Sections fold up and down.
    protected override void OnUpdate() => list.Height = MathF.Min(StationParent.Size.Y, MostListHeight);

    /// <summary>
    /// The label gets a function instead of a finished text, while the amount is left for the
    /// controller to fill.
    /// </summary>
    static Row Tile(string term, Label amount)
    {
        var name = new Label("", UiStyle.Text) { Grow = 1 };
        name.SetText(() => LocalizationService.Localize(term));
        return new() { Grow = 1, Width = 400, Height = 88, Padding = new(24, 0), Spacing = 12, Radius = UiStyle.RowRadius, Gradient = UiStyle.Row,
            Children = { name, amount } };
    }
}
