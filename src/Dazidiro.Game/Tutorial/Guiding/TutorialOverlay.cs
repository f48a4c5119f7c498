/*
 * Hangs full-screen nodes for the tutorial on its layer and ties them to the disposer, so that
 * other classes can add their views at a fixed depth.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Tutorial;

/// <summary>What lies over the screens while somebody explains them, from below.</summary>
public sealed class TutorialOverlay(UiTree tree, IDisposer disposer)
{
    /// <summary>
    /// Initialisers run in the order in which they are written, so moving one of these lines
    /// changes what covers what.
    /// </summary>
    public UiNode CutOuts { get; } = Hang(nameof(CutOuts), tree, disposer);
    public UiNode Pages { get; } = Hang(nameof(Pages), tree, disposer);
    public UiNode Hands { get; } = Hang(nameof(Hands), tree, disposer);

    static UiNode Hang(string name, UiTree tree, IDisposer disposer) =>
        tree[UiLayer.Tutorial].Add(new UiNode { Name = name, Anchor = Anchor.Fill }).AddTo(disposer);
}
