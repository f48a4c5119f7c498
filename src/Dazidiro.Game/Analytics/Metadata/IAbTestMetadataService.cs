namespace Dazidiro.Analytics;

/// <summary>Whoever divides players into groups says here in which ones this player is.</summary>
public interface IAbTestMetadataService : IMetadata
{
    /// <summary>Null as long as nobody divides players.</summary>
    IABTestingMetadata? CurrentAbTestMetadata { get; }
}
