/*
 * Binds the collection that keeps the events' persistences, handing it the savegame from the
 * constructor, and beside it the two factories: one makes the record of a new event, the other an
 * event's persistence.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;
using Dazidiro.Savegames;

namespace Dazidiro.Events;

/// <summary>Game context, with the other persistences.</summary>
public sealed class EventDazidiroPersistenceInstaller(EventDazidiroCollectionSavegame savegame) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<RemoteEventPersistenceCollection<EventDazidiroCollectionSavegame, EventDazidiroSavegame, EventDazidiroPersistence,
            EventDazidiroMetaPersistence, EventDazidiroAppearance>>().With(savegame);
        binder.Bind<EventDazidiroSavegameFactory>();
        binder.Bind<EventDazidiroPersistence.Factory>();
    }
}
