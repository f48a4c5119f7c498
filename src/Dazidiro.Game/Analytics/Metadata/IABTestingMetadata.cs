namespace Dazidiro.Analytics;

/// <summary>The groups of a player, as each of his events tells them.</summary>
public interface IABTestingMetadata
{
    /// <summary>With the name of each test: "AgeGate: Control".</summary>
    string ABTestingGroup { get; }
}
