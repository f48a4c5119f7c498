namespace Dazidiro.Backend;

public enum PBError
{
    Unknown = 0,
    NoConnection = 100,
    BadRequest = 101,
    ServerError = 102,
    NotAuthenticated = 201,
}

/// <summary>A call that was not even tried, or, where nobody looks at a result, one that was refused.</summary>
public class PBException(PBError error, string message) : Exception(message)
{
    public PBError Error => error;

    /// <summary>Of what the service has refused.</summary>
    public static PBException FromWebError(ErrorDto error) => new(
        error.HttpCode.Is400Code() ? PBError.BadRequest : error.HttpCode.Is500Code() ? PBError.ServerError : PBError.Unknown,
        $"Error: {error.Message} | Response: {error.Response}");
}

public sealed class PBNoConnectionException() : PBException(PBError.NoConnection, "No connection to Pombrook");

public sealed class PBNotAuthenticatedException() : PBException(PBError.NotAuthenticated, "AccountId is not available");
