/*
 * Grants an idle currency to the current stage and publishes a transaction for claims, but not for
 * silent payments. Claim and ClaimBoosted settle the final amount, then share Collect. For a
 * commercial, TryWatchAd comes first and ClaimBoosted after it on the same instance, because the
 * skip reason is carried between them in a field.
 */
using Dazidiro.Inventory;

namespace Dazidiro.Economy;

/// <summary>Pays out an idle currency and reports it.</summary>
public interface IIdleCurrencyRewardModel
{
    /// <summary>Too little to speak of.</summary>
    void PaySilently(double amount);

    /// <summary>Without ads the player always gets the boosted amount.</summary>
    void Claim(double amount, double idleTime, double maxIdleTime);

    Task<bool> TryWatchAd(IReadOnlyDictionary<string, object> context);

    /// <summary>For whoever has watched one.</summary>
    void ClaimBoosted(double amount, double idleTime, double maxIdleTime);
}

public sealed class IdleCurrencyRewardModel(
    AdLocation adLocation, GameItemType gameItemType, IRewardedVideoModel rewardedVideos, INoAdsModel noAdsModel, IIdleCurrencyData idleCurrencyData,
    ICurrentStage currentStage, IGameItemProcessorFacade gameItemProcessorFacade, IEconomyTransactionPayloadFactory payloadFactory,
    IEconomyTransactionEventBus economyTransactionEventBus) : IIdleCurrencyRewardModel
{
    string skipReason = ""; // of the last commercial, for the report about its pay

    double AdBoostFactor => idleCurrencyData.Settings.Value.AdBoostFactor;

    public void PaySilently(double amount) => Grant(amount, RewardFeedbackType.Silent);

    public void Claim(double amount, double idleTime, double maxIdleTime)
    {
        // Multiplied before the payload is made, so report and grant agree: 100 with a factor of 3
        // is 300 in both.
        if (noAdsModel.IsActive.Value) amount *= AdBoostFactor;
        Collect(amount, payloadFactory.CreateIdleCurrencyClaimedPayload(amount, gameItemType.ToCurrency(), idleTime, maxIdleTime));
    }

    public async Task<bool> TryWatchAd(IReadOnlyDictionary<string, object> context)
    {
        var response = await rewardedVideos.ShowAd(adLocation, context);
        // Noted even if the commercial was not finished; the next call overwrites it.
        skipReason = response.SkipReason;
        return response.Result == RewardedVideoResult.Finished;
    }

    public void ClaimBoosted(double amount, double idleTime, double maxIdleTime)
    {
        // Does not look at noAdsModel, so the factor is applied once even for a player without
        // ads.
        amount *= AdBoostFactor;
        Collect(amount, payloadFactory.CreateAdBoostedIdleCurrencyClaimedPayload(amount, gameItemType.ToCurrency(), idleTime, maxIdleTime, skipReason));
    }

    void Collect(double amount, EconomyTransactionPayload payload)
    {
        // Granted first, so whoever hears of the transaction does so after the reward was handed
        // over for processing.
        Grant(amount, RewardFeedbackType.CurrencyParticles);
        economyTransactionEventBus.Publish(payload);
    }

    /// <summary>
    /// The stage is read at the time of payment, not at construction.
    /// </summary>
    void Grant(double amount, RewardFeedbackType feedback) =>
        gameItemProcessorFacade.Process(new(feedback, new RewardItem(gameItemType, (int)currentStage.CurrentId.Value, amount)));
}
