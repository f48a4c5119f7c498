/*
 * Tells whether chains let a package be sold now. Each update of the offers gathers the chains
 * that list it anew, and Switch drops the streams of the offers before.
 */
using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Shop;

public interface IChainTurnProvider
{
    /// <summary>Whether a chain that is offered sells this package next. Packages that no chain names are always sold.</summary>
    IObservable<bool> IsSoldNow(string packageId);
}

public sealed class ChainTurnProvider(IShopOfferDataService offers) : IChainTurnProvider
{
    public IObservable<bool> IsSoldNow(string packageId) => offers.OnUpdated.StartWith(Unit.Default).Select(_ =>
    {
        // A tier past the last package gives null, which equals no id, so a finished chain sells
        // nothing.
        IObservable<bool>[] turns =
        [
            .. from package in offers.Packages
               from chain in package.Availability.Components.OfType<IChainShopPackageConstraintComponent>()
               where chain.PackageIds.Contains(packageId)
               select package.Availability.IsAvailable
                   .CombineLatest(chain.Tier, (isOffered, tier) => isOffered && chain.PackageIds.ElementAtOrDefault(tier) == packageId),
        ];
        // One chain whose turn it is suffices.
        return turns.Length == 0 ? Observable.Return(true) : turns.CombineLatest(isNext => isNext.Contains(true));
    }).Switch();
}
