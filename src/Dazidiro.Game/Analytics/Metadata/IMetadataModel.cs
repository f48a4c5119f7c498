namespace Dazidiro.Analytics;

/// <summary>What reports say about player and computer.</summary>
public interface IMetadataModel
{
    /// <summary>Reports may go before everything is known.</summary>
    void SetAllowIncompleteMetadata(bool value);

    /// <summary>The player has been asked: now it may be looked up in which country he is.</summary>
    void AllowGeoClientCall();
}
