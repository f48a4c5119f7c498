using Dazidiro.Engine.Objects;

namespace Dazidiro.Simulation;

/// <summary>A workshop smokes while it works and sparkles when a batch is done.</summary>
/// <param name="chimneys">One for each step of its growth.</param>
public sealed class RecycleParticlesComponent(IReadOnlyList<Emitter> chimneys, Emitter cash) : IProgressionComponent
{
    const int Sparkles = 14;

    public int ProgressionIndex
    {
        get;
        set
        {
            chimneys[field].IsEmitting = false;
            field = value;
            chimneys[field].IsEmitting = IsProcessing;
        }
    }

    public bool IsProcessing
    {
        get;
        set => chimneys[ProgressionIndex].IsEmitting = field = value;
    }

    public void Finish()
    {
        IsProcessing = false;
        cash.Burst(Sparkles);
    }
}
