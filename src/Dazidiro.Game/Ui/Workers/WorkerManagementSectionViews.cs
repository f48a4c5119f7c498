/*
 * Holds the views that the workers panel spawns from pools: two kinds of section and the row of a
 * station. The controller picks a section by the number of stations, then puts rows into the
 * column that the section offers. The views only lay things out; texts and pictures are set from
 * outside.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>One or two stations of a kind need no heading.</summary>
public sealed class WorkerManagementFixedSectionView : Column
{
    public WorkerManagementFixedSectionView() => Spacing = UiStyle.Gap;

    /// <summary>
    /// The section is its own column for rows, so the controller can fill it just like one that
    /// folds.
    /// </summary>
    public Column StationSpawnParent => this;
}

/// <summary>More of them fold up under their name.</summary>
public sealed class WorkerManagementExpandSectionView : Column, IPooledView
{
    public WorkerManagementExpandSectionView()
    {
        // StationsSpawnParent is made by its initializer before this body runs, so it can be
        // handed over as the part that folds.
        ExpandComponentView = Add(new ExpandComponentView("", "", StationsSpawnParent));
        ExpandComponentView.Button.Add(
            new Row { Anchor = Anchor.Fill, Padding = new(16, 0, 100, 0), Spacing = 16, Children = { SectionIcon, SectionName, ValueText } });
    }

    public ExpandComponentView ExpandComponentView { get; }
    public IconTile SectionIcon { get; } = new(null, 60);
    public Label SectionName { get; } = new("", UiStyle.Strong) { Grow = 1 };
    public Label ValueText { get; } = new("", UiStyle.Strong);
    public Column StationsSpawnParent { get; } = new() { Spacing = UiStyle.Gap, Padding = new(0, UiStyle.Gap, 0, 0) };

    /// <summary>
    /// A pooled view comes back in the state it was left in; closing it at once keeps an opened
    /// section from showing up open for another type.
    /// </summary>
    public void ResetView() => ExpandComponentView.SetInstantaneousClosed();
}

/// <summary>A station with its workers.</summary>
public sealed class WorkerAssignmentStationComponentView : Row
{
    public WorkerAssignmentStationComponentView()
    {
        (Padding, Spacing) = (new(14, 12, 20, 12), 18);
        (Radius, Gradient) = (UiStyle.RowRadius, UiStyle.Row);
        // The fixed width of the middle column makes the worker places begin at the same point in
        // each row, however long the name; they take what room is left.
        Children.Add([Icon, new Column { Width = 210, Spacing = 4, Children = { Title, Amount } }, WorkerAssignmentComponent]);
    }

    public Picture Icon { get; } = new(null, 130);
    public Label Title { get; } = new("", UiStyle.Strong);
    public Label Amount { get; } = new("", UiStyle.Text);
    public WorkerAssignmentComponentView WorkerAssignmentComponent { get; } = new() { Grow = 1 };
}
