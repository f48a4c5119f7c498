using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>Whether all conditions of a set hold. One that this version does not know is left out.</summary>
public sealed class ConditionResolver(IConditionsFactory factory, ICustomLifecycle lifecycle)
{
    readonly ReactiveProperty<bool> isValid = new(true);
    readonly List<IConditionInterpreter> interpreters = [];

    public IReadOnlyReactiveProperty<bool> IsValid => isValid;

    /// <param name="conditions">An object with a member for each condition, or nothing.</param>
    public void SetConditions(JToken? conditions)
    {
        lifecycle.Reset();
        interpreters.Clear();
        foreach (var condition in (conditions as JObject)?.Properties() ?? [])
            if (factory.TryCreateInterpreter(condition.Name, lifecycle, condition.Value, out var interpreter)) interpreters.Add(interpreter);
        if (interpreters.Count == 0) isValid.Value = true;
        else interpreters.Select(interpreter => interpreter.IsValid).CombineUsingAnd().ChannelTo(isValid).AddTo(lifecycle);
    }

    /// <summary>Each of them, and whether it holds.</summary>
    public override string ToString() =>
        string.Join(", ", interpreters.Select(condition => $"{condition} {(condition.IsValid.Value ? "holds" : "does not hold")}").DefaultIfEmpty("always"));
}
