using System.Reactive.Subjects;
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.City;

public enum BattleDialogType
{
    Start = 0,
    Attack = 1,
    TruckBroken = 2,
    Defeat = 3,
}

/// <summary>The heap's temper. When it has risen to its most, the heap throws things at the whole crew.</summary>
public sealed class CityCleanupTrashpileComponent : IEntityComponent
{
    public float MaxDanger { get; init; }
    public float AccumulatedDanger { get; set; }

    /// <summary>To each truck.</summary>
    public float DamagePerOutburst { get; set; }

    /// <summary>A second, while it is loaded, on top of <see cref="DangerBarConstantSpeed"/>.</summary>
    public float DangerBarAttackSpeed { get; set; }
    public float DangerBarConstantSpeed { get; set; }
    public bool IsAlive { get; set; } = true;

    /// <summary>It leans back to throw.</summary>
    public bool IsAttackPending { get; set; }
}

/// <summary>What can be seen of the heap, in the time of the battle.</summary>
public sealed class CityCleanupTrashpileViewComponent : IEntityComponent
{
    /// <summary>Seconds in which it leans back, and in which its things fly.</summary>
    public const float AttackStartDelay = 0.5f, AttackDuration = 0.6f;

    /// <summary>Since it began to lean back.</summary>
    public float AttackTime { get; private set; } = float.PositiveInfinity;
    public bool IsAttackSequencePlaying => AttackTime < AttackStartDelay + AttackDuration;

    /// <summary>Since its last thing was loaded.</summary>
    public float DeathTime { get; private set; } = -1;
    public bool IsTransferringTrash { get; set; }

    /// <summary>What it throws has landed.</summary>
    public Subject<float> Landed { get; } = new();

    public void PlayAttackSequence() => AttackTime = 0;

    public void PlayDeathSequence()
    {
        AttackTime = float.PositiveInfinity;
        DeathTime = 0;
    }

    public void Advance(float seconds)
    {
        AttackTime += seconds;
        if (DeathTime >= 0) DeathTime += seconds;
    }
}

/// <summary>What the heap says, for how many seconds, and how long it thinks before.</summary>
public readonly record struct HeapLine(BattleDialogType Type, float Duration, float Delay);

public sealed class CityCleanupSpeechBubbleComponent : IEntityComponent
{
    public Subject<HeapLine> Said { get; } = new();

    public void ShowSpeechBubble(BattleDialogType type, float duration, float delay) => Said.OnNext(new(type, duration, delay));
}

/// <summary>Whose turn it is at the heap.</summary>
public sealed class CityCleanupTurnComponent(IReadOnlyList<InteractionPointId> truckIdlePoints) : IEntityComponent
{
    /// <summary>The bays, in the order in which they are asked.</summary>
    public IReadOnlyList<InteractionPointId> TruckIdlePoints => truckIdlePoints;
    public int LastPickedId { get; set; }

    /// <summary>The turn has begun; it ends when the truck is full.</summary>
    public bool PendingCompletion { get; set; }
    public IEntity? CurrentTruck { get; set; }
}

public interface ICityCleanupTrashpileArchetypeRegistry
{
    IReadOnlyReactiveCollection<IEntity> Entities { get; }
}

public sealed class CityCleanupTrashpileArchetypeRegistry(IDisposer disposer) : LiveArchetypeRegistry(disposer), ICityCleanupTrashpileArchetypeRegistry
{
    protected override bool Admits(IEntity entity) => entity.Has<CityCleanupTrashpileComponent>();
}
