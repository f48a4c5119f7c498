using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>Base of every kind of condition. None holds before it says so.</summary>
/// <param name="lifecycle">Ends what the condition follows.</param>
/// <param name="payload">What the maker has written behind its name.</param>
public abstract class ConditionInterpreter(IDisposer lifecycle, JToken payload) : IConditionInterpreter
{
    readonly ReactiveProperty<bool> isValid = new(false);

    public abstract string Key { get; }
    public IReadOnlyReactiveProperty<bool> IsValid => isValid;

    protected IDisposer Lifecycle => lifecycle;
    protected JToken Payload => payload;

    protected void SetIsValid(bool value) => isValid.Value = value;
}
