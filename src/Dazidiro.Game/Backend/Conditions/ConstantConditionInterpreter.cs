/*
 * A condition that needs no input: its factory, found by the shared key, builds one whose
 * constructor sets it valid at once, since the base class starts each condition as not holding.
 */
using Newtonsoft.Json.Linq;

namespace Dazidiro.Backend;

/// <summary>Always holds.</summary>
public sealed class ConstantConditionInterpreter : ConditionInterpreter
{
    const string KeyConst = "Constant_True";

    ConstantConditionInterpreter(IDisposer lifecycle, JToken payload) : base(lifecycle, payload) => SetIsValid(true);

    public override string Key => KeyConst;

    public sealed class Factory : IConditionInterpreterFactory
    {
        public string Key => KeyConst;
        public IConditionInterpreter CreateAsInterface(IDisposer lifetime, JToken payload) => new ConstantConditionInterpreter(lifetime, payload);
    }
}
