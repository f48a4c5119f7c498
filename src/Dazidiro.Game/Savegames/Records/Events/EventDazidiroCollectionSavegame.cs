using Newtonsoft.Json;

namespace Dazidiro.Savegames;

public sealed class EventDazidiroCollectionSavegame : AbstractRemoteEventCollectionSavegame<EventDazidiroSavegame>
{
    /// <summary>By the id of their event.</summary>
    [JsonProperty(DefaultValueHandling = DefaultValueHandling.Ignore)]
    public Dictionary<string, LeftEventYardSavegame> LeftYards = [];
}

/// <summary>What an event brings along if it begins anew.</summary>
public sealed class LeftEventYardSavegame
{
    /// <summary>The last one that was paid.</summary>
    public int PaidMilestoneId = MilestoneSavegame.NoneMilestoneId;

    public bool HasStatue;

    /// <summary>For the raffle.</summary>
    public double Tickets;

    /// <summary>Until then it may begin anew.</summary>
    public DateTime EndAtUtc;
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
