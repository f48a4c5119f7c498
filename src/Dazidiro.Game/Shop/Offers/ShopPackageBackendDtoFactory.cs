/*
 * Turns a raw remote item into a typed offer; text that cannot be parsed is logged and gives an
 * empty result, while other exceptions reach the caller.
 */
using Dazidiro.Backend;

namespace Dazidiro.Shop;

public interface IShopPackageBackendDtoFactory
{
    /// <returns>Nothing if it is no offer, which is logged.</returns>
    IOptional<ShopPackageBackendDto> Create(RemoteDataItem dto);
}

public sealed class ShopPackageBackendDtoFactory(ILogger logger) : IShopPackageBackendDtoFactory
{
    public IOptional<ShopPackageBackendDto> Create(RemoteDataItem dto)
    {
        try
        {
            // Id and version are taken from the item and replace whatever its content says.
            return Optional.Of(dto.ContentAs<ShopPackageBackendDto>() with { Id = dto.Id, Version = dto.Version });
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e))
        {
            logger.Error("Failed to parse ShopPackageBackendDto: {0}\nDTO: Id {1} | Version {2}\n", e, e.Message, dto.Id, dto.Version);
            return Optional.Empty<ShopPackageBackendDto>();
        }
    }
}
