using System.Reactive.Linq;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>Leads to the next thing by the two buttons beside a panel's name, or by a swipe over the panel.</summary>
public sealed class SwipeUpgradePanelController
{
    public SwipeUpgradePanelController(
        ISwipeableModel model, ITogglableFeatureCollectionModel features, IInputModel input, IPanelManagementService panels, ISwipeableView view,
        IDisposer disposer)
    {
        var swiping = features.GetTogglableFeature(TogglableFeatureId.PanelSwiping);
        Observable.Merge(
                view.SwipeLeftButton.OnClickAsObservable().Select(_ => SwipeDirection.Left),
                view.SwipeRightButton.OnClickAsObservable().Select(_ => SwipeDirection.Right),
                input.OnSwipe.Where(_ => IsOnTop() && !input.IsPointerOverNothing))
            .Where(_ => swiping.Enabled.Value).Subscribe(model.Swipe).AddTo(disposer);

        bool IsOnTop() => view.IsActive && panels.OpenPanels is [.., var top] && top.ViewType == view.GetType();
    }
}

/// <summary>Switches off the way from one thing to the next, for the tutorial.</summary>
public sealed class SwipeUpgradePanelToggleableFeature : ITogglableFeature
{
    readonly ReactiveProperty<bool> enabled = new(true);

    public TogglableFeatureId FeatureId => TogglableFeatureId.PanelSwiping;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;
    public void SetIsEnabled(bool value) => enabled.Value = value;
}
