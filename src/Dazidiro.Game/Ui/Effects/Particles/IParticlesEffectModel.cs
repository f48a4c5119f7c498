using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Lets currencies fly to their counter. Nobody waits for them.</summary>
public interface IParticlesEffectModel
{
    /// <summary>As many as usual for this currency.</summary>
    void PlayParticles(ParticleType type, int subType);

    /// <param name="type">What flies.</param>
    /// <param name="subType">Which look of it.</param>
    /// <param name="amount">How much was earned; the number of particles follows it within limits.</param>
    /// <param name="onGoalReached">Called for each particle that arrives.</param>
    void PlayParticles(ParticleType type, int subType, double amount, Action? onGoalReached = null);

    /// <summary>In the usual look.</summary>
    void PlayDefaultParticles(ParticleType type, double amount, Action? onGoalReached = null);

    int MaximumParticles { get; }

    /// <summary>
    /// The next play of this currency that has no other override before it starts where this is now; if it is gone or hidden,
    /// where the currency usually does.
    /// </summary>
    void PushParticlesOriginOverride(ParticleType type, ScreenAnchor origin);

    /// <summary>From the start of a play until its first particle arrives: as long as that, a counter keeps its old number.</summary>
    bool IsParticleTypePlaying(ParticleType type);

    /// <summary>All counters keep theirs until then, so that none of them tells too early what the player has won.</summary>
    void HoldCounters(Task until);
}
