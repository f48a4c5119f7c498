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
        return answer.WebResponse.Date is { } time
            ? new(true, null, time)
            : new(false, new(answer.WebResponse.HttpCode, "The answer has no date that can be read", ""), DateTime.MinValue);
    }
}
