namespace Dazidiro.Ui;

/// <summary>What makes the yard pay more. Managers and projects add up, the others multiply.</summary>
/// <param name="Band">Factor of the boosts that run out; 1 for none.</param>
/// <param name="Managers">What they add; 0.05 is 5 %.</param>
/// <param name="Projects">The same.</param>
/// <param name="Radios">Factor of the boosts that stay.</param>
/// <param name="Statue">Of the event's prize.</param>
public readonly record struct IncomeFactors(double Band, double Managers, double Projects, double Radios, double Statue)
{
    /// <summary>Ten are everything that comes on top.</summary>
    public const int AllCoins = 10;

    /// <summary>
    /// How many coins each of them brings, in the order above. Factors are compared by their logarithms: two that double the
    /// pay bring the same.
    /// </summary>
    public int[] ShareCoins()
    {
        var added = Managers + Projects;
        var together = added > 0 ? Math.Log(1 + added) / added : 0;
        double[] weights = [Math.Log(Band), Managers * together, Projects * together, Math.Log(Radios), Math.Log(Statue)];
        var total = weights.Sum();
        if (total <= 0) return new int[weights.Length];
        var exact = weights.Select(weight => AllCoins * weight / total).ToArray();
        var coins = exact.Select(share => (int)share).ToArray();
        // What rounding down has left goes to whoever lost most by it.
        foreach (var i in Enumerable.Range(0, coins.Length).OrderByDescending(i => exact[i] - coins[i]).Take(AllCoins - coins.Sum())) coins[i]++;
        return coins;
    }

    /// <summary>How many coins a factor would bring that is not there yet.</summary>
    public int CoinsFor(double factor)
    {
        var total = Math.Log((1 + Managers + Projects) * Band * Radios * Statue);
        return total <= 0 ? AllCoins : (int)Math.Clamp(Math.Round(AllCoins * Math.Log(factor) / total), 1, AllCoins);
    }
}
