/*
 * Lets a tester read or log the purchase facts, asking the same provider that fills the fields for
 * the support.
 */
using System.ComponentModel;

namespace Dazidiro.Help;

/// <summary>What the support learns about the player's purchases.</summary>
[Category("Spender Context")]
public sealed class SpenderContextCheatContainer(ISpenderContextProvider spender, ILogger logger) : ICheatContainer
{
    public bool IsSpender => spender.GetIsSpender();
    public double UsdValueToDate => spender.GetUsdValueToDate();

    public void LogIsSpender() => logger.Log(LogLevel.Information, $"Is a spender: {IsSpender}");
    /// <summary>
    /// The invariant format writes 4.99 with a point in every culture.
    /// </summary>
    public void LogUsdValueToDate() => logger.Log(LogLevel.Information, FormattableString.Invariant($"Has spent {UsdValueToDate} US dollars"));
}
