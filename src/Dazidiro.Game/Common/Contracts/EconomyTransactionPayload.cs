namespace Dazidiro.Common;

/// <summary>What the player received and paid in one action, and why.</summary>
public sealed record EconomyTransactionPayload(
    IReadOnlyList<TransactionData> Received, IReadOnlyList<TransactionData> Spent, string? Source, IReadOnlyDictionary<string, string>? SourceContext)
    : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.EconomyTransaction);

    /// <summary>One action out of two: the first one gives the source, and wins where both have a context.</summary>
    public static EconomyTransactionPayload operator +(EconomyTransactionPayload a, EconomyTransactionPayload b) => new(
        [.. a.Received, .. b.Received],
        [.. a.Spent, .. b.Spent],
        a.Source,
        (b.SourceContext ?? NoContext).AddRangeOverwrite(a.SourceContext ?? NoContext));

    static readonly IReadOnlyDictionary<string, string> NoContext = new Dictionary<string, string>();
}

/// <summary>How much of one thing.</summary>
public sealed record TransactionData(double Amount, string Type, IReadOnlyDictionary<string, string>? Context = null)
{
    public TransactionData ReplaceContext(IReadOnlyDictionary<string, string>? newContext) => this with { Context = newContext };
}
