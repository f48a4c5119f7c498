/*
 * Turns the heap entity's components into movement. Build must run before the first update, since
 * it stores the resting place and start time and creates the face. Each OnUpdate works out
 * position, scale and lean afresh from these and the components, so no offset piles up from frame
 * to frame. Throw and the loading hops both add to the flying list through Fly, and Advance moves
 * its entries and removes them when they land.
 */
using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>
/// Plays the heap: it shrinks with what is left, breathes, trembles when it is about to throw, leans back, throws, and
/// packs up in the end. What it gives away hops into the truck before it.
/// </summary>
sealed class HeapShow(int corner, IEntity heap, GameClock clock) : Component
{
    const float FullSize = 1.8f, LeastSize = 0.7f, Restless = 0.8f, LeanBack = 0.3f, PackUp = 1, Dissolve = 1.75f;
    const float HopSeconds = 0.5f, HopEvery = 0.12f;
    const int Thrown = 9;

    readonly List<(SceneNode Node, Vector3 From, Vector3 To, float Start, float Seconds, float Height)> flying = [];
    readonly Vector3 size = new(FullSize);
    SceneNode face = null!;
    Vector3 place;
    double begin;
    float nextHop;
    /// <summary>
    /// Lets one attack throw once: set while throwing, cleared again before the next attack.
    /// </summary>
    bool hasThrown;

    /// <summary>It looks over a card meanwhile, and there is only one of it.</summary>
    public bool IsAway { get; set; }

    /// <summary>Since the fight began: a float cannot tell the frames of a game that runs for days.</summary>
    float Now => (float)(clock.Time - begin);

    public void Build()
    {
        (place, begin) = (Node.LocalPosition, clock.Time);
        Node.Model = $"{ModelKeys.Heap(corner)}.Body";
        face = CityStreet.Put(Node, $"{ModelKeys.Heap(corner)}.Sulks", default);
    }

    protected override void OnUpdate()
    {
        var (view, temper) = (heap.Get<CityCleanupTrashpileViewComponent>(), heap.Get<CityCleanupTrashpileComponent>());
        var (junk, point) = (heap.Get<CapacitanceComponent>(), heap.Get<InteractionPointComponent>());
        var time = Now;
        var left = junk.Capacity > 0 ? (float)(junk.Amount / junk.Capacity) : 1;
        var breath = 1 + 0.02f * MathF.Sin(time * MathF.PI);
        // Half empty gives 1.8 × 0.85 = 1.53, quite empty 1.26. Breathing in makes it taller and
        // narrower at once, by 2 percent at most.
        var scale = size * (LeastSize + (1 - LeastSize) * left) * new Vector3(1 / breath, breath, 1 / breath);
        var (position, lean) = (place, 0f);
        if (view.IsAttackSequencePlaying)
        {
            // Back with the head, then forward with all that it has.
            var isThrowing = view.AttackTime >= CityCleanupTrashpileViewComponent.AttackStartDelay;
            // It leans back over 0.3 seconds and holds at -0.16 until the start delay is over,
            // then snaps forward.
            lean = isThrowing ? 0.12f : -0.16f * MathF.Min(1, view.AttackTime / LeanBack);
            if (isThrowing) (position.Z, scale) = (position.Z + 2, scale * new Vector3(1.07f, 0.98f, 1.07f));
            if (isThrowing && !hasThrown) Throw();
            hasThrown = isThrowing;
        }
        else
        {
            hasThrown = false;
            if (temper.IsAlive && temper.AccumulatedDanger > Restless * temper.MaxDanger) position.X += 0.12f * MathF.Sin(time * 55);
        }
        // Nothing happens for the first second, then it shrinks ever faster: at 1.875 seconds the
        // scale is at 0.75, from 2.75 on at 0.001. The cap keeps it from reaching zero.
        if (view.DeathTime > PackUp) scale *= 1 - MathF.Min(0.999f, MathF.Pow((view.DeathTime - PackUp) / Dissolve, 2));
        // Shrunk rather than switched off, so updates go on and things in flight still land.
        if (IsAway) scale *= 0.001f;
        face.Model = $"{ModelKeys.Heap(corner)}.{(!temper.IsAlive ? "GivesUp" : view.IsAttackSequencePlaying ? "Shouts" : "Sulks")}";
        (Node.LocalPosition, Node.LocalScale) = (position, scale);
        Node.LocalRotation = Quaternion.CreateFromYawPitchRoll(8 * MathF.PI / 180, lean, 0);

        // At most one thing hops per update, 0.12 seconds or more apart.
        if (view.IsTransferringTrash && time >= nextHop && point.CurrentTruck is MonoEntity truck)
        {
            nextHop = time + HopEvery;
            // Start and end are in the parent's space. Subtracting its position turns the truck's
            // world position into that, which holds for a parent that is neither turned nor
            // scaled.
            Fly(place + new Vector3(-8, 4, 6), truck.Node.Position - Node.Parent!.Position + new Vector3(-1, 2.5f, 0), HopSeconds, height: 5, scale: 1.1f);
        }
        Advance(time);
    }

    void Throw()
    {
        // The nine land from x -17 to about 13, in rows at z -2, 9 and 20 by turns.
        for (var i = 0; i < Thrown; i++)
            Fly(place + new Vector3(0, 12, 4), new(-17 + i * 34f / Thrown, 0, i % 3 * 11 - 2), CityCleanupTrashpileViewComponent.AttackDuration, height: 12,
                scale: 1.9f);
    }

    /// <summary>
    /// Put under the parent, not the heap, or the things would shrink, lean and shake with it.
    /// </summary>
    void Fly(Vector3 from, Vector3 to, float seconds, float height, float scale) => flying.Add((CityStreet.Put(Node.Parent!,
        $"{ModelKeys.Heap(corner)}.Thing.{Random.Shared.Next(3)}", from, scale: scale), from, to, Now, seconds, height));

    void Advance(float time)
    {
        // Backwards, so that removing an entry does not skip the next one.
        for (var i = flying.Count - 1; i >= 0; i--)
        {
            var (node, from, to, start, seconds, height) = flying[i];
            var t = (time - start) / seconds;
            if (t >= 1)
            {
                node.Destroy();
                flying.RemoveAt(i);
                continue;
            }
            // The arc is 0 at both ends and reaches height halfway: 4 × height × 0.5 × 0.5.
            node.LocalPosition = Vector3.Lerp(from, to, t) + new Vector3(0, 4 * height * t * (1 - t), 0);
            node.LocalRotation = Quaternion.CreateFromYawPitchRoll(t * 5 + i, t * 4, 0);
        }
    }
}
