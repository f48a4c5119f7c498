using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

// What items hold, with their members as they are sent. All of them may be missing.

/// <summary>A value that can be changed from afar.</summary>
public record ConfigDto<TValue>(string? key, TValue? value, JToken? conditions = null);

/// <summary>One whose value is still to be read.</summary>
public sealed record GenericConfigDto(string? key, JToken? value, JToken? conditions = null) : ConfigDto<JToken>(key, value, conditions);

/// <summary>The value of a test in which groups of players get different offers.</summary>
/// <param name="GroupId">That of the player.</param>
public sealed record OfferABTestDto(string? GroupId);

/// <summary>What an event of any kind has.</summary>
/// <param name="groupName">The feature that it belongs to.</param>
public sealed record EventContentDto(string? groupName, DateTime announcedAt, DateTime startAt, DateTime endAt, JToken? appearance = null,
    JToken? conditions = null);

public static class RemoteDataItemExtensions
{
    public static bool IsRemoteConfigWithKey(this RemoteDataItem dataItem, string key) =>
        dataItem.TryContentAs<GenericConfigDto>(out var config) && config.key == key;
}
