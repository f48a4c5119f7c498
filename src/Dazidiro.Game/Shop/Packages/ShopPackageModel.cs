/*
 * Joins the five parts of one package into a single model and is the way in to buying it.
 * UpdateContent passes each new version to the parts in a fixed order and then raises OnUpdated.
 * The collection keeps the same instance from version to version, so observers of its parts can
 * stay subscribed. Purchase checks availability, leaves the rest to the mediator and turns the
 * outcome into a plain bool.
 */
using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

public interface IShopPackageModelFactory : IFactory<IDisposer, IShopPackageModel>;

/// <summary>Empty until its first version comes.</summary>
public sealed class ShopPackageModel : IShopPackageModel
{
    readonly ICustomLifecycle lifecycle;
    readonly IShopPurchaseMediator purchaseMediator;
    readonly IRemoteShopLogger logger;
    /// <summary>
    /// The same objects as the five properties, in the order in which they take a new version.
    /// </summary>
    readonly IUpdateableShopComponent[] components;
    readonly Subject<Unit> onUpdated = new();

    public ShopPackageModel(
        IDisposer disposer, IAvailabilityDtoFactory availabilityDtoFactory, IInGameCurrencyStore currencyStore, IShopPurchaseMediator purchaseMediator,
        IChainTurnProvider chains, IRemoteShopLogger logger)
    {
        this.purchaseMediator = purchaseMediator;
        this.logger = logger;
        lifecycle = CustomLifecycle.Create(disposer);
        // The parts get this lifecycle and not the outer disposer, so that they can end with the
        // package.
        Availability = new PackageAvailabilityModel(lifecycle, availabilityDtoFactory, chains, logger);
        Content = new PackageContentModel(lifecycle);
        Purchasing = new PackagePurchaseModel(lifecycle, currencyStore, logger);
        Placement = new PackagePlacementModel(lifecycle);
        Appearance = new PackageAppearanceModel(lifecycle);
        components = [Availability, Content, Purchasing, Placement, Appearance];
    }

    public string PackageId { get; private set; } = "";
    public string PackageName { get; private set; } = "";
    public int PackageVersion { get; private set; }
    public IPackageAvailabilityModel Availability { get; }
    public IPackageContentModel Content { get; }
    public IPackagePurchaseModel Purchasing { get; }
    public IPackagePlacementModel Placement { get; }
    public IPackageAppearanceModel Appearance { get; }
    public IObservable<Unit> OnUpdated => onUpdated;

    public void UpdateContent(ShopPackageDto packageDto)
    {
        (PackageId, PackageName, PackageVersion) = (packageDto.PackageId, packageDto.PackageName, packageDto.PackageVersion);
        // A listener to one part can still meet the old version in the parts after it: when
        // Availability reports, Content has not changed yet. Only the package's own OnUpdated
        // comes after all five.
        foreach (var component in components) component.UpdateContent(packageDto);
        onUpdated.OnNext(Unit.Default);
    }

    public IPromise<bool> Purchase(bool skipPurchasableValidation)
    {
        // Whether the player can pay is not asked here, only whether the package is purchasable.
        if (Availability.IsPurchasable.Value || skipPurchasableValidation)
            return purchaseMediator.Purchase(this).ThenSelect(() => true, reason =>
            {
                if (reason is not OperationCanceledException) logger.Error(reason); // to leave a commercial is no failure
                return false;
            });
        logger.Critical($"Package is not purchasable! {this.IdsToString()}");
        return Promise.Resolve(false);
    }

    public void Dispose()
    {
        // The parts were built on this lifecycle, so one reset covers them; only Availability is
        // also disposed of by name.
        lifecycle.Reset();
        Availability.Dispose();
    }

    public sealed class Factory(CustomFactory factory) : CustomFactory<IDisposer, IShopPackageModel, ShopPackageModel>(factory), IShopPackageModelFactory;
}
