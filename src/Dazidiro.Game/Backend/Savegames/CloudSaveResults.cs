namespace Dazidiro.Backend;

/// <summary>What lies in a slot.</summary>
/// <param name="SavegameMetadata">As the client gave it.</param>
public sealed record CloudSaveMetadataDto(bool Exists, int CloudSaveVersion, DateTime LastModifiedAt, string Checksum, string SavegameMetadata);

public sealed record CloudSaveInfoDto(bool IsSuccess, ErrorDto? RequestError, CloudSaveMetadataDto Metadata) : PBFeatureDto(IsSuccess, RequestError)
{
    /// <summary>Nothing lies there yet, which some services call an error.</summary>
    public bool IsEmptySlot => RequestError?.HttpCode.IsNotFoundCode() == true || this is { IsSuccess: true, Metadata.Exists: false };
}

/// <param name="IsConflict">Somebody else has written there meanwhile.</param>
public sealed record CloudSaveUploadDto(bool IsSuccess, ErrorDto? RequestError, bool IsConflict, CloudSaveMetadataDto Metadata)
    : PBFeatureDto(IsSuccess, RequestError);

public sealed record CloudSaveDownloadDto(bool IsSuccess, ErrorDto? RequestError, string SavegameData, CloudSaveMetadataDto Metadata)
    : PBFeatureDto(IsSuccess, RequestError);
