/*
 * Whenever the offers update, gathers the chain ids that their conditions name and removes the
 * saved record of any chain that is not among them.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

/// <summary>Forgets how far the player had come in chains that are offered no more.</summary>
public sealed class ChainShopPackageCollectionModel(
    IChainShopPackageCollectionPersistence persistence, IShopOfferDataService offerData, IDisposer disposer) : IInitializable
{
    public void Initialize() => offerData.OnUpdated.Subscribe(CheckForDeletedOffers).AddTo(disposer);

    void CheckForDeletedOffers()
    {
        var offered = offerData.Packages.SelectMany(package => package.Availability.Components).OfType<IChainShopPackageConstraintComponent>()
            .Select(chain => chain.ChainId).ToHashSet();
        // Copied before Remove runs, because AvailableChainIds is a live view of the dictionary
        // that Remove shrinks.
        persistence.Remove([.. persistence.AvailableChainIds.Where(id => !offered.Contains(id))]);
    }
}
