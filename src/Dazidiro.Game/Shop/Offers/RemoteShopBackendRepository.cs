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
        if (IndexOf(dto.Id) < 0) packages.Add(dto);
        else Replace(dto);
    }

    public void Replace(ShopPackageBackendDto dto)
    {
        var index = IndexOf(dto.Id);
        if (index >= 0 && packages[index].Version < dto.Version) packages[index] = dto;
    }

    public void Remove(string dtoId)
    {
        var index = IndexOf(dtoId);
        if (index >= 0) packages.RemoveAt(index);
    }

    int IndexOf(string id)
    {
        for (var i = 0; i < packages.Count; i++)
            if (packages[i].Id == id) return i;
        return -1;
    }
}
