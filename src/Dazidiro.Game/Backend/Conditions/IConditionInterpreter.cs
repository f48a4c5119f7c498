using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>One condition of something that was delivered from afar.</summary>
public interface IConditionInterpreter
{
    /// <summary>The name of its kind.</summary>
    string Key { get; }

    IReadOnlyReactiveProperty<bool> IsValid { get; }
}

/// <summary>Knows the conditions of one name. Each kind is bound once and found by it.</summary>
public interface IConditionInterpreterFactory
{
    string Key { get; }

    /// <param name="lifetime">Of the condition.</param>
    /// <param name="payload">What the maker has written behind the name.</param>
    IConditionInterpreter CreateAsInterface(IDisposer lifetime, JToken payload);
}
