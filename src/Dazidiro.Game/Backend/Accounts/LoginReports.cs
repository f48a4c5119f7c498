/*
 * Wraps a login call between two analytics events, one before it and one with its outcome, and
 * passes the account on unchanged.
 */
using System.Globalization;
using System.Net;
using Dazidiro.Analytics;
using Dazidiro.Engine.Time;

namespace Dazidiro.Backend;

/// <summary>Notes when the game asks for an account, and what the service says to that.</summary>
public sealed class LoginReports(IDataPlatformSdk analytics, IDeviceMetadata device, ITimeService time, GameClock clock)
{
    public async Task<AccountDto> Report(LoginTrigger trigger, LoginMethod method, Func<Task<AccountDto>> logIn)
    {
        // A monotonic clock keeps the duration right even if the device's time is changed
        // meanwhile.
        var start = clock.Monotonic;
        // Made once and put into both events, so that request and response can be matched.
        var (requestId, requestTime) = (Guid.NewGuid().ToString(), time.UtcNow.ToString(CultureInfo.InvariantCulture));
        analytics.Publish(new LoginRequestedEventPayload(trigger.ToString(), new Dictionary<string, object>
        {
            ["LoginMethod"] = method.ToString(),
            ["LoginId"] = device.DeviceId,
            ["RequestId"] = requestId,
            ["RequestClientTimeUtc"] = requestTime,
        }));
        // If this throws, the exception goes to the caller and no response event is published.
        var account = await logIn();
        // An account without a request error is reported with code 200 and an empty payload.
        analytics.Publish(new LoginResponseReceivedEventPayload(trigger.ToString(), new Dictionary<string, object>
        {
            ["LoginMethod"] = method.ToString(),
            ["RequestId"] = requestId,
            ["RequestClientTimeUtc"] = requestTime,
            ["ResponsePayload"] = account.RequestError?.Response ?? "",
            ["ResponseCode"] = Text(account.RequestError?.HttpCode ?? (int)HttpStatusCode.OK),
            ["MillisecondsSinceRequest"] = Text((long)(clock.Monotonic - start).TotalMilliseconds),
        }));
        return account;

        // The invariant culture keeps the numbers alike whatever the device's language.
        static string Text(long number) => number.ToString(CultureInfo.InvariantCulture);
    }
}
