namespace Dazidiro.Simulation;

/// <summary>The cash that rises from a workshop when a batch is done.</summary>
public sealed class StationRewardView
{
    public const float FadeInSeconds = 0.2f, FadeOutSeconds = 1.3f;

    float time = FadeInSeconds + FadeOutSeconds;

    /// <summary>Setting it shows it anew.</summary>
    public double Reward
    {
        get;
        set
        {
            field = value;
            time = 0;
        }
    }

    public bool IsActive => time < FadeInSeconds + FadeOutSeconds;

    /// <summary>From 0 to 1 on its way up.</summary>
    public float Rise => time / (FadeInSeconds + FadeOutSeconds);

    public float Alpha => time < FadeInSeconds ? time / FadeInSeconds : 1 - (time - FadeInSeconds) / FadeOutSeconds;

    public void Advance(float seconds)
    {
        if (IsActive) time = MathF.Min(time + seconds, FadeInSeconds + FadeOutSeconds);
    }
}
