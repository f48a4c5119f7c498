using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>The driver's patience, and the bubble in which he shows that it has ended. All times are seconds.</summary>
public sealed class TruckEmotionUIComponent : IEntityComponent
{
    public float BubbleShowDuration { get; init; } = 3;
    public float CooldownDuration { get; init; } = 5;

    /// <summary>How long he waits on one stretch of road to a station, and elsewhere.</summary>
    public float MadInteractionDuration { get; init; } = 10;
    public float MadQueueDuration { get; init; } = 5;
    public float AppearanceDuration { get; init; } = 0.3f;
    public float DisappearanceTime { get; init; } = 0.2f;

    /// <summary>Id of the path seen last.</summary>
    public int LastPath { get; set; }

    /// <summary>Since the bubble appeared.</summary>
    public float BubbleTimer { get; set; }
    public float ProcessingTimer { get; set; }
    public float StuckTimer { get; set; }

    /// <summary>Nobody is mad before he has waited for the first time.</summary>
    public bool IsMad { get; set; }

    /// <summary>Of the bubble, from 0 to 1.</summary>
    public float Scale { get; set; }
}
