/*
 * Lays out the assignment panel and plays the change of classic before the garage. The constructor
 * stacks the stage, the upgrade section, the stats and the scrolling cards; the controller fills
 * them through the public properties. ShowForecourt compares the new garage and classic with the
 * pair in shown, and either swaps the picture at once or lets the trucks drive over an empty
 * forecourt. Colours goes into each picture key, so it has to be set before the first call.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Which classic works for a garage: the garage with its trucks above, everybody who could help below.</summary>
public sealed class TruckAssignmentPanelView : PanelView
{
    const float StageHeight = 540, Side = 24, PictureSize = 1200;
    const float TruckSize = 335, Way = 700, LeaveSeconds = 0.4f, ComeSeconds = 0.5f;
    const float SecondsForPicture = 1.2f; // until then its small one stands there

    static readonly Vector2 Middle = new(84, 10), Parked = new(-230, 32);

    // The empty one lies below, so that nothing is ever blank while another picture is still being taken.
    readonly Picture empty = Forecourt(), forecourt = Forecourt();
    /// <summary>
    /// Apart from the pictures of the forecourt, so that one truck can drive out and another in
    /// over the same background. Both are hidden except during a drive.
    /// </summary>
    readonly Picture leaving = Truck(), coming = Truck();
    (int Garage, int Classic) shown = (-1, -1);
    Tween? drive;

    public TruckAssignmentPanelView()
    {
        // Added before the frame so that it lies behind it. It is also one of the close buttons,
        // so a click beside the frame closes the panel.
        var shade = Add(new ReactiveButton(UiStyle.Shade) { Anchor = Anchor.Fill });
        var frame = Add(new PanelFrame("") { Anchor = Anchor.FillCentre, Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin,
            Margin = new(0, MainHudView.CountersHeight + MainHudView.IncomeTagHeight, 0, UiStyle.ScreenMargin) });
        CurrentGarageText = frame.TitleText;
        // Both go behind the heading's first child, and the order counts: the right one takes
        // index 2 only because the left one already stands at 1.
        frame.Heading.Children.Insert(1, SwitchGarageLeftButton);
        frame.Heading.Children.Insert(2, SwitchGarageRightButton);
        (frame.Body.Padding, frame.Body.Spacing) = (0, 0);
        frame.Body.Children.Add([
            new Mask { Height = StageHeight, Children = { empty, forecourt, leaving, coming } },
            GarageUpgradeComponentView,
            new Row { Padding = new(Side, 14, Side, 0), Spacing = 14, Children = { StatViews } },
            new Scroll(ItemsContainer) { Grow = 1, Height = 100, Radius = UiStyle.PanelRadius },
        ]);
        CloseButtons.AddRange([frame.CloseButton, shade]);
        OpenTransition = PanelTransitions.RiseIn(this, frame);
        CloseTransition = PanelTransitions.SinkOut(this, frame);
    }

    public Label CurrentGarageText { get; }
    public PushButton SwitchGarageLeftButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Back) { Name = "Previous", Width = UiStyle.TouchTarget };
    public PushButton SwitchGarageRightButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Next) { Name = "Next", Width = UiStyle.TouchTarget };
    public GarageUpgradeComponentView GarageUpgradeComponentView { get; } = new(hasClassic: false) { Margin = new(Side, 16, Side, 0) };

    /// <summary>What the garage's trucks can do.</summary>
    public IReadOnlyList<TruckAssignmentStatView> StatViews { get; } =
        [.. new[] { TruckArchetype.Speedy, TruckArchetype.Heavy, TruckArchetype.Endurance, TruckArchetype.Efficient }
            .Select(archetype => new TruckAssignmentStatView(archetype))];

    /// <summary>One for everybody who could help.</summary>
    public Grid ItemsContainer { get; } = new() { Name = "Classics", Columns = 3, Spacing = new(22, 50), Padding = new(Side + 8, 50, Side + 8, 50) };

    /// <summary>Name of the yard's palette.</summary>
    public string Colours { private get; set; } = Palette.Meadow.Name;

    /// <summary>Whoever works there stands before the open gate. Whoever leaves drives out, whoever comes drives in and nods.</summary>
    /// <param name="classic">-1 for none.</param>
    public void ShowForecourt(int garage, int classic)
    {
        var before = shown;
        shown = (garage, classic);
        // Has to come before the keys are set. The end of an earlier drive writes the forecourt's
        // key too, and coming later it would bring back the former classic.
        drive?.Kill(complete: true);
        empty.Key = KeyOf(garage, -1);
        // Only a change of classic at the same garage is worth a drive. From (3, 7) to (3, 9) the
        // trucks move; from (3, 7) to (4, 9), or at the first call from (-1, -1), the picture just
        // changes.
        if (Tree is null || before.Garage != garage || before.Classic == classic)
        {
            forecourt.Key = KeyOf(garage, classic);
            return;
        }
        // Uncovers the empty forecourt below. If nobody comes, it stays so, and that is the right
        // picture for -1.
        forecourt.Key = null;
        // Parked is (-230, 32), so this is about (-930, 265). The one who leaves ends there and
        // the one who comes starts there.
        var (sequence, outside) = (new Sequence(), Parked + new Vector2(-Way, Way / 3));
        if (before.Classic >= 0)
        {
            (leaving.Key, leaving.Active, leaving.Position) = (PictureKeys.Classic(before.Classic), true, Parked);
            sequence.Append(leaving.MoveTo(outside, LeaveSeconds).Ease(Ease.InCubic)).Call(() => leaving.Active = false);
        }
        if (classic >= 0)
        {
            (coming.Key, coming.Active, coming.Position) = (PictureKeys.Classic(classic), true, outside);
            // The full picture gets its key only when the truck has parked. The small one then
            // covers the same place for another 1.2 seconds, in case the full one is not ready
            // yet.
            sequence.Append(coming.MoveTo(Parked, ComeSeconds).Ease(Ease.OutCubic)).Append(coming.PunchRotation(new(0, 0, 4), 0.3f))
                .Call(() => forecourt.Key = KeyOf(garage, classic)).Wait(SecondsForPicture).Call(() => coming.Active = false);
        }
        // Runs on while game time is slowed or stopped. Closing the panel halfway completes the
        // drive, so the next opening does not find a blank forecourt or a truck on its way.
        drive = sequence.Unscaled().TieTo(this, LinkBehaviour.CompleteOnDisable);
    }

    string KeyOf(int garage, int classic) => PictureKeys.Forecourt(garage, classic).In(Colours);

    static Picture Forecourt() => new(null, PictureSize) { Anchor = Anchor.Centre, Position = Middle };
    static Picture Truck() => new(null, TruckSize) { Anchor = Anchor.Centre, Active = false };
}
