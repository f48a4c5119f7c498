/*
 * Passes the state of the tracking question straight through to its savegame record.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Ads;

public interface IPersonalizedAdsPanelPersistence
{
    DateTime LastShownAtTimestamp { get; set; }
    int PanelShownAmount { get; set; }
    bool HasSeenNativePanel { get; set; }
}

/// <summary>
/// Keeps no copy: a value set here is in the savegame object at once, and PersonalizedAdsPanelModel
/// reads it back at its next check.
/// </summary>
public sealed class PersonalizedAdsPanelPersistence(PersonalizedAdsPanelSavegame savegame) : IPersonalizedAdsPanelPersistence
{
    public DateTime LastShownAtTimestamp { get => savegame.LastShownAtTimestamp; set => savegame.LastShownAtTimestamp = value; }
    public int PanelShownAmount { get => savegame.PanelShownAmount; set => savegame.PanelShownAmount = value; }
    public bool HasSeenNativePanel { get => savegame.HasSeenNativePanel; set => savegame.HasSeenNativePanel = value; }
}
