/*
 * Moves a bundle along its arc: Shoot sets look, place and velocity anew for each flight, then Fly
 * advances it frame by frame.
 */
using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>A bundle in flight.</summary>
public sealed class CannonProjectileView(SceneNode node) : IEntityComponent
{
    const float Spin = 4 * MathF.PI; // a second

    Vector3 velocity;

    public void Shoot(RecycleType material, Vector3 from, Vector3 launch) => (node.Model, node.Position, velocity) = (ModelKeys.Piece(material), from, launch);

    public void Fly(float seconds)
    {
        // Moves before gravity pulls: rising at 10, it climbs 1 in 0.1 s and goes on at 8.
        node.LocalPosition += velocity * seconds;
        node.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, Spin * seconds);
        velocity.Y -= Ballistics.Gravity * seconds;
    }
}
