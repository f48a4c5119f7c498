using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>The bar over a truck that loads, unloads or is repaired.</summary>
public sealed class TruckProgressUIComponent : IEntityComponent
{
    public ProgressUIView Progress { get; } = new();

    /// <summary>0 to 1.</summary>
    public double ProgressFill { get; set; }

    /// <summary>What the bar's icon tells.</summary>
    public UpgradeableStatType CurrentStatType { get; private set; }

    public void SetProgressIcon(UpgradeableStatType statType) => CurrentStatType = statType;

    public void Show(UpgradeableStatType icon, double fill, bool isProcessing)
    {
        SetProgressIcon(icon);
        ProgressFill = fill;
        Progress.IsProcessing = isProcessing;
    }
}

/// <summary>What can be seen of a truck's wear.</summary>
public sealed class DurabilityUIComponent : IEntityComponent
{
    /// <summary>As shown in the last frame; null before the first.</summary>
    public bool? IsBroken { get; set; }
    public bool? IsSlow { get; set; }

    /// <summary>Somebody lends a hand: that ends the slow-down of a broken truck.</summary>
    public Subject<Unit> Helped { get; } = new();

    /// <summary>The player can help.</summary>
    public bool ShowsWrench { get; set; }

    /// <summary>Only the pit stop can help.</summary>
    public bool ShowsMaintenance { get; set; }
}
