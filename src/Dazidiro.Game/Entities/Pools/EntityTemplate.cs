using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Frame;

namespace Dazidiro.Entities;

/// <summary>A recipe for entities that are made while playing. Bind one for each kind in the level; its address is its name.</summary>
public interface IEntityTemplate
{
    string Address { get; }

    /// <summary>A new entity on a node of its own, which is not in the scene yet.</summary>
    MonoEntity Create();
}

public interface IDynamicEntityResolver
{
    /// <summary>Makes an entity of this template and puts it into the scene. The callback has it before the world does.</summary>
    void Resolve(string address, Vector3 position = default, Action<MonoEntity>? setupCallback = null);
}

public sealed class DynamicEntityResolver(IEnumerable<IEntityTemplate> templates, Scene scene, IEntityRegistry registry, ILogger logger,
    LevelScene? level = null) : IDynamicEntityResolver
{
    readonly Dictionary<string, IEntityTemplate> templates = templates.ToDictionary(template => template.Address);

    public void Resolve(string address, Vector3 position, Action<MonoEntity>? setupCallback)
    {
        if (!templates.TryGetValue(address, out var template))
        {
            logger.Error("Instantiating entity {0} failed.", address);
            return;
        }
        var entity = template.Create();
        entity.Node.LocalPosition = position;
        setupCallback?.Invoke(entity);
        entity.Node.Add(new EntityAutoRegistration(entity, registry) { UnregisterOnDisable = !entity.Has<PoolingComponent>() });
        (level?.Node ?? scene.Root).Add(entity.Node);
    }
}
