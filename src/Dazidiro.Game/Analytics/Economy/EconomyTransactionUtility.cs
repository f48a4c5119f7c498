namespace Dazidiro.Analytics;

public static class EconomyTransactionUtility
{
    /// <returns>The same context, to which more can be added.</returns>
    public static Dictionary<string, string> WithAdditionalContext(this Dictionary<string, string> context, string key, string value)
    {
        context.Add(key, value);
        return context;
    }
}
