namespace Dazidiro.Backend;

/// <summary>What the panel says.</summary>
public enum CloudSavePanelStatus
{
    /// <summary>Nothing yet: it is finding out.</summary>
    None = 0,

    /// <summary>Sure to choose neither?</summary>
    Cancel = 1,

    Conflict = 2,

    /// <summary>Sure to take the cloud's game?</summary>
    Download = 3,

    GameCenter = 4,
    GenericError = 5,

    /// <summary>The player can sign in.</summary>
    GooglePlay = 6,

    NoInternet = 7,
    Synchronized = 8,

    /// <summary>The cloud's game needs a newer version.</summary>
    Update = 9,

    /// <summary>Sure to keep this computer's game?</summary>
    Upload = 10,
}
