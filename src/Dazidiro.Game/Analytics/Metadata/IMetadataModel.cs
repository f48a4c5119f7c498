namespace Dazidiro.Analytics;

/// <summary>What every event says about player and computer, and whether enough of it is known.</summary>
public interface IMetadataModel
{
    /// <summary>Events may go: all that they must say is known, or it was allowed to leave it out.</summary>
    IReadOnlyReactiveProperty<bool> Complete { get; }

    /// <summary>Names of what is missing, of that which events must say.</summary>
    IReadOnlyReactiveProperty<IReadOnlyList<string>> IncompleteProperties { get; }

    void SetAllowIncompleteMetadata(bool value);

    /// <summary>Takes what only exists later. Of each kind there is one; the latest counts.</summary>
    void AddOrReplaceProvider(IMetadata metadata);

    /// <summary>Fills a new event.</summary>
    void Populate(EventDto dto);

    /// <summary>Fills in what must be said and has become known.</summary>
    void UpdateEssential(EventDto dto);

    /// <summary>The player has been asked: now it may be looked up in which country he is.</summary>
    void AllowGeoClientCall();
    void CheckComplete();
}
