/*
 * Puts one clear, full-screen box on the input blocker layer and shows it whenever the blocking
 * model says so. The controller makes the view hidden when it is constructed; Initialize then ties
 * its Active to BlockInput until disposal.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;

namespace Dazidiro.Tutorial;

/// <summary>Covers the whole screen and takes every touch while it is there.</summary>
public sealed class TutorialInputBlockingView : Box
{
    public TutorialInputBlockingView() : base(Rgba.Clear) => (Name, Anchor) = ("InputBlocker", Anchor.Fill);
}

public sealed class TutorialInputBlockingController(
    IViewFactory<TutorialInputBlockingView> viewFactory, UiTree tree, ITutorialInputBlockingModel inputBlockingModel, IDisposer disposer) : IInitializable
{
    readonly TutorialInputBlockingView view = viewFactory.Instantiate(disposer, tree[UiLayer.InputBlocker], visible: false);

    public void Initialize() => inputBlockingModel.BlockInput.Subscribe(isBlocked => view.Active = isBlocked).AddTo(disposer);
}
