/*
 * Turns a package's data into live flags for whether it is offered, owned and for sale. Take
 * builds the components named in the data, then feeds the flags from them: constraints are joined
 * into availability, the ownership components give the two owned flags, and all of these, with the
 * package's turn in its chain, decide whether it can be bought. The property objects outlive each
 * Take, so subscribers need not subscribe again.
 */
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>Whether a package is offered, owned and for sale. The properties stay the same ones with each new version.</summary>
public interface IPackageAvailabilityModel : IUpdateableShopComponent
{
    IReadOnlyList<IAvailabilityComponent> Components { get; }
    IReadOnlyReactiveProperty<bool> IsAvailable { get; }
    IReadOnlyReactiveProperty<bool> IsOwned { get; }
    IReadOnlyReactiveProperty<bool> IsContentOwned { get; }
    IReadOnlyReactiveProperty<bool> IsPurchasable { get; }
}

public sealed class PackageAvailabilityModel(
    IDisposer disposer, IAvailabilityDtoFactory componentFactory, IChainTurnProvider chains, IRemoteShopLogger logger)
    : AbstractShopPackageComponentModel(disposer), IPackageAvailabilityModel
{
    readonly ReactiveProperty<bool> isAvailable = new(false), isOwned = new(false), isContentOwned = new(false), isPurchasable = new(false);
    readonly List<IAvailabilityComponent> components = [];

    public IReadOnlyList<IAvailabilityComponent> Components => components;
    public IReadOnlyReactiveProperty<bool> IsAvailable => isAvailable;
    public IReadOnlyReactiveProperty<bool> IsOwned => isOwned;
    public IReadOnlyReactiveProperty<bool> IsContentOwned => isContentOwned;
    public IReadOnlyReactiveProperty<bool> IsPurchasable => isPurchasable;

    public override void Dispose()
    {
        // The two owned flags keep their last values; just the offer and its sale are withdrawn.
        base.Dispose();
        (isPurchasable.Value, isAvailable.Value) = (false, false); // whatever still shows it closes
    }

    protected override void Take(ShopPackageDto packageDto)
    {
        // The list is emptied and refilled rather than replaced, so whoever holds Components sees
        // the new set.
        components.Clear();
        int[] itemIds = [.. packageDto.ContentDto.PackageItems.Select(item => item.Id)];
        foreach (var (name, payload) in packageDto.AvailabilityDto.Components)
        {
            var component = componentFactory.GetOrCreate(name, payload, packageDto.PackageId, itemIds);
            // Only local components are tied to this model's life. Those with another lifetime,
            // such as the shared price constraints, serve other packages too and must not end with
            // this one.
            if (component.Lifetime == AvailabilityComponentLifetime.Local) component.SetParentLifecycle(LifeCycle);
            components.Add(component);
        }
        Follow(components.OfType<IConstraintComponent>().Select(constraint => constraint.IsAvailable).CombineUsingAnd(), isAvailable);
        // A package without an ownership component counts as not owned, so its absence does not
        // stop a sale.
        Follow(TheOnly<IPackageOwnershipComponent>()?.IsOwned ?? Observable.Return(false), isOwned);
        Follow(TheOnly<IContentOwnershipComponent>()?.IsOwned ?? Observable.Return(false), isContentOwned);
        // Without a place of its own it is sold by its chain alone.
        var isItsTurn = packageDto.PlacementDto.Sections.Count == 0 ? chains.IsSoldNow(packageDto.PackageId) : Observable.Return(true);
        // All four must agree: a package that is available and not owned still cannot be bought
        // while another package of its chain has its turn. The sources are the properties set just
        // above, so they already hold this version's values.
        Follow(isAvailable.CombineLatest(isOwned, isContentOwned, isItsTurn, (available, owned, contentOwned, turn) =>
            available && !owned && !contentOwned && turn), isPurchasable);
    }

    void Follow(IObservable<bool> source, ReactiveProperty<bool> property) => source.Subscribe(value => property.Value = value).AddTo(LifeCycle);

    /// <summary>
    /// Gives null if there is none. If there are several, the first in the order of the data is
    /// used and the error is logged.
    /// </summary>
    T? TheOnly<T>() where T : class
    {
        T[] found = [.. components.OfType<T>()];
        if (found.Length > 1)
            logger.Error($"Only 1 component of type [{typeof(T).Name}] allowed, but found {found.Length}. Using first available.");
        return found.FirstOrDefault();
    }
}
