namespace Dazidiro.Backend;

public enum PBError
{
    Unknown = 0,
    NoConnection = 100,
    BadRequest = 101,
    ServerError = 102,
    NotAuthenticated = 201,
}

/// <summary>A call that was not even tried.</summary>
public class PBException(PBError error, string message) : Exception(message)
{
    public PBError Error => error;
}

public sealed class PBNoConnectionException() : PBException(PBError.NoConnection, "No connection to Pombrook");

public sealed class PBNotAuthenticatedException() : PBException(PBError.NotAuthenticated, "AccountId is not available");
