using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>Depends on a state of other packages, found by their names whenever the offers change.</summary>
public abstract class AbstractLinkedPackageConstraintComponent(IShopOfferDataService offers) : AbstractConstraintComponent
{
    /// <param name="links">Names, and whether their packages must be in that state. A package that is not there, or has no name, is not in it.</param>
    protected void Follow(IReadOnlyCollection<(string? Name, bool Wanted)> links, Func<IPackageAvailabilityModel, IObservable<bool>> state)
    {
        if (links.Count == 0) return;
        Follow(offers.OnUpdated.StartWith(Unit.Default).Select(_ => links.Select(link =>
        {
            var package = offers.Packages.FirstOrDefault(package => package.PackageName.Length > 0 && package.PackageName == link.Name);
            return (package is null ? Observable.Return(false) : state(package.Availability)).Select(value => value == link.Wanted);
        })).Unwrap(all => all.CombineUsingAnd()));
    }
}

/// <summary>Shown while other packages are not offered, or while they are.</summary>
public sealed class LinkedPackageConstraintComponent : AbstractLinkedPackageConstraintComponent
{
    public LinkedPackageConstraintComponent(IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IShopOfferDataService offers)
        : base(offers)
    {
        if (parser.ParsePayload<MultiLinkedPackageAvailabilityPayload>(payload.RemotePayload)?.LinkedPackageConstraints is { } links)
            Follow([.. links.Select(link => (link.LinkedPackageName, link.AvailableWhenPackageAvailable))], package => package.IsAvailable);
    }

    public readonly record struct MultiLinkedPackageAvailabilityPayload(LinkedPackageAvailabilityPayload[]? LinkedPackageConstraints);
    public readonly record struct LinkedPackageAvailabilityPayload(string? LinkedPackageName, bool AvailableWhenPackageAvailable);
}

/// <summary>Shown until other packages are owned, or from then on.</summary>
public sealed class LinkedPackageOwnedConstraintComponent : AbstractLinkedPackageConstraintComponent
{
    public LinkedPackageOwnedConstraintComponent(IAvailabilityComponentPayload payload, IShopPayloadParsingService parser, IShopOfferDataService offers)
        : base(offers)
    {
        if (parser.ParsePayload<MultiLinkedPackageOwnedAvailabilityPayload>(payload.RemotePayload)?.LinkedPackages is { } links)
            Follow([.. links.Select(link => (link.LinkedPackageName, link.AvailableWhenPackageOwned))], package => package.IsOwned);
    }

    public readonly record struct MultiLinkedPackageOwnedAvailabilityPayload(LinkedPackageOwnedAvailabilityPayload[]? LinkedPackages);
    public readonly record struct LinkedPackageOwnedAvailabilityPayload(string? LinkedPackageName, bool AvailableWhenPackageOwned);
}
