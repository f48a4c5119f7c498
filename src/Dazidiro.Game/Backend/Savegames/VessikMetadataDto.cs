using System.Globalization;

namespace Dazidiro.Backend;

/// <summary>What the head of an answer says of the slot that was asked for, whatever stands in its body.</summary>
public sealed class VessikMetadataDto : EmptyDto
{
    /// <summary>Nothing for an empty slot.</summary>
    public int? Version =>
        int.TryParse(Header(HeaderConstants.KeySavegameVersion), NumberStyles.None, CultureInfo.InvariantCulture, out var version) ? version : null;

    public DateTime LastModifiedAt =>
        DateTime.TryParse(Header(HeaderConstants.KeySavegameLastModifiedAt), CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time) ? time : default;

    public string Checksum => Header(HeaderConstants.KeySavegameChecksum) ?? "";

    /// <summary>As the client gave it.</summary>
    public string? Metadata => Header(HeaderConstants.KeySavegameMetadata);

    public static VessikMetadataDto Of<TResponse>(ServiceDto<TResponse> answer) where TResponse : class =>
        new() { WebResponse = answer.WebResponse, Error = answer.Error };

    string? Header(string name) => WebResponse.ResponseHeaders.GetValueOrDefault(name);
}
