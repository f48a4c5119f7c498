namespace Dazidiro.Entities;

/// <summary>How long an entity may live, in seconds of the simulation.</summary>
public sealed class LifetimeComponent : IEntityComponent, IEntityPoolResettable
{
    public float LifetimeLimit { get; set; }
    public float Lifetime { get; set; }
    public void OnReset() => Lifetime = 0;
}
