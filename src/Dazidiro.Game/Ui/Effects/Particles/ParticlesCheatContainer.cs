/*
 * Lets the particles' debug images be switched as a cheat; the modifier keeps the value.
 */
using System.ComponentModel;

namespace Dazidiro.Ui;

[Category("Particles")]
public sealed class ParticlesCheatContainer(IDebugParticlesEffectModifier particles) : ICheatContainer
{
    public bool ShowDebugImages { get => particles.ShowDebugImages; set => particles.ShowDebugImages = value; }
}
