namespace Dazidiro.Savegames;

public sealed class EventDazidiroCollectionSavegame : AbstractRemoteEventCollectionSavegame<EventDazidiroSavegame>
{
    /// <summary>The event that was closed last. A clock that was wrong may have ended it too early.</summary>
    public string LastEventId = "";

    /// <summary>The last of its milestones that was paid.</summary>
    public int LastPaidMilestoneId = -1;
}

public sealed class EventDazidiroSavegame
{
    public EventDazidiroMetaSavegame MetaSavegame = new();
    public EventFlagsSavegame FlagsSavegame = new();
    public int RngLevel;
    public bool FirstTimeInitializeComplete;
    public MilestoneSavegame CurrentMilestone = new() { Id = MilestoneSavegame.UninitializedId };
}

public sealed class EventDazidiroMetaSavegame : EventMetaSavegame
{
    public StageId StageId;
    public string EventKeyArtUrl = "";
    public string EventBubbleImageUrl = "";
    public string? EventStageBalanceConfigId;
}

/// <summary>The milestone that an event is at.</summary>
public struct MilestoneSavegame
{
    public const int UninitializedId = -2;
    public const int NoneMilestoneId = -1;

    public int Id;
    public double StartValue;
    public double EndValue;
}
