/*
 * Holds one enum value that others follow through State, and changes it only along a list of
 * permitted transitions. The builder gathers that list, both starting values and the strictness,
 * and Build passes them on. To asks the list first; Reset goes straight to the default value,
 * whatever the list says.
 */
namespace Dazidiro.Tutorial;

/// <summary>One way from state to state; without a beginning it leads from any.</summary>
public sealed record StateTransition<TState>(TState? From, TState To, bool IsFromAny) where TState : struct, Enum;

/// <summary>A state that others can follow, and that changes only where it was allowed to.</summary>
public sealed class ReactiveStateMachine<TState>(
    TState defaultState, TState initialState, IReadOnlyList<StateTransition<TState>> transitions, bool throwOnBadTransitionAttempt, ILogger logger)
    : IDisposable
    where TState : struct, Enum
{
    readonly ReactiveProperty<TState> state = new(initialState);

    public IReadOnlyReactiveProperty<TState> State => state;

    public void To(TState to)
    {
        if (IsAllowed(to))
        {
            state.Value = to;
            return;
        }
        // The state is left as it was, whether the refusal is thrown or only logged.
        var refusal = $"StateMachine<{typeof(TState).Name}>: Transition {state.Value} ---> {to} is not allowed";
        if (throwOnBadTransitionAttempt) throw new InvalidOperationException(refusal);
        logger.Warning(refusal);
    }

    /// <summary>Back to where it begins, from anywhere.</summary>
    public void Reset() => state.Value = defaultState;

    public void Dispose() => state.Dispose();

    /// <summary>
    /// An empty list permits everything. Otherwise one match is enough: with None to Running and
    /// any to Skipped, Running may become Skipped but not None. Staying in the same state needs its
    /// own entry too.
    /// </summary>
    bool IsAllowed(TState to) => transitions.Count == 0 || transitions.Any(transition =>
        EqualityComparer<TState>.Default.Equals(transition.To, to) && (transition.IsFromAny || state.Value.Equals(transition.From)));
}

public sealed class StateMachineBuilder<TState>(ILogger logger) where TState : struct, Enum
{
    readonly List<StateTransition<TState>> transitions = [];
    /// <summary>
    /// Either one that is not set stays at the enum's zero value; Default does not set Initial as
    /// well.
    /// </summary>
    TState defaultValue, initialValue;
    bool throws = true;

    public StateMachineBuilder<TState> Default(TState defaultValue)
    {
        this.defaultValue = defaultValue;
        return this;
    }

    public StateMachineBuilder<TState> Initial(TState initialValue)
    {
        this.initialValue = initialValue;
        return this;
    }

    public StateMachineBuilder<TState> Allow(TState from, TState to)
    {
        transitions.Add(new(from, to, IsFromAny: false));
        return this;
    }

    public StateMachineBuilder<TState> AllowFromAny(TState to)
    {
        // A null beginning equals no state, so it is the flag that makes this entry match.
        transitions.Add(new(null, to, IsFromAny: true));
        return this;
    }

    public StateMachineBuilder<TState> ThrowOnBadTransitionAttempt(bool shouldThrow)
    {
        throws = shouldThrow;
        return this;
    }

    public ReactiveStateMachine<TState> Build() => new(defaultValue, initialValue, transitions, throws, logger);
}
