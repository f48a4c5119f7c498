using Dazidiro.Engine.Sound;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>One horn for all trucks: whoever taps them in a row hears a well-known tune.</summary>
public sealed class TruckHonkComponent(IAudioPlayer sound) : IEntityComponent
{
    const float G = 392, A = 440, B = 493.88f, C = 523.25f, D = 587.33f; // Hz

    static readonly float[] Tune = [B, B, C, D, D, C, B, A, G, G, A, B, B, A, A];

    int index;

    public void Play()
    {
        if (sound.Muted || sound.EffectsVolume <= 0) return;
        sound.PlaySfx("Honk", pitch: Tune[index] / A);
        index = (index + 1) % Tune.Length;
    }
}
