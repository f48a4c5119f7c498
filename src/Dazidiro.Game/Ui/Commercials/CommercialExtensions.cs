using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Ui;

public static class CommercialExtensions
{
    /// <summary>Once, in the next update in which no commercial hides the yard: also if one begins in this very moment.</summary>
    public static IObservable<Unit> OnYardSeen(this IInterstitialAdService commercials) =>
        MainThread.EveryUpdate.Where(_ => !commercials.IsShowingAd).Take(1);
}
