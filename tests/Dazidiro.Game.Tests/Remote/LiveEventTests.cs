using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;
using Dazidiro.Testing;
using Dazidiro.Tests;

namespace Dazidiro.Remote.Tests;

/// <summary>Any kind of event, on the calendar that the local service has for one.</summary>
public sealed class LiveEventTests
{
    sealed record Look : RemoteEventAppearance;

    sealed class Saved : EventMetaSavegame
    {
        public EventFlagsSavegame Flags = new();
    }

    sealed class SavedEvents : AbstractRemoteEventCollectionSavegame<Saved>;

    /// <summary>
    /// Holds no data of its own: reads go straight to the saved record, so both always show the
    /// same times.
    /// </summary>
    sealed class Meta(Saved savegame) : IRemoteEventMetaPersistence
    {
        public string Id => savegame.Id;
        public int Version => savegame.Version;
        public bool IsLocal => savegame.IsLocal;
        public DateTime AnnounceAtUtc => savegame.AnnounceAtUtc;
        public DateTime StartAtUtc => savegame.StartAtUtc;
        public DateTime EndAtUtc => savegame.EndAtUtc;
        /// <summary>
        /// A change from the service moves the end alone; the announcement and start stay as they
        /// were saved.
        /// </summary>
        public void UpdateFromRemoteEvent<TAppearance>(IRemoteEvent<TAppearance> remoteEvent, bool hasParticipated) => savegame.EndAtUtc = remoteEvent.EndAt;
    }

    sealed class Persistence(Saved savegame, IDisposer disposer) : IRemoteEventPersistence<Meta>
    {
        /// <summary>
        /// Built on the flags inside the saved record, so an event saved as begun is known as begun
        /// when it is loaded.
        /// </summary>
        public EventFlagPersistence Flags { get; } = new(savegame.Flags, disposer);
        public Meta MetaPersistence { get; } = new(savegame);
        public bool IsKnown => true;
        public IReactiveProperty<bool> HasParticipatedInEvent => Flags.HasParticipatedInEvent;
        public IReactiveProperty<bool> IsEventFullyDone => Flags.IsEventFullyDone;
        public void Dispose() { }
    }

    sealed class Model(IEventMetaModel meta, Persistence persistence) : IRemoteEventModel
    {
        public IReadOnlyReactiveProperty<EventState> State => meta.State;
        public IEventMetaModel MetaModel => meta;
        /// <summary>
        /// The two setters only raise flags. The state is not set here but comes from the meta
        /// model, which is given the same persistence.
        /// </summary>
        public void SetEventAsStarted() => persistence.HasParticipatedInEvent.Value = true;
        public void SetEventAsEnded() => persistence.IsEventFullyDone.Value = true;
    }

    sealed class Looks : IRemoteEventAppearanceFactory<Look>
    {
        /// <summary>
        /// Accepts whatever data it is given and reports no errors, so no event is dropped for its
        /// looks.
        /// </summary>
        public bool TryCreate(RemoteDataItem dataItem, out Look? appearance, out IEnumerable<string> errors)
        {
            (appearance, errors) = (new(), []);
            return true;
        }
    }

    /// <summary>
    /// Turns a function into the factory interface that the collection asks for.
    /// </summary>
    sealed class Make<TFrom, TTo>(Func<TFrom, TTo> make) : IFactory<TFrom, TTo>
    {
        public TTo Create(TFrom param1) => make(param1);
    }

    sealed class Models(PlayedGame game) : IFactory<Persistence, IDisposer, Model>
    {
        /// <summary>
        /// Ties the event's state to the Shop feature, which Follow unlocks.
        /// </summary>
        public Model Create(Persistence saved, IDisposer disposer) =>
            new(new EventMetaModel<Meta>(saved, new EventStateProvider(saved.MetaPersistence, FeatureId.Shop, game.Resolve<IFeatureUnlockCollectionModel>()),
                disposer, game.Resolve<IServerTimeBroadcastService>()), saved);
    }

    /// <summary>
    /// Shared by the test and the collection that Follow builds: what is added here beforehand is
    /// loaded, and what the collection forgets is gone from here.
    /// </summary>
    readonly SavedEvents savegame = new();
    readonly TestLogger log = new();

