using Dazidiro.Engine.Objects;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>How full a store looks: its heap in the world, and what its sign tells. Without a heap it only keeps count.</summary>
public sealed class CapacitanceVisualComponent(SceneNode? heap = null) : IEntityComponent
{
    const float WarningFrom = 0.9f;
    const float LeastHeap = 0.15f; // of its full height

    public SmoothProgressView Level { get; } = new();

    /// <summary>Somebody is unloading: something lies there, however little it is.</summary>
    public bool ShowMinimum { get; set; }

    /// <summary>It will soon be full.</summary>
    public bool ShowsWarning { get; private set; }
    public bool IsFull { get; private set; }

    /// <summary>As the sign shows it; it does not follow every small change.</summary>
    public double LastAmountValue { get; set; }
    public bool HasInitialized { get; set; }

    public void SetCapacityFillRatio(float fillRatio, float seconds)
    {
        if (float.IsNaN(fillRatio)) return;
        Level.SetTargetValue(fillRatio);
        Level.UpdateCurrentValue(seconds);
        ShowsWarning = fillRatio >= WarningFrom;
        IsFull = fillRatio >= 1;
        if (heap is null) return;
        var height = MathF.Max(Level.CurrentValue, ShowMinimum || Level.TargetValue > 0 ? LeastHeap : 0);
        heap.Active = height > 0.01f;
        heap.LocalScale = heap.LocalScale.WithY(MathF.Max(0.01f, height));
    }
}
