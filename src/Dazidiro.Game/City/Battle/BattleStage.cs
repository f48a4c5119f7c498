using System.Numerics;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>
/// A heap that has made itself comfortable in a side street, and all that a hit does to the crew. A truck comes from its
/// bay, stands before the heap, tips its load into the skip and goes back to a bay.
/// </summary>
sealed class BattleStage(
    LevelScene level, ICityCleanupDataProvider city, CityEntities entities, ICityCleanupTruckCollectionModel crew, CameraShakerView camera, GameClock clock,
    IPanelManagementService panels, IDisposer disposer) : IInitializable, ITickable
{
    const float ShakeSeconds = 0.3f, JumpSeconds = 0.35f, JumpHeight = 0.9f;

    static readonly EmitterStyle Dust = EmitterStyle.Dust with { Rate = 26, Spread = 6, StartSize = 1.4f, EndSize = 4, Start = Rgba.Of(0xFBF6EA, 0.95f),
        End = Rgba.White.Fade(0) };

    /// <summary>In it a truck that can take no more goes home.</summary>
    static readonly EmitterStyle Cloud = EmitterStyle.Smoke with { Lifetime = 1.3f, Velocity = new(0, 4, 0), Spread = 7, StartSize = 4, EndSize = 7 };

    readonly MonoEntity heap = entities[InteractionPointType.PickUp, 0];
    Emitter cloud = null!;
    double lastHit = double.NegativeInfinity;

    /// <summary>The heap as one sees it.</summary>
    public SceneNode Heap { get; private set; } = null!;

    public MonoEntity HeapEntity => heap;

    /// <summary>Whose turn it is.</summary>
    public MonoEntity? Current => heap.Get<CityCleanupTurnComponent>().CurrentTruck as MonoEntity;

    /// <summary>The street of a corner, without anybody in it.</summary>
    public static SceneNode Build(SceneNode above, int corner)
    {
        var root = CityStreet.Build(above, corner, gap: 0, width: 17, park: false);
        CityStreet.Stand(root, "Street.Bays".In("City"), default);
        CityStreet.Stand(root, $"Skip.{corner}", new(-1, 0.4f, 41), 4);
        return root;
    }

    public void Initialize()
    {
        var corner = city.Data.Value.StageId + 1;
        var root = Build(level.Node, corner);
        disposer.OnDisposal(() => root.Scene?.Atmosphere = Atmosphere.Noon);
        Heap = CityStreet.Put(root, "", new(1.5f, 0.4f, -15));
        var show = Heap.Add(new HeapShow(corner, heap, clock));
        show.Build();
        panels.IsPanelOpened<CityCleanupContinuePanelView>().Subscribe(isAsking => show.IsAway = isAsking).AddTo(disposer);
        cloud = root.Add(new SceneNode("Cloud")).Add(new Emitter(clock, Cloud) { IsEmitting = false });
        heap.Get<CityCleanupTrashpileViewComponent>().Landed.SubscribeBlind(Hit).AddTo(disposer);
        crew.Models.ObserveAdd(true).Subscribe(added =>
        {
            var truck = added.Value;
            truck.Entity.Get<TruckLookComponent>().Carry($"{ModelKeys.Heap(corner)}.Load");
            truck.RemainingDurability.Select(left => left <= 0).DistinctUntilChanged().IfTrue().SubscribeBlind(() => GiveUp(truck)).AddTo(disposer);
        }).AddTo(disposer);
    }

    public void Tick()
    {
        var t = (float)((clock.Time - lastHit) / JumpSeconds);
        if (t > 1.2f) return;
        foreach (var truck in crew.Models) truck.Entity.Get<TruckLookComponent>().Raise(4 * JumpHeight * Math.Clamp(t, 0, 1) * (1 - Math.Clamp(t, 0, 1)));
    }

    void Hit()
    {
        lastHit = clock.Time;
        camera.Shake(ShakeSeconds);
        foreach (var truck in crew.Models)
        {
            if (!truck.Entity.Node.ActiveInHierarchy) continue;
            var dust = truck.Entity.Node.Get<Emitter>() ?? truck.Entity.Node.Add(new Emitter(clock, Dust) { IsEmitting = false });
            dust.Burst(9);
        }
    }

    void GiveUp(ICityCleanupTruckModel truck)
    {
        cloud.Node.Position = truck.Entity.Node.Position + new Vector3(0, 2, 0);
        cloud.Burst(26);
    }
}
