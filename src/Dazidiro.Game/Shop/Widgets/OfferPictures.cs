using Dazidiro.Ui;

namespace Dazidiro.Shop;

static class OfferPictures
{
    /// <summary>The picture that the offer names, else that of what it gives.</summary>
    /// <param name="show">Gets keys; null when the picture has to go.</param>
    public static void Show(this IShopPackageModel package, IRemoteAsset? image, Action<string?> show, IDisposer lifecycle)
    {
        if (image is null)
        {
            show(package.Content.PackageItems is [var item, ..] ? GameItemVisualsResolver.GetIconSprite(item.GameItemType, item.Subtype) : null);
            return;
        }
        show(null);
        image.Get().CreateDisposablePromise().AddTo(lifecycle).Then(picture =>
        {
            picture.AddTo(lifecycle, () => show(null));
            show(picture.Object);
        }); // a failure was logged; the offer goes without
    }
}
