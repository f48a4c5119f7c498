/*
 * Switches a BalanceSimulationAgent on and off from the debug console, and can save its records as
 * a CSV file when it stops.
 */
using System.ComponentModel;
using System.Globalization;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Cheats;

/// <summary>Lets the junkyard play itself, and writes down how it went.</summary>
[Category("Dazidiro Balance")]
public sealed class LevelBalanceCheatContainer(CustomFactory factory, ProfileFolder profile, ITimeService timeService, IDisposer disposer) : ICheatContainer
{
    readonly ICustomLifecycle simulation = CustomLifecycle.Create(disposer);

    [Sort(0)] public bool IsSimulationAgentActive { get; private set; }

    /// <summary>As a table in the folder "Reports" of the profile, when the agent stops.</summary>
    [Sort(1)] public bool ShouldCreateReport { get; set; }

    [Sort(2)]
    public void ToggleSimulationAgent()
    {
        IsSimulationAgentActive = !IsSimulationAgentActive;
        // Ends the agent that ran before, whose report is written by the OnDisposal action below.
        simulation.Reset();
        if (!IsSimulationAgentActive) return;
        // The wish for a report holds for one run: it has to be set while the agent plays, and is
        // read when that agent ends.
        ShouldCreateReport = false;
        var agent = factory.Create<BalanceSimulationAgent>(simulation);
        simulation.OnDisposal(() =>
        {
            if (ShouldCreateReport) CreateReport(agent);
        });
    }

    void CreateReport(BalanceSimulationAgent agent)
    {
        var folder = Directory.CreateDirectory(profile.File("Reports"));
        // The name goes down to the minute, so a second report within the same minute replaces the
        // first.
        using var report = File.CreateText(
            Path.Combine(folder.FullName, string.Create(CultureInfo.InvariantCulture, $"Bottleneck Report - {timeService.ClientNow:dd-MM-yyyy HH-mm}.csv")));
        agent.WriteReport(report);
    }
}
