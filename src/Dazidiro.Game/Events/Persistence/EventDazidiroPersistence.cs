/*
 * Wraps the savegame of one event yard in reactive properties, so that a change of value is
 * written back by itself. The main class exposes wheel level, milestone, setup mark and flags,
 * while the meta class guards the event's id and times. Both work on the same meta savegame
 * object, so a time moved by the service is seen through either. BeginAnew resets the player's
 * progress, and Dispose cuts the properties off from the savegame.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;
using Dazidiro.Savegames;

namespace Dazidiro.Events;

/// <summary>What is saved of one event yard.</summary>
public interface IEventDazidiroPersistence
{
    StageId StageId { get; }

    /// <summary>The level of the raffle wheel, from 0 on.</summary>
    IReactiveProperty<int> RngLevel { get; }

    /// <summary>The yard has been set up once.</summary>
    IReactiveProperty<bool> FirstTimeInitializeComplete { get; }

    IReactiveProperty<MilestoneSavegame> CurrentMilestone { get; }
    IEventFlagPersistence FlagPersistence { get; }
}

public sealed class EventDazidiroPersistence : AbstractPersistence, IRemoteEventPersistence<EventDazidiroMetaPersistence>, IEventDazidiroPersistence
{
    /// <summary>
    /// Lets the container build one instance for each savegame handed to it.
    /// </summary>
    public sealed class Factory(CustomFactory factory) : CustomFactory<EventDazidiroSavegame, EventDazidiroPersistence, EventDazidiroPersistence>(factory);

    readonly EventDazidiroMetaSavegame meta;
    readonly ICustomLifecycle lifecycle;

    public EventDazidiroPersistence(EventDazidiroSavegame savegame, IDisposer disposer) : base(disposer)
    {
        meta = savegame.MetaSavegame;
        // The synced properties hang on this lifecycle, so one reset in Dispose releases them
        // together.
        lifecycle = CustomLifecycle.Create(disposer);
        MetaPersistence = new(meta);
        FlagPersistence = new EventFlagPersistence(savegame.FlagsSavegame, lifecycle);
        // Begins with the saved value; the callback copies later changes into the savegame. Code
        // that wrote to the savegame directly would leave the property behind.
        FirstTimeInitializeComplete =
            CreateSyncedProperty(savegame.FirstTimeInitializeComplete, lifecycle, value => savegame.FirstTimeInitializeComplete = value);
        CurrentMilestone = CreateSyncedProperty(savegame.CurrentMilestone, lifecycle, value => savegame.CurrentMilestone = value);
        RngLevel = CreateSyncedProperty(savegame.RngLevel, lifecycle, value => savegame.RngLevel = value);
    }

    public EventDazidiroMetaPersistence MetaPersistence { get; }
    public IEventFlagPersistence FlagPersistence { get; }
    public IReactiveProperty<bool> HasParticipatedInEvent => FlagPersistence.HasParticipatedInEvent;
    public IReactiveProperty<bool> IsEventFullyDone => FlagPersistence.IsEventFullyDone;
    public IReactiveProperty<bool> FirstTimeInitializeComplete { get; }
    public IReactiveProperty<MilestoneSavegame> CurrentMilestone { get; }
    public IReactiveProperty<int> RngLevel { get; }
    public StageId StageId => meta.StageId;
    /// <summary>
    /// False when the saved number matches no member of StageId, for example one that the running
    /// game doesn't have.
    /// </summary>
    public bool IsKnown => Enum.IsDefined(StageId);
    public string EventKeyArtUrl => meta.EventKeyArtUrl;
    public string EventBubbleImageUrl => meta.EventBubbleImageUrl;
    public string? EventStageBalanceConfigId => meta.EventStageBalanceConfigId;

    /// <summary>The player has never been there.</summary>
    public void BeginAnew()
    {
        // Goes through the properties rather than the savegame, so that listeners hear of it and
        // the values are saved. Id and times of the event stay as they are.
        HasParticipatedInEvent.Value = false;
        FlagPersistence.HasSeenEventStartPopup.Value = false;
        FirstTimeInitializeComplete.Value = false;
        // A fresh record under the reserved id marks that no milestone has been set up yet, which
        // differs from standing at the first one.
        CurrentMilestone.Value = new() { Id = MilestoneSavegame.UninitializedId };
        RngLevel.Value = 0;
    }

    public void Dispose() => lifecycle.Reset();
}

/// <summary>Once the player has entered an event, only its end can still move.</summary>
public sealed class EventDazidiroMetaPersistence(EventDazidiroMetaSavegame savegame) : IRemoteEventMetaPersistence
{
    public string Id => savegame.Id;
    public int Version => savegame.Version;
    public bool IsLocal => savegame.IsLocal;
    public DateTime AnnounceAtUtc => savegame.AnnounceAtUtc;
    public DateTime StartAtUtc => savegame.StartAtUtc;
    public DateTime EndAtUtc => savegame.EndAtUtc;

    public void UpdateFromRemoteEvent<TAppearance>(IRemoteEvent<TAppearance> remoteEvent, bool hasParticipated)
    {
        // Stands before the check, so an event can be lengthened or cut short while the player is
        // in it.
        savegame.EndAtUtc = remoteEvent.EndAt;
        // If the service moves start and end by two hours after he has entered, the end follows
        // and the start stays where it was.
        if (hasParticipated) return;
        savegame.AnnounceAtUtc = remoteEvent.AnnouncedAt;
        savegame.StartAtUtc = remoteEvent.StartAt;
    }
}
