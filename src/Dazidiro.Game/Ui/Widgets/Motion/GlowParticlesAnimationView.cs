using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Lets lights drift about their places and swell, each a little after the one before it.</summary>
public sealed class GlowParticlesAnimationView(params UiNode[] glowParticles) : UiBehaviour
{
    const float Behind = 0.5f, Way = 10, Turn = 20; // radians, units, degrees

    readonly Vector2[] initialPositions = [.. glowParticles.Select(glow => glow.Position)];
    float time;

    public float OffsetMultiplier { get; init; } = 1;

    protected override void OnUpdate()
    {
        time += Tree!.Clock.UnscaledDeltaTime;
        foreach (var (i, glow) in glowParticles.Index())
        {
            var phase = i * Behind;
            glow.Scale = new(1 + MathF.Sin(phase + time) / 2);
            glow.Position = initialPositions[i] + Way * OffsetMultiplier * new Vector2(MathF.Sin(phase + 0.3f * time), MathF.Cos(phase + time));
            glow.Rotation = new(0, 0, Turn * OffsetMultiplier * MathF.Sin(phase + 0.5f * time));
        }
    }
}
