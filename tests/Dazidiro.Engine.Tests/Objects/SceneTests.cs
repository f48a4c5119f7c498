/*
 * Checks the life cycle of components, how changes in the middle of a frame are handled, and how
 * nodes are searched. A loop on a hand-turned clock drives the scene, and components write to a
 * shared log, so that the order of callbacks can be compared as a list. Some callbacks come at
 * once when the tree changes and others only when the next frame runs, which is why the checks
 * stand between the calls.
 */
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Engine.Tests;

public class SceneTests
{
    static readonly TimeSpan Frame = FrameLoop.LengthOf(1);
    static readonly List<string> Log = [];

    readonly FrameLoop loop = new(new(new HandTurnedTime(DateTimeOffset.UnixEpoch)));
    readonly Scene scene;

    public SceneTests()
    {
        Log.Clear();
        scene = new(loop);
    }

    [Fact]
    public void A_component_lives_while_its_node_is_in_the_scene_and_active()
    {
        // An inactive parent keeps the whole branch asleep: adding it to the scene and running a
        // frame calls nothing, not even "created".
        var parent = new SceneNode("Station") { Active = false };
        var node = parent.Add(new SceneNode("Crane"));
        var crane = node.Add(new Spy("crane"));
        scene.Root.Add(parent);
        loop.Run(Frame);
        Expect();

        parent.Active = true;
        // Created and enabled come at once, without a frame. Started waits for the next frame and
        // comes before its first update.
        Expect("created", "enabled");
        loop.Run(Frame);
        Expect("started", "fixed", "update", "late");
        // Disabled twice over, by its own switch and by losing the scene, the component hears
        // "disabled" only once.
        crane.Enabled = false;
        scene.Root.Remove(parent);
        loop.Run(Frame);
        Expect("disabled");
        // The branch returns while the component is still switched off, so nothing is told until
        // the next line. It is neither created nor started again.
        scene.Root.Add(parent);
        crane.Enabled = true;
        Expect("enabled");
        parent.Destroy();
        loop.Run(Frame);
        Expect("disabled", "destroyed");
        Assert.True(parent.IsDestroyed && node.IsDestroyed && crane.IsDestroyed);
        Assert.Empty(scene.Root.Children);

        static void Expect(params string[] events)
        {
            // Clearing after each comparison means that every call covers only what has happened
            // since the one before.
            Assert.Equal(events.Select(name => "crane " + name), Log);
            Log.Clear();
        }
    }

    [Fact]
    public void Components_may_come_go_and_fail_in_the_middle_of_a_frame()
    {
        MainThread.Failed += e => Log.Add(e.Message);
        // Destroyed by the actor before it, the victim loses its update in that same frame, so
        // "dead" is never logged. The second frame destroys it again, which must do no harm.
        var victim = new SceneNode("Victim");
        // The error is reported and the others still run. The actor isn't removed for it, so
        // "broken" comes in both frames.
        scene.Root.Add(new Actor(() => throw new InvalidOperationException("broken")));
        scene.Root.Add(new Actor(victim.Destroy));
        scene.Root.Add(victim).Add(new Actor(() => Log.Add("dead")));
        scene.Root.Add(new Actor(() =>
        {
            Log.Add("last");
            // What is added during an update gets its own first update in the next frame. Hence
            // "new" is heard once in two frames.
            scene.Root.Add(new Actor(() => Log.Add("new")));
        }));

        loop.Run(Frame);
        loop.Run(Frame);

        Assert.Equal(["broken", "last", "broken", "last", "new"], Log);
    }

    [Fact]
    public void Nodes_and_components_are_found_where_they_are_active_or_when_asked_for()
    {
        var level = scene.Root.Add(new SceneNode("Level"));
        var garage = level.Add(new SceneNode("Garage.0"));
        var door = garage.Add(new SceneNode("Door"));
        var spy = door.Add(new Spy("door"));
        garage.Active = false;
        level.Add(new SceneNode("Garage.1")).Add(new SceneNode("Door"));

        Assert.Null(scene.Root.Find("Garage.0"));
        // The search starts at the root although the garage lies under "Level", so the first name
        // of a path may be found deeper down.
        Assert.Same(door, scene.Root.Find("Garage.0/Door", inactive: true));
        // The door under the inactive garage must not be the answer, although it comes first in
        // the tree.
        Assert.NotSame(door, scene.Root.Find("Level/Door"));
        Assert.Empty(level.GetAll<INamed>());
        Assert.Same(spy, Assert.Single(level.GetAll<INamed>(inactive: true)));
    }

    /// <summary>
    /// Has no members: it shows that components can be asked for by an interface as well as by
    /// their class.
    /// </summary>
    interface INamed;

    sealed class Spy(string name) : Component, INamed
    {
        protected override void OnCreated() => Log.Add(name + " created");
        protected override void OnEnabled() => Log.Add(name + " enabled");
        protected override void OnStarted() => Log.Add(name + " started");
        protected override void OnFixedUpdate() => Log.Add(name + " fixed");
        protected override void OnUpdate() => Log.Add(name + " update");
        protected override void OnLateUpdate() => Log.Add(name + " late");
        protected override void OnDisabled() => Log.Add(name + " disabled");
        protected override void OnDestroyed() => Log.Add(name + " destroyed");
    }

    sealed class Actor(Action update) : Component
    {
        protected override void OnUpdate() => update();
    }
}
