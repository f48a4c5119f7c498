using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>The nodes of a truck: its body, a bed that tips, what lies on it, and the smoke of a worn engine.</summary>
public sealed class TruckLookComponent : IEntityComponent
{
    static readonly Vector3 BedPlace = new(0, 1.85f, -1.2f), HoodPlace = new(0, 4, 4.4f), ExhaustPlace = new(-2, 1.2f, -4.6f);

    /// <summary>From the middle of the bed to the edge over which it tips, and how far, in radians.</summary>
    const float Edge = 2.1f, Steepest = 0.75f;

    readonly SceneNode truck, body, bed, load;
    readonly Emitter exhaust, steam, sparkles;

    public TruckLookComponent(SceneNode truck, GameClock clock)
    {
        this.truck = truck;
        body = truck.Add(new SceneNode("Body"));
        bed = body.Add(new SceneNode("Bed") { LocalPosition = BedPlace });
        load = bed.Add(new SceneNode("Load") { Model = ModelKeys.Load(RecycleType.Any), LocalPosition = new(0, 0.35f, 0), Active = false });
        exhaust = body.Add(new SceneNode("Exhaust") { LocalPosition = ExhaustPlace }).Add(new Emitter(clock, Fumes) { IsEmitting = false });
        steam = body.Add(new SceneNode("Steam") { LocalPosition = HoodPlace }).Add(new Emitter(clock, EmitterStyle.Steam) { IsEmitting = false });
        sparkles = body.Add(new SceneNode("Sparkles") { LocalPosition = HoodPlace }).Add(new Emitter(clock, EmitterStyle.Sparkles) { IsEmitting = false });
    }

    static EmitterStyle Fumes { get; } = EmitterStyle.Smoke with { Rate = 2, Lifetime = 0.8f, Velocity = new(0, 1.2f, -2), StartSize = 0.4f, EndSize = 1.3f };

    /// <summary>How far the bed is tipped, from 0 to 1.</summary>
    public float Tip { get; private set; }

    /// <summary>How far it leans to its right, in degrees.</summary>
    public float Lean { get; private set; }

    /// <summary>Paints it in the colours of its garage.</summary>
    public void ShowWorker(TruckArchetype archetype, int garage)
    {
        body.Model = ModelKeys.Truck(archetype, garage);
        bed.Model = ModelKeys.TruckBed(garage);
    }

    /// <summary>A classic has a body of its own and no bed that tips.</summary>
    public void ShowClassic(int id)
    {
        body.Model = ModelKeys.Classic(id);
        bed.Model = null;
    }

    /// <param name="load">Model of what lies on it.</param>
    public void Carry(string load) => this.load.Model = load;

    /// <param name="fill">0 to 1.</param>
    public void ShowLoad(float fill)
    {
        load.Active = fill > 0.01f;
        load.LocalScale = new(1, Math.Clamp(fill, 0.15f, 1), 1);
    }

    /// <param name="tip">0 lies flat.</param>
    /// <param name="towards">The place in the world to whose side it tips.</param>
    public void TipBed(float tip, Vector3 towards)
    {
        Tip = tip;
        var side = Vector3.Dot(towards - truck.Position, Vector3.Transform(Vector3.UnitX, truck.Rotation)) < 0 ? -1 : 1;
        var hinge = new Vector3(side * Edge, 0, 0);
        bed.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -side * tip * Steepest);
        bed.LocalPosition = BedPlace + hinge - Vector3.Transform(hinge, bed.LocalRotation);
    }

    public void LeanOver(float degrees)
    {
        Lean = degrees;
        body.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, degrees * MathF.PI / 180);
    }

    /// <param name="height">Units above the road on which it stands.</param>
    public void Raise(float height) => body.LocalPosition = new(0, height, 0);

    public void ShowEngine(bool isDriving, bool isBroken)
    {
        exhaust.IsEmitting = isDriving && !isBroken;
        steam.IsEmitting = isBroken;
    }

    /// <summary>Somebody has helped it.</summary>
    public void Sparkle() => sparkles.Burst(12);
}
