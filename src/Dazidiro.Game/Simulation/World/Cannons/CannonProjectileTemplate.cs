using Dazidiro.Engine.Objects;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Makes the bundles that horns puff through the yard. Landed, they wait for the next shot.</summary>
public sealed class CannonProjectileTemplate : IEntityTemplate
{
    public const string Name = "Bundle";

    public string Address => Name;

    public MonoEntity Create()
    {
        var node = new SceneNode(Name);
        var bundle = new MonoEntity(node);
        bundle.Add(new TransformComponent(node))
            .Add(new PoolingComponent())
            .Add(new LifetimeComponent())
            .Add(new LifecycleComponent { DisableGameObjectOnComplete = true, ReturnToPoolOnComplete = true })
            .Add(new CannonProjectileView(node));
        return bundle;
    }
}
