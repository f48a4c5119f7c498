/*
 * Keeps the current packages and their parsed looks, and rebuilds both whenever the collection
 * reports an update. The constructor's subscription starts with a value of its own, so the first
 * filling happens before the constructor returns. Readers look a package up by its id, or use
 * GetDto if its looks may still be on their way, and hear of later rebuilds through OnUpdated.
 */
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;

namespace Dazidiro.Shop;

/// <summary>The packages with their looks. Whoever shows an offer gets them here.</summary>
public interface IShopOfferDataService
{
    IReadOnlyCollection<IShopPackageModel> Packages { get; }
    IObservable<Unit> OnUpdated { get; }
    bool HasDto(string packageId);
    bool TryGetDto(string packageId, out ParsedShopAppearanceDto dto);

    /// <summary>Waits two frames for it; then the promise is rejected.</summary>
    IPromise<ParsedShopAppearanceDto> GetDto(string packageId);
}

public sealed class ShopOfferDataService : IShopOfferDataService
{
    const int RetryCount = 2;

    readonly IRemoteShopPackageCollectionModel collection;
    readonly IShopAppearanceDtoFactory appearanceFactory;
    /// <summary>
    /// Given to every appearance that is created; its reset ends what the previous ones follow.
    /// </summary>
    readonly ICustomLifecycle offerLifecycle;
    readonly ILogger logger;
    readonly List<IShopPackageModel> packages = [];
    readonly Dictionary<string, ParsedShopAppearanceDto> appearances = [];
    readonly Subject<Unit> onUpdated = new();

    public ShopOfferDataService(
        IRemoteShopPackageCollectionModel collection, IShopAppearanceDtoFactory appearanceFactory, ICustomLifecycle offerLifecycle, ILogger logger,
        IDisposer disposer)
    {
        (this.collection, this.appearanceFactory, this.offerLifecycle, this.logger) = (collection, appearanceFactory, offerLifecycle, logger);
        collection.OnUpdated.StartWith(Unit.Default).Subscribe(UpdateOffers).AddTo(disposer);
    }

    /// <summary>
    /// Hands out the list itself, so what a caller holds changes with the next update.
    /// </summary>
    public IReadOnlyCollection<IShopPackageModel> Packages => packages;
    public IObservable<Unit> OnUpdated => onUpdated;
    public bool HasDto(string packageId) => appearances.ContainsKey(packageId);
    public bool TryGetDto(string packageId, out ParsedShopAppearanceDto dto) => appearances.TryGetValue(packageId, out dto);

    /// <summary>
    /// A known id resolves at once. Otherwise the next two updates each look again and the first
    /// hit wins; if both miss, the exception rejects the promise and is logged.
    /// </summary>
    public IPromise<ParsedShopAppearanceDto> GetDto(string packageId) => TryGetDto(packageId, out var dto)
        ? Promise.Resolve(dto)
        : MainThread.EveryUpdate.Take(RetryCount).Where(_ => HasDto(packageId)).Select(_ => appearances[packageId])
            .FirstToPromise(new KeyNotFoundException($"No appearance for {packageId} found."))
            .Handle(reason => logger.Error("Failed to retrieve shop appearance.", reason));

    void UpdateOffers()
    {
        // Must come before the loop, because the new appearances are tied to this same lifecycle
        // and a later reset would end them.
        offerLifecycle.Reset();
        packages.Clear();
        appearances.Clear();
        foreach (var package in collection.Packages)
        {
            packages.Add(package);
            // If two packages share an id, the later one's looks replace the earlier's, while both
            // stay in the list.
            appearances[package.PackageId] = appearanceFactory.Create(package, package.Appearance.Appearance, offerLifecycle);
        }
        // Sent last, so that listeners find the list and the looks complete.
        onUpdated.OnNext(Unit.Default);
    }
}
