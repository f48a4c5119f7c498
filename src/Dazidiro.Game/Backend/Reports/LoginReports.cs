using System.Net;
using Dazidiro.Analytics;
using Dazidiro.Engine.Time;

namespace Dazidiro.Backend;

/// <summary>Notes when the game asks for an account, and what the service says to that.</summary>
public sealed class LoginReports(IDataPlatformSdk analytics, IDeviceMetadata device, ITimeService time, GameClock clock)
{
    /// <param name="trigger">Why it asks.</param>
    /// <param name="method">By what the player is known.</param>
    /// <param name="logIn">Asks.</param>
    /// <param name="extraData">What there is to tell beside the device.</param>
    public async Task<T> Report<T>(LoginTrigger trigger, LoginMethod method, Func<Task<T>> logIn, Dictionary<string, object>? extraData = null)
        where T : IPBFeatureDto
    {
        var start = clock.Monotonic;
        var requestId = Guid.NewGuid().ToString();
        extraData?.Add(nameof(LoginRequestedEventContext.RequestId), requestId); // by which its answer is found
        var request = new LoginRequestedEventContext(method, requestId, time.UtcNow, device.DeviceId, extraData);
        analytics.Publish(new LoginRequestedEventPayload(trigger, request));
        var account = await logIn();
        analytics.Publish(new LoginResponseReceivedEventPayload(trigger, new(
            method, (long)(clock.Monotonic - start).TotalMilliseconds, request.RequestId, request.RequestClientTimeUtc, account.RequestError?.Response ?? "",
            account.RequestError?.HttpCode ?? (int)HttpStatusCode.OK)));
        return account;
    }
}
