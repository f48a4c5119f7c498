/*
 * Runs the entity layer inside a real GameHost that a test advances by hand through its loop.
 * Start builds a host from a few installers plus the small systems and the pool template declared
 * at the end, Stand places an entity with a Fuel component into a scene, and Run lets time pass.
 * The saved state and the list of logged messages belong to the test object, not to the host, so a
 * second host started in the same test reads what the first one wrote. Three tests work on a
 * persistence class, a queue or a timer directly.
 */
using Dazidiro.Engine.Hosting;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Time;
using Dazidiro.Testing;

namespace Dazidiro.Entities.Tests;

public sealed class EntityWorldTests : IDisposable
{
    readonly List<string> errors = [];
    readonly EntitiesState state = new();
    readonly TemporaryProfile profile = new();
    readonly GameHost host;

    /// <summary>
    /// Field initialisers run before this body, so the list, the state and the profile already
    /// exist when Start hands them to the host.
    /// </summary>
    public EntityWorldTests() => host = Start();

    /// <summary>
    /// The host goes first because its folder lies in the profile. Tests that restart have already
    /// disposed the host, so its Dispose must bear a second call.
    /// </summary>
    public void Dispose()
    {
        host.Dispose();
        profile.Dispose();
    }

    [Fact]
    public void An_entity_lives_while_its_node_is_active_and_a_failing_system_stops_nobody()
    {
        var counting = host.Project.Resolve<CountingSystem>();
        var entity = Stand("Truck.1", new Fuel());

        Run(0.5f);
        Assert.Equal(0, entity.Get<Fuel>().Updates); // everything rests for a second
        // By now 1.5 seconds have passed, so the initial rest is over and the next full second can
        // be counted alone.
        Run(1);
        var before = entity.Get<Fuel>().Updates;
        Run(1);
        // The first pair demands 60 updates in one second; the second demands that NotingSystem
        // ran after CountingSystem in the last frame, or Noted would lag by one.
        Assert.Equal((60, entity.Get<Fuel>().Updates), (entity.Get<Fuel>().Updates - before, entity.Get<Fuel>().Noted));
        // FailingSystem throws on each update of this entity, yet only a single message may reach
        // the log.
        Assert.Equal(1, errors.Count(error => error.StartsWith("[Corvane] FailingSystem", StringComparison.Ordinal)));

        entity.Node.Active = false;
        // Gives the deactivation a few frames to take effect before the count is taken as the new
        // baseline.
        Run(0.1f);
        before = entity.Get<Fuel>().Updates;
        Run(1);
        Assert.Equal(before, entity.Get<Fuel>().Updates);
        Assert.Same(counting.Filter, counting.Filter);
    }

    [Fact]
    public void Stored_values_come_back_and_each_entity_has_only_its_own()
    {
        var truck = Stand("Truck", new Fuel { Litres = 5, Driver = "Tove \"the\" crane" });
        truck.Get<Fuel>().Stops[1] = 4;
        var other = Stand("Truck.1", new Fuel { Litres = 7 });
        // The entities need some frames in the world before WriteData has anything of theirs to
        // write.
        Run(0.1f);
        host.Project.Resolve<EntityStateModel>().WriteData();
        host.Dispose();

        using var next = Start();
        // Both start with a blank Fuel, so the values asserted below can only come from the shared
        // state. One id is the beginning of the other, which would expose matching by prefix.
        var truckAgain = Stand("Truck", new Fuel(), next);
        var otherAgain = Stand("Truck.1", new Fuel(), next);
        next.Loop.Run(TimeSpan.FromSeconds(0.1));
        Assert.Equal((5, "Tove \"the\" crane"), (truckAgain.Get<Fuel>().Litres, truckAgain.Get<Fuel>().Driver));
        Assert.Equal(7, otherAgain.Get<Fuel>().Litres);
        Assert.Equal([0, 4], truckAgain.Get<Fuel>().Stops);

        var model = next.Project.Resolve<EntityStateModel>();
        model.ResetEntityPersistence(truckAgain);
        model.WriteData();
        // "Truck.Fuel" does not occur inside "Truck.1.Fuel.Litres", so the two checks tell the
        // entities apart.
        Assert.DoesNotContain("Truck.Fuel", state.EntityComponentsState, StringComparison.Ordinal);
        Assert.Contains("Truck.1.Fuel.Litres\t7", state.EntityComponentsState, StringComparison.Ordinal);
        _ = (truck, other);
    }

