namespace Dazidiro.Savegames;

/// <summary>The events of one kind that the game knows, by their id.</summary>
public abstract class AbstractRemoteEventCollectionSavegame<TSavegame>
{
    /// <summary>Empty when there is none.</summary>
    public string CurrentEventId = "";

    public Dictionary<string, TSavegame> Events = [];
}

public class EventMetaSavegame
{
    public string Id = "";
    public int Version;

    /// <summary>Made on this device, not by the backend.</summary>
    public bool IsLocal;

    public DateTime AnnounceAtUtc;
    public DateTime StartAtUtc;
    public DateTime EndAtUtc;
}

public sealed class EventFlagsSavegame
{
    public bool HasParticipatedInEvent;
    public bool IsEventFullyDone;
    public bool HasSeenEventStartPopup;
    public bool HasSeenEventEndedPopup;
}
