/*
 * Builds the results for probes, uploads and downloads from the error, status and body of an
 * answer, and has VessikMetadataDto read its headers for the slot.
 */
namespace Dazidiro.Backend;

/// <summary>Turns the answers of the service into what came of it for a slot.</summary>
static class CloudSaveDtoFactory
{
    public static CloudSaveInfoDto CreateInfo(EmptyDto probe) => new(probe.IsSuccess, probe.Error, CreateMetadata(VessikMetadataDto.Of(probe)));

    public static CloudSaveUploadDto CreateUpload(EmptyDto upload) =>
        new(upload.IsSuccess, upload.Error, upload.WebResponse.HttpCode.IsConflictCode(), CreateMetadata(VessikMetadataDto.Of(upload)));

    public static CloudSaveDownloadDto CreateDownload(DefaultDto download) =>
        new(download.IsSuccess, download.Error, download.WebResponse.Response, CreateMetadata(VessikMetadataDto.Of(download)));

    /// <summary>
    /// A slot exists only if both headers are there. Version 0 may therefore stand for a missing or
    /// unreadable one, so ask Exists first.
    /// </summary>
    static CloudSaveMetadataDto CreateMetadata(VessikMetadataDto slot) =>
        new(slot is { Version: not null, Metadata: not null }, slot.Version ?? 0, slot.LastModifiedAt, slot.Checksum, slot.Metadata ?? "");
}
