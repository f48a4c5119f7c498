using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

// What items hold, with their members as they are sent. All of them may be missing.

/// <summary>A value that can be changed from afar.</summary>
public sealed record ConfigDto<TValue>(string? key, TValue? value, JToken? conditions = null);

/// <summary>What an event of any kind has.</summary>
/// <param name="groupName">The feature that it belongs to.</param>
public sealed record EventContentDto(string? groupName, DateTime announcedAt, DateTime startAt, DateTime endAt, JToken? appearance = null,
    JToken? conditions = null);

public static class RemoteDataItemExtensions
{
    public static bool IsRemoteConfigWithKey(this RemoteDataItem dataItem, string key) =>
        dataItem.TryContentAs<ConfigDto<JToken>>(out var config) && config.key == key;
}
