using System.Reactive.Linq;
using Dazidiro.App;

namespace Dazidiro.Ui;

/// <summary>Lets the two buttons beside a panel's name lead to the next thing.</summary>
public sealed class SwipeUpgradePanelController
{
    public SwipeUpgradePanelController(ISwipeableModel model, ITogglableFeatureCollectionModel features, ISwipeableView view, IDisposer disposer)
    {
        var swiping = features.GetTogglableFeature(TogglableFeatureId.PanelSwiping);
        Connect(view.SwipeLeftButton, SwipeDirection.Left);
        Connect(view.SwipeRightButton, SwipeDirection.Right);

        void Connect(ReactiveButton button, SwipeDirection direction) =>
            button.OnClickAsObservable().Where(_ => swiping.Enabled.Value).Subscribe(() => model.Swipe(direction)).AddTo(disposer);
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
