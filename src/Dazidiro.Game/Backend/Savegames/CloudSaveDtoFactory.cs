using System.Globalization;

namespace Dazidiro.Backend;

/// <summary>Reads what the service says of a slot, which stands in the heads of its answers.</summary>
static class CloudSaveDtoFactory
{
    public static CloudSaveInfoDto CreateInfo(EmptyDto probe) => new(probe.IsSuccess, probe.Error, CreateMetadata(probe.WebResponse));

    public static CloudSaveUploadDto CreateUpload(EmptyDto upload) =>
        new(upload.IsSuccess, upload.Error, upload.WebResponse.HttpCode.IsConflictCode(), CreateMetadata(upload.WebResponse));

    public static CloudSaveDownloadDto CreateDownload(DefaultDto download) =>
        new(download.IsSuccess, download.Error, download.WebResponse.Response, CreateMetadata(download.WebResponse));

    static CloudSaveMetadataDto CreateMetadata(PBWebResponse response)
    {
        string? Header(string name) => response.ResponseHeaders.GetValueOrDefault(name);
        var isNumbered = int.TryParse(Header(HeaderConstants.KeySavegameVersion), NumberStyles.None, CultureInfo.InvariantCulture, out var version);
        DateTime.TryParse(Header(HeaderConstants.KeySavegameLastModifiedAt), CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var lastModified);
        var metadata = Header(HeaderConstants.KeySavegameMetadata);
        return new(isNumbered && metadata is not null, version, lastModified, Header(HeaderConstants.KeySavegameChecksum) ?? "", metadata ?? "");
    }
}