    [Fact]
    public void Whoever_cannot_be_made_here_is_kept_for_a_build_that_can()
    {
        host.Dispose();
        // One line per entity, with tabs between position, identifier and prefab address. Only a
        // template for "Spark" is bound, so "Lamp" cannot be made, and its line must survive
        // unchanged.
        state.DynamicEntitiesState = "{\"x\":0,\"y\":0}\tLamp.1\tLamp\n";
        using var next = Start();
        next.Project.Resolve<EntityStateModel>().WriteData();
        Assert.Equal("{\"x\":0,\"y\":0}\tLamp.1\tLamp\n", state.DynamicEntitiesState);
        Assert.Equal(["Instantiating entity Lamp failed."], errors);
    }

    [Fact]
    public void Whoever_was_made_while_playing_comes_back_in_the_order_in_which_he_came()
    {
        var entities = new DynamicEntitiesPersistence(state, new(() => host.Project.Resolve<IDynamicEntityResolver>()));
        IEntity[] trucks = [new Entity(), new Entity(), new Entity(), new Entity()];
        foreach (var (truck, number) in trucks.WithIndex())
            truck.Add(new IdentifierComponent($"{number}")).Add(new PersistenceComponent { IsDynamicEntity = true, PrefabAddress = "Truck" });
        foreach (var truck in trucks[..3]) entities.Add(truck);
        entities.Remove(trucks[0]);
        entities.Add(trucks[3]);
        entities.Add(trucks[1]); // once more, as it enters the world

        entities.Save();
        // Adding "1" again must neither repeat it (1, 2, 3, 1) nor move it to the end (2, 3, 1).
        // The second field of each line is the identifier.
        Assert.Equal(["1", "2", "3"], state.DynamicEntitiesState.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Split('\t')[1]));
    }

    [Fact]
    public void A_newer_request_takes_the_place_of_the_older_one_and_none_is_lost()
    {
        // Five additions overflow a buffer of 4, so both the fifth one and the Disable arrive when
        // it is full. All six must still come out.
        var queue = new EntityRegistrationQueue(new EntityRegistrationConfig(EntityEventsBufferSize: 4), new ListLogger(errors));
        IEntity[] entities = [.. Enumerable.Range(0, 5).Select(_ => new Entity())];
        foreach (var entity in entities) queue.Enqueue(new(EntityRegistrationEventType.Add, entity));
        queue.Enqueue(new(EntityRegistrationEventType.Disable, entities[0]));

        var order = new List<(EntityRegistrationEventType, int)>();
        while (queue.HasNext)
        {
            var (type, entity) = queue.Dequeue();
            order.Add((type, Array.IndexOf(entities, entity)));
        }

        // The ring was full when the last request came, so it waits its turn behind the others.
        Assert.Equal([0, 1, 2, 3, 4, 0], order.Select(entry => entry.Item2));
        Assert.Equal(EntityRegistrationEventType.Disable, order[^1].Item1);
    }

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(0.1f)]
    [InlineData(0.07f)]
    public void A_timer_keeps_its_beat_at_any_frame_rate(float frame)
    {
        var timer = new TimerComponent();
        var beats = 0;
        for (var time = 0f; time < 100; time += frame)
        {
            timer.Advance(frame);
            // A false from TryRun counts as a beat. With frames of 0.07 a timer that dropped its
            // remainder would fire every 15 frames, or 1.05 seconds, and reach only about 95
            // beats.
            if (!timer.TryRun(1)) beats++;
        }
        Assert.InRange(beats, 99, 100);
    }

    [Fact]
    public void An_entity_of_a_pool_goes_when_its_time_is_up_and_comes_back_as_new()
    {
        var pools = host.Project.Resolve<IEntityPoolCollection>();
        Run(1.1f);
        var first = Light();
        // Moved away from the origin so that the check for X = 0 below proves the position was
        // reset.
        first.Node.LocalPosition = new(5, 0, 0);
        Run(0.9f);
        Assert.True(first.Node.Active);
        // 0.9 + 0.3 = 1.2 seconds, which is past the limit of 1 set in Light.
        Run(0.3f);
        Assert.False(first.Node.Active);

        var again = Light();
        Run(0.1f);
        Assert.Same(first, again);
        Assert.Equal((true, 0f), (again.Node.Active, again.Node.LocalPosition.X));
        // The first spark is in use again, so the pool has to hand out a different one.
        Assert.NotSame(first, Light());
        Run(1);
        Assert.False(again.Node.Active);
        Assert.Empty(errors);

        // GetEntity must call back before it returns, or lit would still be null on the next line.
        // The limit is set anew on each loan.
        MonoEntity Light()
        {
            IEntity lit = null!;
            pools.GetEntity("Spark", spark => lit = spark);
            lit.Get<LifetimeComponent>().LifetimeLimit = 1;
            return (MonoEntity)lit;
        }
    }

    GameHost Start() => new(new ProfileFolder(profile.Path), new HandTurnedTime(DateTimeOffset.UnixEpoch), binder =>
    {
        binder.Instance(new ListLogger(errors));
        binder.Bind<Disposer>().With(DisposerType.Level, "");
        binder.Bind<RivuletDispatcher>();
        binder.Instance(state).Only<IEntitiesState>();
        binder.Bind<EntityRunnerPausingService>();
        binder.Install<CountdownTimerInstaller>();
        binder.Install<EntitiesInstaller>();
        binder.Bind<NotingSystem>();
        binder.Bind<FailingSystem>();
        binder.Bind<CountingSystem>();
        binder.Bind<SparkTemplate>();
    });

    /// <summary>
    /// Drives the host from the constructor only; a second host has to be run through its own loop.
    /// </summary>
    void Run(float seconds) => host.Loop.Run(TimeSpan.FromSeconds(seconds));

    /// <summary>
    /// The node joins the scene last, when components and registration are in place. The persisted
    /// properties are named one by one, so Updates and Noted are not stored.
    /// </summary>
    MonoEntity Stand(string id, Fuel fuel, GameHost? where = null)
    {
        var context = (where ?? host).Project;
        var entity = new MonoEntity(new SceneNode(id));
        entity.Add(new IdentifierComponent(id))
            .Add(fuel).Add(new PersistenceComponent((nameof(Fuel), nameof(Fuel.Litres)), (nameof(Fuel), nameof(Fuel.Driver)),
                (nameof(Fuel), nameof(Fuel.Stops))));
        entity.Node.Add(new EntityAutoRegistration(entity, context.Resolve<IEntityRegistry>()));
        context.Resolve<Scene>().Root.Add(entity.Node);
        return entity;
    }

    sealed class Fuel : IEntityComponent
    {
        [Persistable] public long Litres { get; set; }
        [Persistable] public string Driver { get; set; } = "";
        [Persistable] public PersistableList<int> Stops { get; set; } = new(2);
        public int Updates { get; set; }
        public int Noted { get; set; }
    }

    sealed class SparkTemplate : IEntityTemplate
    {
        public string Address => "Spark";

        public MonoEntity Create()
        {
            var spark = new MonoEntity(new SceneNode(Address));
            // The two lifecycle flags make a spark whose time is up both inactive and available to
            // the pool again.
            spark.Add(new TransformComponent(spark.Node)).Add(new PoolingComponent()).Add(new LifetimeComponent())
                .Add(new LifecycleComponent { DisableGameObjectOnComplete = true, ReturnToPoolOnComplete = true });
            return spark;
        }
    }

    sealed class CountingSystem : PerEntitySystem
    {
        public override Type[] Filter { get; } = [typeof(Fuel)];
        protected override void UpdateEntity(float elapsedSeconds, IEntity entity) => entity.Get<Fuel>().Updates++;
    }

    /// <summary>Bound first, and yet it sees what the others have made of this frame.</summary>
    sealed class NotingSystem : LatePerEntitySystem
    {
        public override Type[] Filter { get; } = [typeof(Fuel)];
        protected override void UpdateEntity(float elapsedSeconds, IEntity entity) => entity.Get<Fuel>().Noted = entity.Get<Fuel>().Updates;
    }

    sealed class FailingSystem : PerEntitySystem
    {
        public override Type[] Filter { get; } = [typeof(Fuel)];
        protected override void UpdateEntity(float elapsedSeconds, IEntity entity) => throw new InvalidOperationException();
    }

    sealed class EntitiesState : IEntitiesState
    {
        public string DynamicEntitiesState { get; set; } = "";
        public string EntityComponentsState { get; set; } = "";
    }

    sealed class ListLogger(List<string> errors) : ILogger
    {
        /// <summary>
        /// Formats only when there are values, so a plain message containing braces does not break
        /// string.Format. Level, exception and stack trace are dropped, which lets tests compare
        /// messages alone.
        /// </summary>
        public void Log(LogLevel level, string message, Exception? e, object?[]? values, string? stackTrace) =>
            errors.Add(values is { Length: > 0 } ? string.Format(null, message, values) : message);
    }
}
