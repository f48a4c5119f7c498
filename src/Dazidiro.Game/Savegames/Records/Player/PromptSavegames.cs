namespace Dazidiro.Savegames;

// What the player was asked, so that nobody asks twice.

public sealed class PlayerFeedbackSavegame
{
    public bool HasShownPlayerFeedbackPanel;
}

public sealed class RateUsSavegame
{
    public bool HasSeenRateUsPanel;
}

public sealed class PersonalizedAdsPanelSavegame
{
    public DateTime LastShownAtTimestamp;
    public int PanelShownAmount;
    public bool HasSeenNativePanel;
}
