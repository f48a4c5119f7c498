using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>A tap on a truck makes it hurry for a moment. Several taps add up to a limit, or a quick finger would shoot it off the road.</summary>
public sealed class TapBoost(TruckBoostEffectConfig config)
{
    const float Highest = 2.5f;

    public void Apply(IEntity truck)
    {
        var boosts = truck.Get<TruckSpeedBoostEffectComponent>();
        if (boosts.CurrentTotalFactor < Highest) boosts.ApplyBoostNow(config.TapBoostFactor, config.TapBoostDuration);
        truck.Get<TruckLookComponent>().Sparkle();
    }
}
