/*
 * Takes a bundle from the pool and sends it off, with a lifetime that ends as it arrives.
 */
using System.Numerics;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>The bundles that fly through the yard.</summary>
public sealed class CannonProjectiles(IEntityPoolCollection pools)
{
    /// <param name="velocity">From <see cref="Ballistics"/>.</param>
    public void Shoot(RecycleType material, Vector3 from, Vector3 to, Vector3 velocity) => pools.GetEntity(CannonProjectileTemplate.Name, bundle =>
    {
        // Over the ground the speed stays the same, so way by speed gives the time: 30 units at 20
        // take 1.5 s.
        bundle.Get<LifetimeComponent>().LifetimeLimit = (to - from).ToPlaneXZ().Length() / velocity.ToPlaneXZ().Length();
        bundle.Get<CannonProjectileView>().Shoot(material, from, velocity);
    });
}
