using System.Reactive.Linq;
using Dazidiro.Backend;

namespace Dazidiro.Shop;

/// <summary>Resets that offers can name.</summary>
public static class MaxAmountSinceResetConstraintResetId
{
    public const string DailyDeals = "daily-deals";
}

/// <summary>Purchases count anew each day, when there is another deal. The day is the service's, but purchases are noted by the computer's clock.</summary>
public sealed class DailyDealsResetTimeProvider(IServerTimeBroadcastService time, IShopTimeService shopTime, IDisposer disposer)
    : IMaxAmountSinceResetConstraintResetTimeProvider
{
    public string ResetId => MaxAmountSinceResetConstraintResetId.DailyDeals;
    public IReadOnlyReactiveProperty<DateTime> LastResetTimeUtc { get; } = time.SecondPrecisionUtcNow
        .DistinctUntilChanged(now => (now.Date, Math.Round((shopTime.UtcNow - now).TotalMinutes))) // the computer's clock may be set at any moment
        .Select(now => shopTime.UtcNow - now.TimeOfDay).ToReactiveProperty().AddTo(disposer);
}
