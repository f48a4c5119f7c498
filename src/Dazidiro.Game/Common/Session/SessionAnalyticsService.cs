namespace Dazidiro.Common;

/// <summary>Reports every session start, as soon as there is an analytics client.</summary>
public sealed class SessionAnalyticsService
{
    public SessionAnalyticsService(ISessionService sessionService, IDisposer disposer, IDataPlatformSdk? dataPlatformSdk = null)
    {
        if (dataPlatformSdk is null) return;
        sessionService.OnSessionStart.Subscribe(() => dataPlatformSdk.Publish(new SessionStartPayload())).AddTo(disposer);
    }
}

public sealed class SessionStartPayload : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.SessionStart);
}
