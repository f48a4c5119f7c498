using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

// What items hold, with their members as they are sent. All of them may be missing.

/// <summary>A value that can be changed from afar.</summary>
public sealed record ConfigDto<TValue>(string? key, TValue? value, JToken? conditions = null);

/// <summary>What an event of any kind has.</summary>
/// <param name="groupName">The feature that it belongs to.</param>
public sealed record EventContentDto(string? groupName, DateTime announcedAt, DateTime startAt, DateTime endAt, JToken? appearance = null,
    JToken? conditions = null);

public enum ProviderType
{
    /// <summary>Shipped with the game.</summary>
    Local = 0,

    /// <summary>Within the record.</summary>
    Embedded = 1,

    Custom = 2,
}

public sealed record AssetSetDto(ProviderType providerType, string? assetId);

/// <param name="localKey">A term of the game's own tables.</param>
/// <param name="translationsList">Texts by language code.</param>
public sealed record LocalizedStringDto(ProviderType providerType, string? localKey, IReadOnlyDictionary<string, string>? translationsList);

public static class RemoteDataItemExtensions
{
    public static bool IsRemoteConfigWithKey(this RemoteDataItem dataItem, string key) =>
        dataItem.TryContentAs<ConfigDto<JToken>>(out var config) && config.key == key;
}
