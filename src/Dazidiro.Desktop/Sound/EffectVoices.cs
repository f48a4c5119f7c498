/*
 * Records an effect's takes once, then plays them through six voices used in rotation, so that up
 * to six soundings overlap before the oldest is cut off. Play chooses voice, step of the walk,
 * pitch and volume from the number of frames since the last call.
 */
using Raylib_cs;

namespace Dazidiro.Desktop.Sound;

/// <summary>One effect, ready to be heard over itself, and a little different each time.</summary>
sealed unsafe class EffectVoices : IDisposable
{
    const int Count = 6;
    const int InARow = 40, Hurried = 12; // frames between one and the next

    readonly Effect effect;
    readonly Raylib_cs.Sound[] takes, voices;
    int next, step;
    /// <summary>
    /// Far in the past, so the first pause counts as long; halved, so that frame - last does not
    /// overflow.
    /// </summary>
    long last = long.MinValue / 2;

    public EffectVoices(Effect effect, Track track, float[] tape)
    {
        this.effect = effect;
        takes = [.. effect.Takes.TimesSelect(() => Load(effect.Record(track, tape)))];
        // With 3 takes the voices use 0, 1, 2, 0, 1, 2, so neighbours differ.
        voices = [.. Enumerable.Range(0, Count).Select(voice => Raylib.LoadSoundAlias(takes[voice % takes.Length]))];
    }

    public bool IsGreatMoment => effect.Heard >= Heard.OnceInAWhile;
    /// <summary>
    /// Looks at the voice started last, not at older ones still ringing.
    /// </summary>
    public bool IsPlaying => Raylib.IsSoundPlaying(voices[next]);

    public void Play(float pitch, float volume, long frame)
    {
        var pause = frame - last;
        last = frame;
        step = pause > InARow ? 0 : (step + 1) % effect.Walk.Length;
        next = (next + 1) % Count;
        var chance = Random.Shared.NextSingle() - 0.5f;
        // Twelve keys double the pitch. Chance shifts it by at most a twentieth of a key either
        // way.
        Raylib.SetSoundPitch(voices[next], pitch * MathF.Pow(2, (effect.Walk[step] + chance * 0.1f) / 12));
        Raylib.SetSoundVolume(voices[next], volume * (pause > Hurried ? 1 : 0.6f) * (1 - 0.1f * MathF.Abs(chance)));
        Raylib.PlaySound(voices[next]);
    }

    public void Silence()
    {
        foreach (var voice in voices) Raylib.StopSound(voice);
    }

    public void Dispose()
    {
        // Aliases share the samples of their take, so they go first.
        foreach (var voice in voices) Raylib.UnloadSoundAlias(voice);
        foreach (var take in takes) Raylib.UnloadSound(take);
    }

    static Raylib_cs.Sound Load(Span<float> samples)
    {
        fixed (float* data = samples)
        {
            // Raylib counts a left and right pair as one sample here, hence the half. It copies
            // the data, so the tape can be used again for the next take.
            var wave = new Wave { SampleCount = (uint)samples.Length / 2, SampleRate = Track.Rate, SampleSize = 32, Channels = 2, Data = data };
            return Raylib.LoadSoundFromWave(wave);
        }
    }
}
