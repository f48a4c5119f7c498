namespace Dazidiro.Analytics;

/// <summary>In which groups of players this one is, as his events say it.</summary>
public interface IABTestingMetadata
{
    /// <summary>With the name of each test: "AgeGate: Control".</summary>
    string ABTestingGroup { get; }
}

/// <summary>Knows the groups.</summary>
public interface IAbTestMetadataService : IMetadata
{
    /// <summary>Null as long as nobody divides players.</summary>
    IABTestingMetadata? CurrentAbTestMetadata { get; }
}
