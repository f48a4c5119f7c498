namespace Dazidiro.Entities;

/// <summary>Put back to its start when a pool hands its entity out again.</summary>
public interface IEntityPoolResettable
{
    void OnReset();
}

/// <summary>How long an entity may live, in seconds of the simulation.</summary>
public sealed class LifetimeComponent(float lifetimeLimit) : IEntityComponent, IEntityPoolResettable
{
    public float LifetimeLimit => lifetimeLimit;
    public float Lifetime { get; set; }
    public void OnReset() => Lifetime = 0;
}
