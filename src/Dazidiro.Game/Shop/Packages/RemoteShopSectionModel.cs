/*
 * Keeps, for each configured section, the packages placed there and whether any of them can be
 * seen. A section follows the package collection and the placement of its packages, rebuilds its
 * list on either signal, and derives IsVisible from that list through the visibility provider. The
 * sections themselves are created once, in order of priority, through the factory.
 */
using System.Reactive;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

/// <summary>One shelf of the shop.</summary>
public interface IRemoteShopSectionModel
{
    string Id { get; }
    IReadOnlyReactiveProperty<IReadOnlyList<IShopPackageModel>> Packages { get; }

    /// <summary>Whether there is anything to see on it.</summary>
    IReadOnlyReactiveProperty<bool> IsVisible { get; }
}

public interface IRemoteShopSectionModelFactory : IFactory<string, IRemoteShopSectionModel>;

public sealed class RemoteShopSectionModel : IRemoteShopSectionModel
{
    /// <summary>
    /// Also holds placed packages that are not visible at the moment, and is not sorted by their
    /// Priority.
    /// </summary>
    readonly ReactiveProperty<IReadOnlyList<IShopPackageModel>> packages;

    public RemoteShopSectionModel(string id, IRemoteShopPackageCollectionModel collection, IShopPackageVisibilityProvider visibility, IDisposer disposer)
    {
        Id = id;
        packages = new ReactiveProperty<IReadOnlyList<IShopPackageModel>>([]).AddTo(disposer);
        // Each update of the collection brings a new merge over the packages there are now, and
        // Switch drops the one before. Both StartWith calls matter: the outer one fills the list
        // at construction, the inner one rebuilds it on each collection update without waiting for
        // a placement to change.
        collection.OnUpdated.StartWith(Unit.Default)
            .Select(_ => Observable.Merge(collection.Packages.Select(package => package.Placement.OnUpdated)).StartWith(Unit.Default))
            .Switch()
            .Subscribe(() => packages.Value = [.. collection.Packages.Where(package => ShopPackageVisibilityProvider.PlaceOf(package, id) is not null)])
            .AddTo(disposer);
        // A new list replaces the subscriptions to the old one; one visible package is enough.
        IsVisible = packages
            .Select(list => list.Select(package => visibility.GetShopPackageVisibility(package, id)).CombineUsingOr())
            .Switch().ToReactiveProperty(false).AddTo(disposer);
    }

    public string Id { get; }
    public IReadOnlyReactiveProperty<IReadOnlyList<IShopPackageModel>> Packages => packages;
    public IReadOnlyReactiveProperty<bool> IsVisible { get; }

    public sealed class Factory(CustomFactory factory)
        : CustomFactory<string, IRemoteShopSectionModel, RemoteShopSectionModel>(factory), IRemoteShopSectionModelFactory;
}

public interface IRemoteShopSectionConfig
{
    IEnumerable<string> SectionIds { get; }

    /// <summary>Higher ones come first.</summary>
    int GetPriority(string id);
}

public interface IRemoteShopSectionCollectionModel
{
    IReadOnlyList<IRemoteShopSectionModel> OrderedShopSections { get; }
}

public sealed class RemoteShopSectionCollectionModel(IRemoteShopSectionConfig config, IRemoteShopSectionModelFactory sectionFactory)
    : IRemoteShopSectionCollectionModel
{
    /// <summary>
    /// The sorting is stable, so equal priorities keep the order of the config: A 10, B 30, C 10
    /// gives B, A, C. It is done once, at construction.
    /// </summary>
    public IReadOnlyList<IRemoteShopSectionModel> OrderedShopSections { get; } =
        [.. config.SectionIds.OrderByDescending(config.GetPriority).Select(sectionFactory.Create)];
}
