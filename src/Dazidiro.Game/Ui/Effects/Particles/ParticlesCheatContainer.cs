using System.ComponentModel;

namespace Dazidiro.Ui;

[Category("Particles")]
public sealed class ParticlesCheatContainer(FloatersParticlesEffectView view) : ICheatContainer
{
    public bool ShowDebugImages { get => view.ShowDebugImages; set => view.ShowDebugImages = value; }
}
