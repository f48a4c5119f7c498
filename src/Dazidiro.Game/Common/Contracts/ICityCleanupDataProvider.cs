namespace Dazidiro.Common;

/// <summary>What the balance says of a block of the city.</summary>
/// <param name="IdleBolts">That the clean blocks before it bring in a second.</param>
public sealed record CityCleanupData(double IdleBolts);

public interface ICityCleanupDataProvider
{
    /// <summary>Of the block that comes next.</summary>
    IReadOnlyReactiveProperty<CityCleanupData> Data { get; }
}
