/*
 * Keeps at most one looping shine per location: Show waits for the anchor and hangs the shine on
 * the anchor's parent, and Hide takes it away again.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>Lets buttons shine until they are told to stop.</summary>
public sealed class TutorialButtonShine(ITutorialArrowResolver anchors)
{
    readonly Dictionary<ShineLocation, UiNode> shining = [];

    public async Task Show(ShineLocation location, CancellationToken token)
    {
        var button = (await anchors.WaitForAnchor(location, id: null, token)).Parent!;
        // Without this a second Show would overwrite the entry and leave the old shine with nobody
        // to destroy it.
        Hide(location);
        shining[location] = button.Add(new ShinyEffectAnimationView(UiStyle.ButtonRadius) { Looping = true });
    }

    public void Hide(ShineLocation location)
    {
        if (shining.Remove(location, out var shine)) shine.Destroy();
    }
}
