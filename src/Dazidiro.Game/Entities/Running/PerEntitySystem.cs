using Dazidiro.Engine.Time;

namespace Dazidiro.Entities;

/// <summary>Runs once for each matching entity, in no promised order.</summary>
public abstract class PerEntitySystem : EntitySystem
{
    public sealed override void Update(float elapsedSeconds, HashSet<IEntity> entities)
    {
        foreach (var entity in entities) UpdateEntity(elapsedSeconds, entity);
    }

    protected abstract void UpdateEntity(float elapsedSeconds, IEntity entity);
}

public abstract class LatePerEntitySystem : PerEntitySystem
{
    public override TickType UpdateType => TickType.LateUpdate;
}

/// <summary>Runs once a period of scaled game time. The step passed is the frame's own, not the time since the last run.</summary>
public abstract class PeriodicPerEntitySystem(GameClock clock) : EntitySystem
{
    double lastUpdateTime;

    protected abstract TimeSpan UpdatePeriod { get; }

    public sealed override void Update(float elapsedSeconds, HashSet<IEntity> entities)
    {
        if (clock.Time < lastUpdateTime + UpdatePeriod.TotalSeconds) return;
        lastUpdateTime = clock.Time;
        foreach (var entity in entities) UpdateEntity(elapsedSeconds, entity);
    }

    protected abstract void UpdateEntity(float elapsedSeconds, IEntity entity);
}
