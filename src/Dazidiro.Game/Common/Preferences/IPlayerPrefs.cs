namespace Dazidiro.Common;

/// <summary>Small facts of this computer that survive a restart but don't travel with the savegame.</summary>
public interface IPlayerPrefs
{
    /// <summary>A language's number, -1 as long as none was chosen.</summary>
    int Language { get; set; }
    bool IsSpender { get; set; }
    string SavegameId { get; set; }
    string AdvertisingId { get; set; }

    /// <summary>As the attribution kit put it, so no flag.</summary>
    string IsOrganicInstall { get; set; }
    string MediaSource { get; set; }
    bool HasPlatformId { get; set; }
    string PlatformId { get; set; }
    bool PlayGamesHasOptedOut { get; set; }
    bool MusicMuted { get; set; }
    bool SoundMuted { get; set; }
    int CityCleanupStepIndex { get; set; }
    DateTime EventDazidiroIdleBoltPopupLastShowTime { get; set; }

    int GetEventDazidiroVisits(int id);
    void IncrementEventDazidiroVisits(int id);
    void DeleteEventDazidiroVisits(int id);
}
