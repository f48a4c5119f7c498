using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

public interface IShopContentUpdateModel;

/// <summary>Keeps the packages in step with the offers: all at the start, later a few each frame, so that nobody feels it.</summary>
public sealed class ShopContentUpdateModel(IRemoteShopBackendRepository repository, IRemoteShopPackageCollectionModel collection, IDisposer disposer)
    : IShopContentUpdateModel, IInitializable
{
    const int MostPerFrame = 3;

    readonly Dictionary<string, ShopPackageBackendDto> taken = [];

    public void Initialize()
    {
        Take(int.MaxValue);
        repository.Packages.ObserveContentChangeAsUnit(emitOnSubscribe: false).OncePerFrame().SubscribeAwait(async (_, token) =>
        {
            while (Take(MostPerFrame)) await Wait.Frames(1, token);
        }, AwaitOperation.Switch).AddTo(disposer);
    }

    /// <returns>Whether there are more.</returns>
    bool Take(int atMost)
    {
        var offers = repository.Packages.ToDictionary(offer => offer.Id);
        // Others may name them, such as a chain its tiers: new ones come first, and those that are withdrawn go last.
        ShopPackageBackendDto[] changed =
            [.. offers.Values.Where(offer => taken.GetValueOrDefault(offer.Id) != offer).OrderBy(offer => taken.ContainsKey(offer.Id))];
        if (changed.Length <= atMost) taken.RemoveWhere(id => !offers.ContainsKey(id));
        foreach (var offer in changed.Take(atMost)) taken[offer.Id] = offer;
        collection.UpdateContent(taken.Values);
        return changed.Length > atMost;
    }
}
