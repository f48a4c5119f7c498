namespace Dazidiro.Remote;

public static class QuorrelsExtensionMethods
{
    const string RemotePrefix = "http/";

    /// <summary>The same result, or a failure that says what was wanted.</summary>
    public static async Task<T> AsTaskWithException<T>(this Task<T> operation, string additionalExceptionMessage = "")
    {
        try
        {
            return await operation;
        }
        catch (Exception e)
        {
            throw new QuorrelsTaskException(GetFormattedOperationHandleException(e, additionalExceptionMessage), e);
        }
    }

    /// <summary>True, or a failure; never false.</summary>
    public static Task<bool> AsBooleanTask(this Task operation, string additionalExceptionMessage = "")
    {
        return Run().AsTaskWithException(additionalExceptionMessage);

        async Task<bool> Run()
        {
            await operation;
            return true;
        }
    }

    public static bool IsRemote(string internalId) => internalId.StartsWith(RemotePrefix, StringComparison.Ordinal);

    /// <summary>An address without what stands for the place of all packs.</summary>
    public static string GetQuorrelId(string internalId) => IsRemote(internalId) ? internalId.Replace(RemotePrefix, "", StringComparison.Ordinal) : internalId;

    static string GetFormattedOperationHandleException(Exception e, string additionalExceptionMessage) =>
        $"Quorrel internal operation failed{(additionalExceptionMessage.Length > 0 ? ": " + additionalExceptionMessage : "")} ({e.Message})";
}
