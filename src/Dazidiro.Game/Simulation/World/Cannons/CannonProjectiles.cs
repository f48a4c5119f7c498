using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;

namespace Dazidiro.Simulation;

/// <summary>The bundles that fly through the yard. Each is used again and again.</summary>
public sealed class CannonProjectiles(LevelScene level, GameClock clock)
{
    static readonly RecycleType[] Materials = [RecycleType.Paper, RecycleType.Plastic, RecycleType.Metal, RecycleType.Glass];

    readonly Stack<CannonProjectileView> landed = new();
    int made;

    /// <param name="velocity">From <see cref="Ballistics"/>.</param>
    public void Shoot(Vector3 from, Vector3 to, Vector3 velocity)
    {
        if (!landed.TryPop(out var projectile))
        {
            var bundle = new SceneNode("Bundle") { Model = ModelKeys.Piece(Materials[made++ % Materials.Length]) };
            projectile = level.Node.Add(bundle).Add(new CannonProjectileView(clock, landed));
        }
        projectile.Shoot(from, velocity, (to - from).ToPlaneXZ().Length() / velocity.ToPlaneXZ().Length());
    }

    sealed class CannonProjectileView(GameClock clock, Stack<CannonProjectileView> landed) : Component
    {
        const float Spin = 4 * MathF.PI; // a second

        Vector3 velocity;
        float lifetime;

        public void Shoot(Vector3 from, Vector3 launch, float seconds)
        {
            (velocity, lifetime) = (launch, seconds);
            Node.Position = from;
            Node.Active = true;
        }

        protected override void OnUpdate()
        {
            Node.LocalPosition += velocity * clock.DeltaTime;
            Node.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, Spin * clock.DeltaTime);
            velocity.Y -= Ballistics.Gravity * clock.DeltaTime;
            lifetime -= clock.DeltaTime;
            if (lifetime > 0) return;
            Node.Active = false;
            landed.Push(this);
        }
    }
}
