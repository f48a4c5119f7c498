using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

public static class RemoteImageExtensions
{
    const float FadeSeconds = 0.3f;

    /// <summary>Fades a picture from afar in. Without one, and if it cannot be had, the picture that hangs there stays.</summary>
    public static async Task GetAsync(this IRemoteAsset? remoteAsset, Picture image, IDisposer disposer)
    {
        if (remoteAsset is null) return;
        var usual = image.Key;
        await remoteAsset.Get().CreateDisposablePromise().AddTo(disposer).Then(picture =>
        {
            picture.AddTo(disposer, () => image.Key = usual);
            (image.Key, image.Alpha) = (picture.Object, 0);
        }).Catch().ToTask(); // a failure was logged
        await image.FadeTo(1, FadeSeconds).Unscaled();
    }
}
