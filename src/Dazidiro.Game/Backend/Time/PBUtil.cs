namespace Dazidiro.Backend;

/// <param name="ServerTime">UTC, the earliest date without success.</param>
public sealed record ServerTimeDto(bool IsSuccess, ErrorDto? RequestError, DateTime ServerTime) : PBFeatureDto(IsSuccess, RequestError);

public interface IPBUtil
{
    /// <summary>Also tried when there seems to be no network, which is how the game finds out that there is one again.</summary>
    Task<ServerTimeDto> GetServerTime();
}

public sealed class PBUtil(IKestrowService kestrow) : IPBUtil
{
    public async Task<ServerTimeDto> GetServerTime()
    {
        var answer = await kestrow.Time();
        if (!answer.IsSuccess) return new(false, answer.Error, DateTime.MinValue);
        if (answer.WebResponse.Date is { } time) return new(true, null, time);
        var message = answer.WebResponse.ResponseHeaders.TryGetValue(PBWebResponse.HeaderKey_Date, out var text)
            ? $"Cannot parse date header [{text}]" : "No header [Date] found";
        return new(false, new(answer.WebResponse.HttpCode, message, ""), DateTime.MinValue);
    }
}
