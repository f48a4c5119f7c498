namespace Dazidiro.Cheats;

/// <summary>All cheats that there are at the moment.</summary>
public interface IDebugConsole
{
    IReadOnlyReactiveCollection<ICheatContainer> Containers { get; }

    /// <summary>By category and sort value.</summary>
    IEnumerable<CheatOption> Options { get; }

    void Add(ICheatContainer container);
    void Remove(ICheatContainer container);

    /// <summary>What the command line and tests do: <c>Run("Idle Cash/Idle Minutes", "90")</c>.</summary>
    /// <exception cref="FormatException">There is no such cheat, or it cannot take that value.</exception>
    void Run(string path, string value = "");

    /// <inheritdoc cref="Run(string, string)"/>
    void Run(CheatOption option, string value);

    /// <summary>Says in the log what each option costs in the frame in which it is used.</summary>
    bool IsMeasuring { get; set; }
}

public sealed class DebugConsole(ILogger logger, IDisposer disposer) : IDebugConsole
{
    readonly ReactiveCollection<ICheatContainer> containers = new ReactiveCollection<ICheatContainer>().AddTo(disposer);
    readonly Dictionary<ICheatContainer, IReadOnlyList<CheatOption>> options = [];

    public IReadOnlyReactiveCollection<ICheatContainer> Containers => containers;
    public bool IsMeasuring { get; set; }

    public IEnumerable<CheatOption> Options => containers.SelectMany(container => options[container])
        .OrderBy(option => option.PlainCategory, StringComparer.OrdinalIgnoreCase).ThenBy(option => option.Sort);

    public void Add(ICheatContainer container)
    {
        options.Add(container, CheatOption.Of(container));
        containers.Add(container);
    }

    public void Remove(ICheatContainer container)
    {
        containers.Remove(container);
        options.Remove(container);
    }

    public void Run(string path, string value)
    {
        var option = Options.FirstOrDefault(option => option.Path.Equals(path, StringComparison.OrdinalIgnoreCase))
            ?? throw new FormatException($"There is no cheat \"{path}\"");
        Run(option, value);
    }

    public void Run(CheatOption option, string value)
    {
        if (!IsMeasuring)
        {
            option.Run(value);
            return;
        }
        ProcedureProfiler.Start(option.Path);
        try
        {
            option.Run(value);
        }
        finally
        {
            ProcedureProfiler.Stop(option.Path);
            logger.Log(LogLevel.Information, ProcedureProfiler.Entries[option.Path].ToLoggable());
        }
    }
}
