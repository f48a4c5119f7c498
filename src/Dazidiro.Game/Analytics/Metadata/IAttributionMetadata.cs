namespace Dazidiro.Analytics;

/// <summary>Through what the player came to the game.</summary>
public interface IAttributionMetadata : IMetadata
{
    /// <summary>Through no advertisement; null as long as nobody knows.</summary>
    bool? Organic { get; }
    string MediaSource { get; }

    /// <summary>Names this installation.</summary>
    string Id { get; }
}
