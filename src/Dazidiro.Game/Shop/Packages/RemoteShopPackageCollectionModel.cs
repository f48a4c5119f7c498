using System.Diagnostics.CodeAnalysis;
using System.Reactive;
using System.Reactive.Subjects;

namespace Dazidiro.Shop;

/// <summary>Every package that can be read now, whether it can be bought or not.</summary>
public interface IRemoteShopPackageCollectionModel
{
    /// <summary>Their order means nothing.</summary>
    IReadOnlyCollection<IShopPackageModel> Packages { get; }

    /// <summary>After each change of the offers.</summary>
    IObservable<Unit> OnUpdated { get; }

    /// <param name="shopContent">All offers that there are.</param>
    void UpdateContent(IEnumerable<ShopPackageBackendDto> shopContent);

    bool TryGet(string packageId, [NotNullWhen(true)] out IShopPackageModel? packageModel);
}

/// <summary>A package that fails is left out, and all others stay.</summary>
public sealed class RemoteShopPackageCollectionModel(
    IShopPackageModelFactory packageFactory, IShopPackageDtoFactory dtoFactory, IRemoteShopLogger logger, IDisposer disposer)
    : IRemoteShopPackageCollectionModel
{
    readonly Dictionary<string, IShopPackageModel> packages = [];
    readonly Dictionary<string, int> refusedVersions = []; // their faults are told once
    readonly Subject<Unit> onUpdated = new();
    IReadOnlySet<string> circle = new HashSet<string>();

    public IReadOnlyCollection<IShopPackageModel> Packages => packages.Values;
    public IObservable<Unit> OnUpdated => onUpdated;

    public bool TryGet(string packageId, [NotNullWhen(true)] out IShopPackageModel? packageModel) => packages.TryGetValue(packageId, out packageModel);

    public void UpdateContent(IEnumerable<ShopPackageBackendDto> shopContent)
    {
        var offers = WithoutCircles(shopContent).ToDictionary(offer => offer.Id);
        List<IShopPackageModel> withdrawn = [];
        foreach (var id in packages.Keys.Where(id => !offers.ContainsKey(id)).ToArray()) Withdraw(id);
        foreach (var offer in offers.Values)
            if (IsNew(offer) && !TryTake(offer))
            {
                refusedVersions[offer.Id] = offer.Version;
                Withdraw(offer.Id);
            }
        foreach (var package in packages.Values.Where(StandsForNothing).ToArray()) Withdraw(package.PackageId);
        onUpdated.OnNext(Unit.Default);
        foreach (var package in withdrawn) package.Dispose(); // by now everybody has let it go

        void Withdraw(string id)
        {
            if (packages.Remove(id, out var package)) withdrawn.Add(package);
        }
    }

    /// <summary>Nothing is in it, and none of the offers that it sells is there. It comes back with the first of them.</summary>
    bool StandsForNothing(IShopPackageModel package) =>
        package.Content.PackageItems.Count == 0
        && AppearanceBackendDtoValidator.Read(package.Appearance.Appearance).LinkedRemoteOffersDto?.LinkedOffers is { Length: > 0 } linked
        && !linked.Any(packages.ContainsKey);

    /// <summary>They come back as soon as one of them is mended.</summary>
    IEnumerable<ShopPackageBackendDto> WithoutCircles(IEnumerable<ShopPackageBackendDto> offers)
    {
        var all = offers.ToArray();
        var before = circle;
        circle = OfferCircles.FindNames(all.Select(offer => (offer.OfferName, offer.Conditions?.AsEnumerable())));
        if (circle.Except(before).Any()) logger.Critical($"Packages that depend on themselves cannot be offered: {string.Join(", ", circle.Order())}");
        return all.Where(offer => !circle.Contains(offer.OfferName ?? ""));
    }

    bool IsNew(ShopPackageBackendDto offer) =>
        (!packages.TryGetValue(offer.Id, out var package) || package.PackageVersion < offer.Version)
            && !(refusedVersions.TryGetValue(offer.Id, out var refused) && refused == offer.Version);

    bool TryTake(ShopPackageBackendDto offer)
    {
        var dto = dtoFactory.Create(offer);
        if (dto.IsBroken) return false;
        var isKnown = packages.TryGetValue(offer.Id, out var package);
        package ??= packageFactory.Create(disposer);
        try
        {
            package.UpdateContent(dto);
        }
        catch (Exception e)
        {
            logger.Critical($"Package {offer.Id} v{offer.Version} cannot be offered", e);
            if (!isKnown) package.Dispose();
            return false;
        }
        packages[offer.Id] = package;
        return true;
    }
}
