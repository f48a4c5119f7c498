using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>Whether all conditions of a set hold. One that this version does not know is left out.</summary>
public sealed class ConditionResolver(IReadOnlyList<IConditionInterpreterFactory> factories, PBLog log, ICustomLifecycle lifecycle)
{
    readonly ReactiveProperty<bool> isValid = new(true);

    public IReadOnlyReactiveProperty<bool> IsValid => isValid;

    /// <param name="conditions">An object with a member for each condition, or nothing.</param>
    public void SetConditions(JToken? conditions)
    {
        lifecycle.Reset();
        var interpreters = (conditions as JObject)?.Properties().Select(Create).OfType<IConditionInterpreter>().ToArray() ?? [];
        if (interpreters.Length == 0) isValid.Value = true;
        else interpreters.Select(interpreter => interpreter.IsValid).CombineUsingAnd().ChannelTo(isValid).AddTo(lifecycle);
    }

    IConditionInterpreter? Create(JProperty condition)
    {
        if (factories.FirstOrDefault(factory => factory.Key == condition.Name) is { } factory) return factory.Create(lifecycle, condition.Value);
        log.Error($"IConditionsFactory: No factory found for condition [{condition.Name}]");
        return null;
    }
}
