using System.Globalization;

namespace Dazidiro.Backend;

/// <param name="HttpCode">0 without an answer, 408 when it took too long. One that is too long to be read is a 200 without success.</param>
/// <param name="Response">The body, empty if there is none.</param>
/// <param name="ResponseHeaders">Found by name in any case of letters.</param>
public sealed record PBWebResponse(bool IsSuccess, int HttpCode, string Response, IReadOnlyDictionary<string, string> ResponseHeaders)
{
    public const string HeaderKey_Date = "Date";

    /// <summary>When it was sent, by the clock of the service; nothing if it does not say so.</summary>
    public DateTime? Date =>
        DateTime.TryParse(ResponseHeaders.GetValueOrDefault(HeaderKey_Date), CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time) && time.Year is >= 2000 and < 3000 ? time : null;

    public static PBWebResponse None(int code) => new(false, code, "", new Dictionary<string, string>());
}

public sealed record ErrorDto(int HttpCode, string Message, string Response)
{
    public static ErrorDto FromResponse(PBWebResponse response, string message) => new(response.HttpCode, message, response.Response);
}

/// <summary>What came of one call of a service. Nothing that the service says or fails to say is thrown.</summary>
public class ServiceDto<TResponse> where TResponse : class
{
    public PBWebResponse WebResponse { get; init; } = PBWebResponse.None(0);
    public TResponse? Response { get; init; }
    public ErrorDto? Error { get; init; }
    public bool IsSuccess => WebResponse.IsSuccess && Error is null;
}

public sealed class EmptyResponse;

/// <summary>Of a call whose success has no body.</summary>
public class EmptyDto : ServiceDto<EmptyResponse>;

/// <summary>Of a call whose body is taken as it is.</summary>
public sealed class DefaultDto : ServiceDto<string>;
