/*
 * Builds every effect and the music in a background task that starts with the object, and plays
 * them through Raylib once that task is done. Callers go through Ready, which stays null until
 * then, so an early effect is dropped, while a wish for music is only noted and met later. The
 * frame loop calls KeepMusicGoing at the end of a frame, which starts the music and keeps it fed.
 * Studio owns all that Raylib has loaded and gives it back on disposal.
 */
using System.Runtime.InteropServices;
using Dazidiro.Engine.Sound;
using Dazidiro.Engine.Time;
using Raylib_cs;

namespace Dazidiro.Desktop.Sound;

/// <summary>Synthesises all sounds while the game starts, beside the main thread; what is played before they are ready is not heard.</summary>
sealed class RaylibSoundPlayer : ISoundPlayer, IDisposable
{
    /// <summary>How often one effect can sound at the same time.</summary>
    const int Voices = 4;

    readonly ILogger logger;
    readonly Task<Studio?> preparing = Task.Run(Prepare);
    readonly IDisposable frames;
    bool wantsMusic, hasMusic;

    public RaylibSoundPlayer(FrameLoop loop, ILogger logger)
    {
        this.logger = logger;
        frames = loop.On(FramePhase.EndOfFrame, KeepMusicGoing);
    }

    public float EffectsVolume
    {
        get;
        set
        {
            // Volume is handed to a voice when it starts, so a change is heard from the next
            // effect on; only zero reaches those already sounding, by stopping them.
            field = value;
            if (value <= 0) Ready?.Silence();
        }
    } = 1;

    public float MusicVolume { get; set; } = 1;

    public bool Muted
    {
        get;
        set
        {
            field = value;
            if (value) Ready?.Silence();
        }
    }

    /// <summary>
    /// Checking the state first means Result never blocks a frame. It is also null when there is no
    /// audio device or the preparation threw, and the game then goes on in silence.
    /// </summary>
    Studio? Ready => preparing.IsCompletedSuccessfully ? preparing.Result : null;

    public void Play(string effect, float pitch, float volume)
    {
        // An unknown name is logged even while muted. Otherwise the volumes multiply: 0.5 at an
        // EffectsVolume of 0.4 plays at 0.2.
        if (!Effects.All.ContainsKey(effect)) logger.Error("No setting defined for SfxAudioClipId {0}", effect);
        else if (!Muted && EffectsVolume > 0) Ready?.Play(effect, pitch, volume * EffectsVolume);
    }

    public void PlayMusic() => wantsMusic = true;

    public void Dispose()
    {
        // The frame callback goes first, so that it cannot touch a studio that is being unloaded.
        frames.Dispose();
        preparing.Wait();
        Ready?.Dispose();
    }

    void KeepMusicGoing()
    {
        if (!wantsMusic || Ready is not { } studio) return;
        if (!hasMusic) Raylib.PlayMusicStream(studio.Music);
        hasMusic = true;
        // Set anew in each frame, so the volume and mute setters need not touch the music. Muted
        // music runs on unheard and keeps its place.
        Raylib.SetMusicVolume(studio.Music, Muted ? 0 : MusicVolume);
        Raylib.UpdateMusicStream(studio.Music);
    }

    static Studio? Prepare()
    {
        Raylib.InitAudioDevice();
        return Raylib.IsAudioDeviceReady() ? new Studio() : null;
    }

    sealed unsafe class Studio : IDisposable
    {
        readonly Dictionary<string, Raylib_cs.Sound[]> sounds = [];
        readonly Dictionary<string, int> next = [];
        readonly GCHandle tune;

        public Studio()
        {
            foreach (var (name, make) in Effects.All)
            {
                var wave = Raylib.LoadWaveFromMemory(".wav", make().ToWave());
                var first = Raylib.LoadSoundFromWave(wave);
                Raylib.UnloadWave(wave);
                // Aliases share the samples of the first sound but play on their own.
                sounds[name] = [first, .. Enumerable.Range(1, Voices - 1).Select(_ => Raylib.LoadSoundAlias(first))];
            }
            var file = ValleyTune.Play().ToWave();
            tune = GCHandle.Alloc(file, GCHandleType.Pinned); // it is read while it plays
            fixed (byte* type = ".wav\0"u8) Music = Raylib.LoadMusicStreamFromMemory((sbyte*)type, (byte*)tune.AddrOfPinnedObject(), file.Length);
        }

        public Music Music { get; }

        public void Play(string effect, float pitch, float volume)
        {
            // Voices take turns: 1, 2, 3, 0, then 1 again, so a fifth stroke takes over the voice
            // of the first.
            var voice = next[effect] = (next.GetValueOrDefault(effect) + 1) % Voices;
            var sound = sounds[effect][voice];
            Raylib.SetSoundPitch(sound, pitch);
            Raylib.SetSoundVolume(sound, volume);
            Raylib.PlaySound(sound);
        }

        public void Silence()
        {
            foreach (var voices in sounds.Values)
                foreach (var voice in voices)
                    Raylib.StopSound(voice);
        }

        public void Dispose()
        {
            // The order matters: the stream reads from the pinned file, so it goes before the pin
            // is freed, and aliases go before the sound whose samples they borrow.
            Raylib.UnloadMusicStream(Music);
            foreach (var voices in sounds.Values)
            {
                foreach (var alias in voices.Skip(1)) Raylib.UnloadSoundAlias(alias);
                Raylib.UnloadSound(voices[0]);
            }
            Raylib.CloseAudioDevice();
            tune.Free();
        }
    }
}
