using System.Diagnostics.CodeAnalysis;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>Knows every kind of condition by its name.</summary>
public interface IConditionsFactory
{
    /// <summary>For one set of conditions after the other, as long as the scope lasts.</summary>
    ConditionResolver CreateResolver(IDisposer parentLifecycle);

    /// <returns>Not for a kind that this version does not know, nor for one that was written wrongly.</returns>
    bool TryCreateInterpreter(string key, IDisposer lifecycle, JToken payload, [NotNullWhen(true)] out IConditionInterpreter? interpreter);
}

public sealed class ConditionsFactory(IReadOnlyList<IConditionInterpreterFactory> factories, IPBLoggerProxy logger) : IConditionsFactory
{
    public ConditionResolver CreateResolver(IDisposer parentLifecycle) => new(this, CustomLifecycle.Create(parentLifecycle));

    public bool TryCreateInterpreter(string key, IDisposer lifecycle, JToken payload, [NotNullWhen(true)] out IConditionInterpreter? interpreter)
    {
        interpreter = null;
        try
        {
            interpreter = factories.FirstOrDefault(factory => factory.Key == key)?.CreateAsInterface(lifecycle, payload);
            if (interpreter is null) logger.Error($"IConditionsFactory: No factory found for condition [{key}]");
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e))
        {
            logger.Error($"IConditionsFactory: Condition [{key}] cannot be read: {e.Message}");
        }
        return interpreter is not null;
    }
}
