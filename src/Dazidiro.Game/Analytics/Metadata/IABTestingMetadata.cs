namespace Dazidiro.Analytics;

/// <summary>In which groups of players this one is, as his events say it.</summary>
public interface IABTestingMetadata
{
    /// <summary>With the name of each test: "AgeGate: Control".</summary>
    string ABTestingGroup { get; }
}
