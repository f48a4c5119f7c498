using Dazidiro.App;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Simulation;

/// <summary>A workshop smokes while it works and sparkles when a batch is done.</summary>
/// <param name="smoke">One for each step of its growth.</param>
public sealed class RecycleParticlesComponent(IReadOnlyList<Emitter> smoke, Emitter cash) : IEntityComponent
{
    const int Sparkles = 14;

    public bool IsProcessing
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (var emitter in smoke) emitter.IsEmitting = value;
        }
    }

    public void Finish()
    {
        IsProcessing = false;
        cash.Burst(Sparkles);
    }
}
