using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Entities;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>For whoever builds levels: what stands where. All of it goes with the level; only the grid comes back with it.</summary>
[Category("Measuring")]
public sealed class MeasuringCheatContainer(
    UiTree tree, CustomFactory factory, ICameraBoundariesProvider boundaries, EntityWorldRegistry world, IEntityRegistry registry,
    IVirtualGameTimeModifier junkyardTime, IDisposer disposer) : ICheatContainer, IInitializable
{
    UiNode? things, walls, grid, jams;

    /// <summary>Touch a thing to learn its model and its place, as the level's file names them.</summary>
    public bool ShowThings
    {
        get => things is not null;
        set => Switch(ref things, value, () => factory.Create<DrawRendererBounds>());
    }

    /// <summary>How far the camera may look.</summary>
    public bool ShowCameraBoundaries
    {
        get => walls is not null;
        set => Switch(ref walls, value, () =>
        {
            var (left, top, right, bottom) = GameCameraBoundariesColliderData.Around(boundaries.Boundaries.Value.BoundsRect);
            return new WorldLines(UIColors.Purple) { Lines = [.. left.Edges, .. top.Edges, .. right.Edges, .. bottom.Edges] };
        });
    }

    /// <summary>
    /// Touch the ground to count distances from there: each hexagon is as wide as a truck is long. What is touched one after
    /// the other becomes a line, which the log tells as a level's file wants it. It stays until the grid is switched off.
    /// </summary>
    public bool ShowGrid
    {
        get => grid is not null;
        set
        {
            Switch(ref grid, value, () => factory.Create<GroundGrid>());
            foreach (var post in world.World.GetBy(GroundGrid.Posts))
            {
                post.Get<ActiveTagComponent>().IsActive = value;
                if (!value) post.Get<CornersComponent>().Clear();
            }
        }
    }

    /// <summary>Where trucks have stood behind others, and for how many seconds.</summary>
    public bool ShowJams
    {
        get => jams is not null;
        set => Switch(ref jams, value, () => new JamMap(world));
    }

    /// <summary>Nothing in the yard moves, but one can still go round in it, touch a truck and take a picture.</summary>
    public bool StandStill
    {
        get => world.Ticker.IsPaused;
        set
        {
            world.Ticker.SetIsPaused(value);
            junkyardTime.SetIsPaused(value); // else a truck at a crane would have waited too long
        }
    }

    /// <summary>How fast the yard runs, to see in slow motion what trucks do. The camera and the interface keep their own pace.</summary>
    [Range(0, 10)]
    public float Pace
    {
        get => world.Ticker.TimeScale;
        set
        {
            world.Ticker.SetTimeScale(value);
            junkyardTime.SetTimeScale(value);
        }
    }

    void IInitializable.Initialize() => registry.OnEntityAdded += entity =>
    {
        if (entity.TryGet<ActiveTagComponent>(out var tag) && tag.IsActive) ShowGrid = true;
    };

    void Switch(ref UiNode? shown, bool on, Func<UiNode> make)
    {
        if (on == shown is not null) return;
        shown?.Destroy();
        shown = null;
        if (!on) return;
        shown = tree[UiLayer.Debug].Add(make()).AddTo(disposer);
    }
}
