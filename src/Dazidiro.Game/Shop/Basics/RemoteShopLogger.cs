namespace Dazidiro.Shop;

/// <summary>What the shop has to say. Only what went wrong reaches the log.</summary>
public interface IRemoteShopLogger
{
    void Info(string message);
    void Warning(string message);
    void Error(string message);
    void Error(Exception e);
    void Error(string message, Exception e);
    void Critical(string message);
    void Critical(Exception e);
    void Critical(string message, Exception e);
}

public sealed class RemoteShopLogger(ILogger logger) : IRemoteShopLogger
{
    const string Prefix = "[RemoteShop] ";

    public void Info(string message) => Debug(message);
    public void Warning(string message) => Debug(message);

    /// <summary>No log is worth it, but a breakpoint here hears what the shop does.</summary>
    public void Debug(string message) { }

    public void Error(string message) => logger.Log(LogLevel.Error, Prefix + message);
    public void Error(Exception e) => Error(e.Message, e);
    public void Error(string message, Exception e) => logger.Log(LogLevel.Error, Prefix + message, e);
    public void Critical(string message) => logger.Log(LogLevel.Critical, Prefix + message);
    public void Critical(Exception e) => Critical(e.Message, e);
    public void Critical(string message, Exception e) => logger.Log(LogLevel.Critical, Prefix + message, e);
}

/// <summary>How log lines name packages and purchases.</summary>
public static class LoggingExtensions
{
    public static string IdsToString(this IShopPackageModel package) => $"PackageId {package.PackageId}";
    public static string IdsToString(this IShopTransactionModel transaction) => $"PurchaseId {transaction.PurchaseId} | PackageId {transaction.PackageId}";
    public static string IdsToString(this IShopTransactionCreationRequest request) =>
        $"PurchaseId {request.PurchaseId} | {request.PackageModel.IdsToString()}";
}
