using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>A tap on a truck makes it hurry for a moment. Several taps add up to a limit, or a quick finger would shoot it off the road.</summary>
public static class TapBoost
{
    const float Factor = 0.2f, Seconds = 2.5f; // 1.4 times as fast
    const float Highest = 2.5f;

    public static void Apply(IEntity truck)
    {
        var boosts = truck.Get<TruckSpeedBoostEffectComponent>();
        if (boosts.CurrentTotalFactor < Highest) boosts.ApplyBoostNow(Factor, Seconds);
        truck.Get<TruckLookComponent>().Sparkle();
    }
}
