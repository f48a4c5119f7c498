using Dazidiro.Engine.Objects;

namespace Dazidiro.Entities;

/// <summary>An entity that stands in the scene. Its node holds nothing but place, active flag and model.</summary>
public sealed class MonoEntity(SceneNode node) : Entity
{
    public SceneNode Node => node;
    public string Name => node.Name;
    public void Destroy() => node.Destroy();
    public override string ToString() => Name;
}
