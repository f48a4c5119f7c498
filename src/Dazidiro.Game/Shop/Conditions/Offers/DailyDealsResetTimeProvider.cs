using System.Reactive.Linq;
using Dazidiro.Backend;

namespace Dazidiro.Shop;

/// <summary>Resets that offers can name.</summary>
public static class MaxAmountSinceResetConstraintResetId
{
    public const string DailyDeals = "daily-deals";
}

/// <summary>Purchases count anew each day of the service, when there is another deal.</summary>
public sealed class DailyDealsResetTimeProvider(IServerTimeBroadcastService time, IDisposer disposer) : IMaxAmountSinceResetConstraintResetTimeProvider
{
    public string ResetId => MaxAmountSinceResetConstraintResetId.DailyDeals;
    public IReadOnlyReactiveProperty<DateTime> LastResetTimeUtc { get; } =
        time.SecondPrecisionUtcNow.Select(now => now.Date).DistinctUntilChanged().ToReactiveProperty().AddTo(disposer);
}
