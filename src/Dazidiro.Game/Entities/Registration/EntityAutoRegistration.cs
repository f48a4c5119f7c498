using Dazidiro.Engine.Objects;

namespace Dazidiro.Entities;

/// <summary>Keeps an entity in the world while its node is active: a station that is still locked stays out of it.</summary>
public sealed class EntityAutoRegistration(MonoEntity entity, IEntityRegistry registry) : Component
{
    bool isRegistered;

    public bool UnregisterOnDisable { get; init; } = true;

    protected override void OnEnabled()
    {
        if (isRegistered) return;
        isRegistered = true;
        registry.AddEntity(entity);
    }

    protected override void OnDisabled()
    {
        if (!isRegistered || !UnregisterOnDisable) return;
        isRegistered = false;
        registry.DisableEntity(entity);
    }
}
