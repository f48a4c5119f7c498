namespace Dazidiro.Stats;

/// <summary>Carries one stat out to models and views.</summary>
public sealed class StatListener(StatId targetStatId, ILogger logger) : IDisposable
{
    readonly ReactiveProperty<double?> value = new();
    bool disposed;

    public StatId TargetStatId => targetStatId;

    /// <summary>Empty until the stat has been computed once. Tells subscribers of each update, also of an equal value.</summary>
    public IReadOnlyReactiveProperty<double?> Value => value;

    /// <summary>Where it was asked for.</summary>
    internal HashSet<string> Callers { get; } = [];

    internal void UpdateValue(IStatValueProvider statValueProvider)
    {
        if (disposed) return;
        try
        {
            value.SetValueAndForceNotify(statValueProvider.GetValue(targetStatId));
        }
        catch (Exception e)
        {
            logger.Error("Stat Listener {0} update failed: {1}\nRegistration sites:\n{2}", e, targetStatId, e.Message, Callers.ToMultiLineString());
        }
    }

    public void Dispose()
    {
        disposed = true;
        value.Dispose();
    }
}
