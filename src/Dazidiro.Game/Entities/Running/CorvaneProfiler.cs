namespace Dazidiro.Entities;

/// <summary>Measures what a world costs and tells the log: when it is asked, and once more at its end.</summary>
public sealed class CorvaneProfiler(ICorvaneRunner runner, CorvaneLog log) : IDisposable
{
    readonly SystemsProfiler systems = new(runner);

    public void LogResults() => log.Log(systems.GetLogableResults());

    public void Dispose()
    {
        LogResults();
        systems.Dispose();
    }
}
