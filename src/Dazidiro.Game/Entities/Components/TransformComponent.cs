/*
 * Gives an entity access to the position, rotation and scale of its scene node; it keeps no copy,
 * so each write moves the node at once.
 */
using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Entities;

public sealed class TransformComponent(SceneNode node) : IEntityComponent, IEntityPoolResettableFromReference
{
    public SceneNode Transform => node;
    [Persistable] public Vector3 Position { get => node.Position; set => node.Position = value; }
    public Quaternion Rotation { get => node.Rotation; set => node.Rotation = value; }
    public Vector3 Scale { get => node.LocalScale; set => node.LocalScale = value; }

    /// <summary>
    /// Puts a pooled entity back to the placement its reference entity has at this moment.
    /// </summary>
    public void OnReset(IEntity referenceEntity)
    {
        var template = referenceEntity.Get<TransformComponent>();
        (Position, Rotation, Scale) = (template.Position, template.Rotation, template.Scale);
    }
}
