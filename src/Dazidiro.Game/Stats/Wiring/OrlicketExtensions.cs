using System.Reactive.Linq;

namespace Dazidiro.Stats;

public static class OrlicketExtensions
{
    /// <summary>Starts with 0 and follows the listener; a missing value counts as 0.</summary>
    public static IObservable<double> ValueOrZero(this StatListener statListener) => statListener.Value.Select(value => value ?? 0).StartWith(0);

    /// <summary>The sum of the predictions for each whole value of the stat from "from" up to, but not including, "to".</summary>
    public static double SumPredictedValues(this IStatPredictor predictor, StatId statId, int from, int to)
    {
        var sum = 0d;
        for (var value = from; value < to; value++) sum += predictor.GetPredictedValue(new(statId, value));
        return sum;
    }
}
