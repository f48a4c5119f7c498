using System.Globalization;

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
    const string HeaderKey_Date = "Date";

    public async Task<ServerTimeDto> GetServerTime()
    {
        var answer = await kestrow.Time();
        if (!answer.IsSuccess) return new(false, answer.Error, DateTime.MinValue);
        if (!answer.WebResponse.ResponseHeaders.TryGetValue(HeaderKey_Date, out var date)) return Failed($"No header [{HeaderKey_Date}] found");
        return DateTime.TryParse(date, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time)
            && time.Year is >= 2000 and < 3000
            ? new(true, null, time)
            : Failed($"Cannot parse date header [{date}]");

        ServerTimeDto Failed(string message) => new(false, new(answer.WebResponse.HttpCode, message, ""), DateTime.MinValue);
    }
}
