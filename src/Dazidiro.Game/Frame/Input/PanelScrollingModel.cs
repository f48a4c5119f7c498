namespace Dazidiro.Frame;

/// <summary>Whether panels may be scrolled: a tutorial holds them still while it points at something.</summary>
public interface IPanelScrollingModel : ITogglableFeature
{
    IReadOnlyReactiveProperty<bool> ScrollingEnabled { get; }
}

public sealed class PanelScrollingModel : IPanelScrollingModel
{
    readonly ReactiveProperty<bool> scrollingEnabled = new(true);

    public TogglableFeatureId FeatureId => TogglableFeatureId.PanelScrolling;
    public IReadOnlyReactiveProperty<bool> ScrollingEnabled => scrollingEnabled;
    public IReadOnlyReactiveProperty<bool> Enabled => scrollingEnabled;

    public void SetIsEnabled(bool value) => scrollingEnabled.Value = value;
}
