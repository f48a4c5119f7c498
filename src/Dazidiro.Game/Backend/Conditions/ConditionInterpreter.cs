using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>Base of every kind of condition. None holds before it says so, and none changes any more once its lifecycle has ended.</summary>
public abstract class ConditionInterpreter : IConditionInterpreter
{
    readonly ReactiveProperty<bool> isValid = new(false);

    /// <param name="lifecycle">Ends what the condition follows.</param>
    /// <param name="payload">What the maker has written behind its name.</param>
    protected ConditionInterpreter(IDisposer lifecycle, JToken payload)
    {
        (Lifecycle, Payload) = (lifecycle, payload);
        isValid.AddTo(Lifecycle);
    }

    public abstract string Key { get; }
    public IReadOnlyReactiveProperty<bool> IsValid => isValid;

    protected IDisposer Lifecycle { get; }
    protected JToken Payload { get; }

    /// <summary>As the maker has written it.</summary>
    public override string ToString() => $"{Key} {Payload.ToString(Formatting.None)}";

    protected void SetIsValid(bool value) => isValid.Value = value;
}
