namespace Dazidiro.Analytics;

/// <summary>Knows the groups.</summary>
public interface IAbTestMetadataService : IMetadata
{
    /// <summary>Null as long as nobody divides players.</summary>
    IABTestingMetadata? CurrentAbTestMetadata { get; }
}
