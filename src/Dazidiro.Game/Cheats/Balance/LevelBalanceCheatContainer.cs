using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Cheats;

/// <summary>For whoever balances a junkyard: lets it play itself, writes down how it went, and tells what holds it up.</summary>
[ColorCategory("Dazidiro Balance", CategoryColors.Economy)]
public sealed class LevelBalanceCheatContainer(
    CustomFactory factory, IdleCashReportAgent idleCashReport, ChainReport chain, UiTree tree, ILogger logger, DebugIO files, IDisposer disposer)
    : ICheatContainer
{
    readonly ICustomLifecycle simulation = CustomLifecycle.Create(disposer);
    YardFigures? figures;

    [Sort(0)] public bool IsSimulationAgentActive { get; private set; }

    /// <summary>As a table in the folder "Reports" of the profile, when the agent stops.</summary>
    [Sort(1)] public bool ShouldCreateReport { get; set; }

    [Sort(3)] public bool IdleCashReportInProgress => idleCashReport.IdleCashReportInProgress;
    [Sort(3)] public int CurrentLevel => idleCashReport.CurrentLevel;
    [Sort(3)] public int WorkersUnlockLevel { get => idleCashReport.WorkersUnlockLevel; set => idleCashReport.WorkersUnlockLevel = value; }

    [Sort(2)]
    public void ToggleSimulationAgent()
    {
        IsSimulationAgentActive = !IsSimulationAgentActive;
        simulation.Reset();
        if (!IsSimulationAgentActive) return;
        ShouldCreateReport = false;
        var agent = factory.Create<BalanceSimulationAgent>(simulation);
        simulation.OnDisposal(() =>
        {
            if (ShouldCreateReport) CreateReport(agent);
        });
    }

    /// <summary>Raises all stations to their highest level on the way.</summary>
    [Sort(4)] public void CreateIdleCashReport() => idleCashReport.CalculateIdleCashReport().Forget();

    /// <summary>What each link can do and what comes of it, over the game.</summary>
    [Sort(5)]
    public bool ShowFigures
    {
        get => figures is not null;
        set
        {
            if (value == ShowFigures) return;
            figures?.Destroy();
            figures = value ? tree[UiLayer.Debug].Add(factory.Create<YardFigures>()).AddTo(disposer) : null;
        }
    }

    /// <summary>Why the yard is held up where it is.</summary>
    [Sort(6)] public void LogBottlenecks() => logger.Log(LogLevel.Information, chain.Describe());

    void CreateReport(BalanceSimulationAgent agent)
    {
        using var report = new StringWriter();
        agent.WriteReport(report);
        files.WriteTable(report.ToString(), "Bottleneck Report");
    }
}
