/*
 * Holds the offers in an observable list, with at most one for each id. AddOrReplace adds an
 * unknown id and leaves a known one to Replace, which takes only a higher version. An update that
 * comes twice or late therefore changes nothing.
 */
using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Shop;

/// <summary>Every offer that there is, once, in its newest version.</summary>
public interface IRemoteShopBackendRepository
{
    IReadOnlyReactiveCollection<ShopPackageBackendDto> Packages { get; }
    void AddOrReplace(ShopPackageBackendDto dto);

    /// <summary>Nothing happens unless an older version is there.</summary>
    void Replace(ShopPackageBackendDto dto);

    void Remove(string dtoId);
}

public sealed class RemoteShopBackendRepository(IDisposer disposer) : IRemoteShopBackendRepository
{
    readonly ReactiveCollection<ShopPackageBackendDto> packages = new ReactiveCollection<ShopPackageBackendDto>().AddTo(disposer);

    public IReadOnlyReactiveCollection<ShopPackageBackendDto> Packages => packages;

    public void AddOrReplace(ShopPackageBackendDto dto)
    {
        if (TryFindIndex(dto.Id, out _)) Replace(dto);
        else packages.Add(dto);
    }

    public void Replace(ShopPackageBackendDto dto)
    {
        // If version 5 is there, 4 and 5 are ignored, while 6 takes its place at the same index.
        if (TryFindIndex(dto.Id, out var index) && packages[index.Value].Version < dto.Version) packages[index.Value] = dto;
    }

    public void Remove(string dtoId)
    {
        // An unknown id is ignored. The version goes with the offer, so afterwards any version can
        // be added again.
        if (TryFindIndex(dtoId, out var index)) packages.RemoveAt(index.Value);
    }

    bool TryFindIndex(string id, [NotNullWhen(true)] out int? index) => packages.TryFindIndexByColumn(offer => offer.Id, id, out index);
}
