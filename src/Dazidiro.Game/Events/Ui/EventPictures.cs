using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Events;

static class EventPictures
{
    const float FadeSeconds = 0.3f;

    /// <summary>Fades the event's own picture in. Without one, and if it cannot be had, the picture that hangs there stays.</summary>
    public static async Task Show(this Picture view, IRemoteAsset? image, IDisposer lifecycle)
    {
        if (image is null) return;
        var usual = view.Key;
        var loaded = new TaskCompletionSource();
        image.Get().CreateDisposablePromise().AddTo(lifecycle).Then(picture =>
        {
            picture.AddTo(lifecycle, () => view.Key = usual);
            (view.Key, view.Alpha) = (picture.Object, 0);
            loaded.SetResult();
        }, _ => loaded.SetResult()); // it was logged
        await loaded.Task;
        await view.FadeTo(1, FadeSeconds).Unscaled();
    }
}
