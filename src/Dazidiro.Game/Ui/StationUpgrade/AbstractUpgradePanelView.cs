using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A panel that shows one of several things, with a button to the next one on each side of its name.</summary>
public interface ISwipeableView
{
    bool IsActive { get; }
    ReactiveButton SwipeRightButton { get; }
    ReactiveButton SwipeLeftButton { get; }
}

/// <summary>What the panels have in common on which stations, managers and classics get better.</summary>
public abstract class AbstractUpgradePanelView : PanelView, ISwipeableView
{
    protected AbstractUpgradePanelView()
    {
        Frame = new("") { Width = UiTree.ReferenceSize.X - 2 * UiStyle.ScreenMargin };
        Frame.Heading.Children.Insert(0, StationIconImage);
        Frame.Heading.Children.Insert(2, SwipeLeftButton);
        Frame.Heading.Children.Insert(3, SwipeRightButton);
        CloseButtons.Add(Frame.CloseButton.KnownAs(ArrowLocation.UpgradeStationCloseButton));
        HeadingColors = Frame.Heading.Add(new AnimatedGradient(Frame.Heading));
    }

    public bool IsActive => Active;
    public ReactiveButton SwipeRightButton { get; } = new PushButton("", ButtonStyle.Blue, PictureKeys.Next) { Name = "Next", Width = UiStyle.TouchTarget };
    public ReactiveButton SwipeLeftButton { get; } = new PushButton("", ButtonStyle.Blue, PictureKeys.Back) { Name = "Previous", Width = UiStyle.TouchTarget };

    public bool CanSwipe { set => SwipeRightButton.Active = SwipeLeftButton.Active = value; }

    public Label HeaderText => Frame.TitleText;
    public Picture StationIconImage { get; } = new(null, 72);
    public StatsUpgradeComponentView MainStatsUpgradeComponent { get; } = new("MainStats");

    /// <summary>Fades from one thing to the next.</summary>
    public AnimatedGradient HeadingColors { get; }

    protected PanelFrame Frame { get; }
}
