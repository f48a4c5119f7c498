using Dazidiro.Engine.Interface;

namespace Dazidiro.Shop;

/// <summary>A package on its shelf. It gets its card when it is first seen there, and another one with each new version.</summary>
public sealed class ShopPackageController : IDisposable
{
    readonly IShopPackageModel model;
    readonly string sectionId;
    readonly IShopOfferCreationService offerCreation;
    readonly IShopPackageVisibilityProvider visibility;
    readonly ICustomLifecycle offerLifecycle;
    int? version; // of the card

    public ShopPackageController(
        IShopPackageModel model, string sectionId, IDisposer disposer, IShopOfferCreationService offerCreation, IShopPackageVisibilityProvider visibility)
    {
        (this.model, this.sectionId, this.offerCreation, this.visibility) = (model, sectionId, offerCreation, visibility);
        offerLifecycle = CustomLifecycle.Create(disposer);
    }

    /// <summary>Null before it was seen, and for what is sold elsewhere.</summary>
    public IOfferController? OfferController { get; private set; }

    /// <returns>The card, if there is anything to see now.</returns>
    public UiNode? SpawnOffer()
    {
        if (!visibility.IsShopPackageVisible(model, sectionId)) return null;
        if (version != model.PackageVersion)
        {
            Dispose();
            (OfferController, version) = (offerCreation.CreateOfferController(model, offerLifecycle), model.PackageVersion);
        }
        return OfferController?.View;
    }

    public void Dispose() => offerLifecycle.Reset();
}
