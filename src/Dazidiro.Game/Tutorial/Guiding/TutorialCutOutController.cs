/*
 * Mirrors the model's target on the overlay: each new value destroys the node of the last cut-out
 * and, unless it is null, builds a fresh one with its view inside. Nothing appears before
 * Initialize has subscribed, and disposal clears what is shown.
 */
using System.Numerics;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Tutorial;

/// <summary>Darkens the screen round what shall be seen.</summary>
public sealed class TutorialCutOutController(ITutorialCutOutModel model, TutorialOverlay overlay, IDisposer disposer) : IInitializable
{
    UiNode? shown;

    public void Initialize()
    {
        model.Target.Subscribe(Show).AddTo(disposer);
        disposer.OnDisposal(() => Show(null));
    }

    void Show(TutorialCutOutTarget? target)
    {
        shown?.Destroy();
        shown = null;
        if (target is null) return;
        shown = overlay.CutOuts.Add(new UiNode { Name = "CutOut", Anchor = Anchor.Fill, Touchable = false });
        shown.Add(new TutorialCutOutView(target.Button ?? shown.Add(Middle(target.Location))));
    }

    /// <summary>
    /// The side grows with the distance from ScreenCenter: 320, 640 or 960. ScreenCenterBig gives
    /// 320 * (1 + 1002 - 1000) = 960.
    /// </summary>
    static UiNode Middle(CutOutLocation size) => new()
    {
        Anchor = Anchor.Centre,
        Size = new Vector2(320 * (1 + size - CutOutLocation.ScreenCenter)),
        TakesTouches = false,
    };
}
