using Dazidiro.Inventory;

namespace Dazidiro.Ui;

/// <summary>Lets currencies fly to their counter.</summary>
public interface IParticlesEffectModel
{
    /// <param name="type">What flies.</param>
    /// <param name="subType">Which look of it.</param>
    /// <param name="amount">How much was earned; the number of particles follows it within limits.</param>
    /// <param name="onGoalReached">Called for each particle that arrives.</param>
    void PlayParticles(ParticleType type, int subType, double amount, Action? onGoalReached = null);
}
