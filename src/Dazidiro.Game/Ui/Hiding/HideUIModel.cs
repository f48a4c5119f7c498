using System.ComponentModel;
using Dazidiro.Cheats;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>For pictures of the bare junkyard.</summary>
public interface IHideUIProvider
{
    IReadOnlyReactiveProperty<bool> IsUIHidden { get; }
}

public interface IHideUICheatModifier
{
    void Toggle();
}

public sealed class HideUIModel(IDisposer disposer) : IHideUIProvider, IHideUICheatModifier
{
    readonly ReactiveProperty<bool> hideUI = new ReactiveProperty<bool>(false).AddTo(disposer);

    public IReadOnlyReactiveProperty<bool> IsUIHidden => hideUI;

    public void Toggle() => hideUI.Value = !hideUI.Value;
}

/// <summary>Hides everything below the debug tools without stopping what lives there.</summary>
public sealed class HideUIView(IHideUIProvider provider, UiTree tree, IDisposer disposer) : IInitializable
{
    static readonly UiLayer[] GameLayers = [UiLayer.World, UiLayer.Hud, UiLayer.Panels, UiLayer.Effects, UiLayer.Tutorial];

    public void Initialize() => provider.IsUIHidden.Subscribe(isHidden =>
    {
        foreach (var layer in GameLayers) (tree[layer].Alpha, tree[layer].Touchable) = (isHidden ? 0 : 1, !isHidden);
    }).AddTo(disposer);
}

[Category("Screenshots")]
public sealed class HideUICheatContainer(IHideUICheatModifier hideUI) : ICheatContainer
{
    public void ToggleUI() => hideUI.Toggle();
}
