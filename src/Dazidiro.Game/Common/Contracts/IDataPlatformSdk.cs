namespace Dazidiro.Common;

/// <summary>The analytics client. Publishing never fails for the caller.</summary>
public interface IDataPlatformSdk
{
    /// <summary>Also tries to send at once.</summary>
    void PublishImmediately(IDataPlatformPayload payload, bool excludeMetadata);
    void Publish(IDataPlatformPayload payload);
    void Publish(string eventName, object payload);
    void Publish(string eventName, IDictionary<string, object> payload);
}

/// <summary>One analytics event. Its public properties are sent as they are.</summary>
public interface IDataPlatformPayload
{
    string GetEventName();
}
