namespace Dazidiro.Common;

/// <summary>One request at a time for the server's time. Nobody waits for it; whoever wants to know looks.</summary>
public interface IServerTimeConnection
{
    ServerTimeConnectionStatus GetStatus();

    /// <summary>Asks, or does so as soon as there is a network.</summary>
    void TrySendOrScheduleWebRequest();
    void SendWebRequest();

    /// <summary>Drops the request, answered or not.</summary>
    void Clear();

    /// <summary>What the server said, null if its answer had no date that can be read.</summary>
    DateTimeOffset? GetDateResponseHeader();
    string GetErrorMessage();
}
