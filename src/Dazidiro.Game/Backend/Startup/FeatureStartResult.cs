/*
 * Reduces the outcome of starting a backend feature to one enum value, while keeping the answer it
 * was made from for the error text. Features hand their answers to FromPBFeatureDto, and whoever
 * starts them goes through SafeRunTask, so that exceptions arrive in the same form.
 */
namespace Dazidiro.Backend;

public enum FeatureStartResult
{
    Success = 1,
    Error_Unknown = 100,

    /// <summary>It was not even tried.</summary>
    Error_NoConnection = 101,

    Error_TimeOut = 102,
    Error_Client = 103,
    Error_Service = 104,
}

/// <param name="FeatureDto">What it was made from.</param>
public sealed record FeatureStartResultDto(FeatureStartResult Result, IPBFeatureDto? FeatureDto = null)
{
    public static readonly FeatureStartResultDto Success = new(FeatureStartResult.Success);

    public bool IsSuccess => Result == FeatureStartResult.Success;

    /// <summary>
    /// The error code is looked at before IsSuccess. Timeouts come first because 408 is a 4xx code
    /// as well and would otherwise end as a client error. Without an error, IsSuccess alone
    /// decides.
    /// </summary>
    public static FeatureStartResultDto FromPBFeatureDto(IPBFeatureDto dto) => new(dto.RequestError?.HttpCode switch
    {
        { } code when code.IsTimeoutCode() => FeatureStartResult.Error_TimeOut,
        { } code when code.Is400Code() => FeatureStartResult.Error_Client,
        { } code when code.Is500Code() => FeatureStartResult.Error_Service,
        _ => dto.IsSuccess ? FeatureStartResult.Success : FeatureStartResult.Error_Unknown,
    }, dto);

    public static FeatureStartResultDto Failed(int httpCode, string message) => FromPBFeatureDto(new PBFeatureDto(false, new(httpCode, message, "")));

    /// <summary>What a start throws is a failure like any other.</summary>
    public static async Task<FeatureStartResultDto> SafeRunTask(Func<Task<FeatureStartResultDto>> start)
    {
        try
        {
            // The await has to stay inside the try, or a task that fails later would slip past
            // both catches. A general exception gets code 0, which is no HTTP status, and so ends
            // as Error_Unknown with its full text as the message.
            return await start();
        }
        catch (PBNoConnectionException)
        {
            return new(FeatureStartResult.Error_NoConnection);
        }
        catch (Exception e)
        {
            return Failed(0, e.ToString());
        }
    }

    public string FormatError() =>
        FeatureDto?.RequestError is { } error ? $"{Result}, additional information: {error.HttpCode} {error.Message}" : Result.ToString();
}

/// <summary>A part of the backend that is started with the game, and again after a failure.</summary>
public interface IPBFeatureIntegration
{
    bool IsInitialized { get; }
    Task<FeatureStartResultDto> Start();
}
