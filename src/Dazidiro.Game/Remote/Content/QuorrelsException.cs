namespace Dazidiro.Remote;

/// <summary>Something of the remote assets failed, or was used in a wrong way.</summary>
public class QuorrelsTaskException(string message, Exception? cause = null) : Exception(message, cause);

/// <summary>Something could not be fetched.</summary>
public class QuorrelsDownloadException(string message, Exception? cause = null) : Exception(message, cause);

/// <summary>Nobody has answered, so it may go better later.</summary>
public sealed class QuorrelsNoConnectionException(string keys, Exception cause)
    : QuorrelsDownloadException("Trying a download with no internet connection. Keys: " + keys, cause);
