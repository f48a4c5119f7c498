/*
 * Turns the outcome of a server time request into log lines, with the details taken from the
 * connection passed in. Log before the connection is cleared, because both the error text and the
 * date come from the request it still holds.
 */
namespace Dazidiro.Common;

public interface IServerTimeLogger
{
    void LogConnectionError(IServerTimeConnection connection);
    void LogParsingError(IServerTimeConnection connection);
    void LogReceivedResponse(IServerTimeConnection connection);
}

public sealed class ServerTimeLogger(ILogger logger) : IServerTimeLogger
{
    public void LogConnectionError(IServerTimeConnection connection) =>
        logger.Error("[ServerTime] Fetching Server Time Failed: {0}", connection.GetErrorMessage());

    public void LogParsingError(IServerTimeConnection connection) => logger.Error("[ServerTime] Failed to parse Date header");

    public void LogReceivedResponse(IServerTimeConnection connection) =>
        logger.Log(LogLevel.Trace, $"[ServerTime] Fetching Server Time Success: {connection.GetDateResponseHeader():R}");
}