    RemoteEventScheduler<Model, Persistence, Look> Follow(PlayedGame game, out EventRepository<Look> repository)
    {
        var disposer = game.Resolve<IDisposer>();
        // Unlocked before the models are made, because their state provider is given this feature.
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Shop].Unlock();
        var events = repository = new(RemoteEventKeys.EventDazidiro, log, disposer, game.Resolve<IRemoteDataOrchestrator>(), new Looks());
        // The first factory wraps a saved record in its persistence; the second makes a new saved
        // record from a remote event, with its id and its three times.
        var collection = new RemoteEventPersistenceCollection<SavedEvents, Saved, Persistence, Meta, Look>(
            savegame, new Make<Saved, Persistence>(saved => new(saved, disposer)), new Make<IRemoteEvent<Look>, Saved>(found => new()
            {
                Id = found.ServerId, AnnounceAtUtc = found.AnnouncedAt, StartAtUtc = found.StartAt, EndAtUtc = found.EndAt,
            }), log, disposer);
        var scheduler = new RemoteEventScheduler<Model, Persistence, Look>(
            new Models(game), collection, events, game.Resolve<IServerTimeService>(), game.Resolve<ICustomLifecycle>(), disposer);
        scheduler.Initialize();
        new ActiveEventDecisionModel<Persistence, Meta, Model, Look>(
            collection, scheduler, game.Resolve<IServerTimeService>(), game.Resolve<IServerTimeBroadcastService>(), game.Resolve<ISessionService>(),
            game.Resolve<ICustomLifecycle>(), disposer).Initialize();
        return scheduler;
    }

    [Fact]
    public async Task An_event_is_announced_runs_is_played_ends_and_makes_room_for_the_next()
    {
        await using var game = PlayedGame.Start();
        var scheduler = Follow(game, out var repository);
        // Takes the earliest start among events not yet announced on the first morning, so that
        // the test can see the announcement too.
        var first = repository.RemoteEvents.Values.Where(found => found.AnnouncedAt > PlayedGame.FirstMorning.UtcDateTime).MinBy(found => found.StartAt)!;
        List<EventState> states = [];
        // Subscribed before the clock moves; the list begins with the state at that moment,
        // Inactive.
        scheduler.State.Subscribe(states.Add);

        void GoTo(DateTime moment)
        {
            // Lands one second past the moment and then plays three more. For a start at 08:00:00
            // the clock goes to 08:00:01 and runs on to 08:00:04, so the change is due and has
            // time to be noticed.
            game.Pause(moment.AddSeconds(1) - game.Time.GetUtcNow().UtcDateTime);
            game.Run(TimeSpan.FromSeconds(3));
        }

        GoTo(first.AnnouncedAt);
        GoTo(first.StartAt);
        Assert.Equal(first.ServerId, scheduler.Current.Value.Single().MetaModel.Id);
        scheduler.Current.Value.Single().SetEventAsStarted();
        repository.DEBUG_ForcePublishRemoteEventRepoChangedEvent(new() { Deleted = { first } }); // withdrawn, but he has begun it
        GoTo(first.EndAt);
        // Running turns into Active when the player begins the event. The withdrawal right after
        // it adds no state, and the event still lasts to its end.
        Assert.Equal([EventState.Inactive, EventState.Announced, EventState.Running, EventState.Active, EventState.Expired], states);

        scheduler.Current.Value.Single().SetEventAsEnded();
        game.Run(TimeSpan.FromSeconds(3));
        // Done is passed through on the way to Inactive, so the last two entries are compared
        // instead of the present state.
        Assert.Equal([EventState.Done, EventState.Inactive], states[^2..]);
        Assert.DoesNotContain(first.ServerId, savegame.Events.Keys);
        repository.DEBUG_ForcePublishRemoteEventRepoChangedEvent(new() { Deleted = { first } }); // the service forgets it later than the player
        Assert.Empty(log.Errors);

        // Two weeks after the first start another event must be running, which shows that the
        // finished one no longer holds the place.
        GoTo(first.StartAt.AddDays(14));
        Assert.Equal(EventState.Running, scheduler.State.Value);
        Assert.NotEqual(first.ServerId, scheduler.Current.Value.Single().MetaModel.Id);
    }

    [Fact]
    public async Task What_was_withdrawn_while_the_game_was_closed_is_forgotten_unless_the_player_had_begun_it()
    {
        var end = PlayedGame.FirstMorning.UtcDateTime.AddDays(1);
        // Both events end at the same time, so what sets them apart is the flag that the player
        // has taken part. They are added before Follow, which loads them.
        savegame.Events.Add("withdrawn", new() { Id = "withdrawn", EndAtUtc = end });
        savegame.Events.Add("begun", new() { Id = "begun", EndAtUtc = end, Flags = new() { HasParticipatedInEvent = true } });
        await using var game = PlayedGame.Start();

        var scheduler = Follow(game, out _);

        Assert.DoesNotContain("withdrawn", savegame.Events.Keys);
        Assert.Equal("begun", scheduler.Current.Value.Single().MetaModel.Id);
    }
}
