namespace Dazidiro.Common;

/// <summary>A picture that the maker names.</summary>
/// <param name="AssetId">The key of one that the game has, the name of a file that lies with the service, or an address on the web.</param>
public sealed record AssetSetDto(ProviderType ProviderType, string AssetId);
