using System.ComponentModel;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>For pictures of the bare junkyard.</summary>
public interface IHideUIProvider
{
    IReadOnlyReactiveProperty<bool> IsUIHidden { get; }

    /// <summary>Whether debug tools may show; the console keeps what it has while it is hidden.</summary>
    IReadOnlyReactiveProperty<bool> ShowDebugUI { get; }
}

public interface IHideUICheatModifier
{
    void Toggle();
    void ToggleDebug();
}

public sealed class HideUIModel(IDebugPlayerPrefs preferences, IDisposer disposer) : IHideUIProvider, IHideUICheatModifier
{
    readonly ReactiveProperty<bool> hideUI = new ReactiveProperty<bool>(!preferences.UserInterfaceEnabled).AddTo(disposer);
    readonly ReactiveProperty<bool> showDebugUI = new ReactiveProperty<bool>(true).AddTo(disposer);

    public IReadOnlyReactiveProperty<bool> IsUIHidden => hideUI;
    public IReadOnlyReactiveProperty<bool> ShowDebugUI => showDebugUI;

    public void Toggle() => hideUI.Value = !hideUI.Value;
    public void ToggleDebug() => showDebugUI.Value = !showDebugUI.Value;
}

/// <summary>Hides whole layers without stopping what lives there.</summary>
public sealed class HideUIView(IHideUIProvider provider, UiTree tree, IDisposer disposer) : IInitializable
{
    static readonly UiLayer[] GameLayers = [UiLayer.World, UiLayer.Hud, UiLayer.Panels, UiLayer.Effects, UiLayer.Tutorial];

    public void Initialize()
    {
        provider.IsUIHidden.Subscribe(isHidden =>
        {
            foreach (var layer in GameLayers) Show(layer, !isHidden);
        }).AddTo(disposer);
        provider.ShowDebugUI.Subscribe(isShown => Show(UiLayer.Debug, isShown)).AddTo(disposer);
    }

    void Show(UiLayer layer, bool isShown) => (tree[layer].Alpha, tree[layer].Touchable) = (isShown ? 1 : 0, isShown);
}

[Category("Screenshots")]
public sealed class HideUICheatContainer(IHideUICheatModifier hideUI, IDebugPlayerPrefs preferences) : ICheatContainer
{
    /// <summary>For a series of pictures: the game shows it from the next start on, or does not.</summary>
    public bool StartWithUI { get => preferences.UserInterfaceEnabled; set => preferences.UserInterfaceEnabled = value; }

    public void ToggleUI() => hideUI.Toggle();
}
