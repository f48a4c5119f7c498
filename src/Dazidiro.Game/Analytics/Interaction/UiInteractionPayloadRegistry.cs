namespace Dazidiro.Analytics;

/// <summary>Lets a feature add something to every report about a touch, for as long as it runs.</summary>
public interface IUiInteractionPayloadRegistry
{
    IReadOnlyDictionary<string, object> PayloadContextAdditionalValues { get; }

    /// <param name="disposer">With which it ends.</param>
    void RegisterKeyValue(string key, object value, IDisposer disposer);
}

public sealed class UiInteractionPayloadRegistry : IUiInteractionPayloadRegistry
{
    readonly Dictionary<string, object> values = [];

    public IReadOnlyDictionary<string, object> PayloadContextAdditionalValues => values;

    public void RegisterKeyValue(string key, object value, IDisposer disposer)
    {
        values[key] = value;
        disposer.OnDisposal(() => values.Remove(key));
    }
}
