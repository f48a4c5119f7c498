/*
 * Sends the player's consent to the service when it differs from what is known there, and again
 * whenever it changes. A send that fails leaves a flag set, and the next reconnection or return
 * from pause tries again.
 */
using System.Reactive.Linq;

namespace Dazidiro.Backend;

/// <summary>Lets the service know whether the player wants content chosen for him.</summary>
public interface IDataPrivacySynchronizer
{
    Task Start();

    /// <summary>Yes as long as he was not asked.</summary>
    bool GetConsentStatus();
}

public sealed class DataPrivacySynchronizer(IPombrookAPI pbApi, IDataPrivacyService dataPrivacyService, INetworkConnectionProvider network,
    IDispatcher dispatcher, IPBLoggerProxy logger, IDisposer disposer)
    : IDataPrivacySynchronizer
{
    /// <summary>
    /// The second flag is true while the current choice has not been confirmed by the service.
    /// </summary>
    bool isInitialized, shouldSendPrivacyState;

    public bool GetConsentStatus() => !dataPrivacyService.HasConsentStatusStored || dataPrivacyService.HasConsentPBPersonalizedContent;

    public async Task Start()
    {
        if (isInitialized) return;
        isInitialized = true;
        // Subscribed before the first request, so that a change made while it runs is not missed.
        dataPrivacyService.OnPrivacyStateChanged.Subscribe(() => Send().Forget()).AddTo(disposer);
        // Skips the first value that arrives, so only later connections count.
        network.IsConnected.Skip(1).IfTrue().MergeAsUnit(dispatcher.OnAppPauseLeave())
            .Where(_ => shouldSendPrivacyState)
            .Subscribe(() => Send().Forget())
            .AddTo(disposer);
        var known = await Try(async () => await pbApi.Account.GetDataPrivacySetting());
        // If the setting could not be read, the left side is null, which equals neither choice, so
        // it is sent.
        if (known?.Response?.hasConsentPersonalizedContent != GetConsentStatus()) await Send();
    }

    async Task Send()
    {
        shouldSendPrivacyState = true;
        var sent = GetConsentStatus();
        var answer = await Try(() => pbApi.Account.SetDataPrivacySetting(sent));
        // If the choice changed during the request, this answer is out of date and must not clear
        // the flag for the newer one.
        if (sent == GetConsentStatus()) shouldSendPrivacyState = answer is not { IsSuccess: true };
    }

    /// <returns>Nothing if it could not even be tried.</returns>
    async Task<T?> Try<T>(Func<Task<T>> call) where T : class
    {
        try
        {
            return await call();
        }
        catch (PBException e)
        {
            logger.Error($"The privacy setting waits: {e.Message}");
            return null;
        }
    }
}
