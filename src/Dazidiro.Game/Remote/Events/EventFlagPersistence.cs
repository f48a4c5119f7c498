/*
 * Keeps four yes-or-no facts about an event in its savegame and offers them as reactive
 * properties. The constructor takes each start value from the savegame and hands
 * CreateSyncedProperty a callback that writes a value back to the same field. Code that reads or
 * sets a flag thus needs no knowledge of the savegame.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Remote;

/// <summary>How far the player has come with an event.</summary>
public interface IEventFlagPersistence
{
    IReactiveProperty<bool> HasParticipatedInEvent { get; }
    IReactiveProperty<bool> IsEventFullyDone { get; }
    IReactiveProperty<bool> HasSeenEventStartPopup { get; }
    IReactiveProperty<bool> HasSeenEventEndedPopup { get; }
}

public sealed class EventFlagPersistence : AbstractPersistence, IEventFlagPersistence
{
    public EventFlagPersistence(EventFlagsSavegame savegame, IDisposer disposer) : base(disposer)
    {
        // Start value and callback must name the same field, or a flag would be loaded from one
        // place and saved to another.
        HasParticipatedInEvent = CreateSyncedProperty(savegame.HasParticipatedInEvent, value => savegame.HasParticipatedInEvent = value);
        HasSeenEventStartPopup = CreateSyncedProperty(savegame.HasSeenEventStartPopup, value => savegame.HasSeenEventStartPopup = value);
        HasSeenEventEndedPopup = CreateSyncedProperty(savegame.HasSeenEventEndedPopup, value => savegame.HasSeenEventEndedPopup = value);
        IsEventFullyDone = CreateSyncedProperty(savegame.IsEventFullyDone, value => savegame.IsEventFullyDone = value);
    }

    public IReactiveProperty<bool> HasParticipatedInEvent { get; }
    public IReactiveProperty<bool> IsEventFullyDone { get; }
    public IReactiveProperty<bool> HasSeenEventStartPopup { get; }
    public IReactiveProperty<bool> HasSeenEventEndedPopup { get; }
}
