/*
 * Draws weighted items by laying their weights out as adjacent ranges of whole numbers, asking the
 * range provider for one number and returning the item whose range holds it. Ranges and weight sum
 * must change together, since GetRandom relies on exactly one range matching.
 */
namespace Dazidiro.Foundation;

public sealed class RandomGenerator<T>(IRandomRangeProvider randomRangeProvider) : IRandomGenerator<T>
{
    // The ranges lie side by side, from 1 to the sum of all weights; one of weight 0 is empty.
    List<Outcome> possibleOutcomes = [];
    int weightSum;

    public void AddOutcome(T item, int weight)
    {
        if (weight < 0) throw new InvalidOperationException($"Invalid weight: {weight}");
        // Weights 2 and 3 give 1...2 and 3...5. An overflowing sum throws before the item is
        // added.
        possibleOutcomes.Add(new(item, new IntRange(weightSum + 1, checked(weightSum + weight))));
        weightSum += weight;
    }

    public void RemoveOutcome(T item) => RemoveOutcomes([item]);

    public void RemoveOutcomes(IEnumerable<T> items)
    {
        var left = possibleOutcomes.Where(outcome => !items.Contains(outcome.Item)).ToList();
        (possibleOutcomes, weightSum) = ([], 0);
        // Adding anew closes the gaps: of 1...2, 3...5 and 6...6 without the middle one, 1...2 and
        // 3...3 remain.
        foreach (var (item, range) in left) AddOutcome(item, range.MaxValue - range.MinValue + 1);
    }

    public T GetRandom()
    {
        if (weightSum < 1) throw new InvalidOperationException("Add Outcomes before trying to get a random Element");
        // The upper bound is exclusive, hence the extra 1.
        var hit = randomRangeProvider.Range(1, weightSum + 1);
        try
        {
            return possibleOutcomes.Single(outcome => outcome.Range.IsInRange(hit)).Item;
        }
        catch (InvalidOperationException e)
        {
            throw new InvalidOperationException($"Hit: 1 <= {hit} <= {weightSum} with possible Outcomes: {possibleOutcomes.ToPrettyString()}", e);
        }
    }

    sealed record Outcome(T Item, IntRange Range)
    {
        public override string ToString() => $"Item: {Item}, Range: {Range.MinValue}...{Range.MaxValue}";
    }
}

public sealed class RandomGeneratorFactory(IRandomRangeProvider randomRangeProvider) : IRandomGeneratorFactory
{
    public IRandomGenerator<T> CreateGenerator<T>() => new RandomGenerator<T>(randomRangeProvider);
}
