using System.Net;
using Dazidiro.Analytics;
using Dazidiro.Engine.Time;

namespace Dazidiro.Backend;

/// <summary>Notes when the game asks for an account, and what the service says to that.</summary>
public sealed class LoginReports(IDataPlatformSdk analytics, IDeviceMetadata device, ITimeService time, GameClock clock)
{
    public async Task<AccountDto> Report(LoginTrigger trigger, LoginMethod method, Func<Task<AccountDto>> logIn)
    {
        var start = clock.Monotonic;
        var request = new LoginRequestedEventContext(method, Guid.NewGuid().ToString(), time.UtcNow, device.DeviceId);
        analytics.Publish(new LoginRequestedEventPayload(trigger, request));
        var account = await logIn();
        analytics.Publish(new LoginResponseReceivedEventPayload(trigger, new(
            method, (long)(clock.Monotonic - start).TotalMilliseconds, request.RequestId, request.RequestClientTimeUtc, account.RequestError?.Response ?? "",
            account.RequestError?.HttpCode ?? (int)HttpStatusCode.OK)));
        return account;
    }
}
