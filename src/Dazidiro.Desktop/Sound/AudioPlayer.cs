/*
 * Answers requests for effects and music on the game's side while a background task fills the
 * stock of sounds. The constructor starts Prepare, which opens the device, publishes the music and
 * then adds effects one by one; each can be played as soon as it is in the dictionary. At the end
 * of a frame KeepMusicGoing counts the frame, which EffectVoices uses to measure pauses, and feeds
 * the music.
 */
using System.Collections.Concurrent;
using Dazidiro.Engine.Sound;
using Dazidiro.Engine.Time;
using Raylib_cs;

namespace Dazidiro.Desktop.Sound;

/// <summary>Synthesises all sounds while the game starts, beside the main thread; what is played before it is ready is not heard.</summary>
sealed class AudioPlayer : IAudioPlayer, IDisposable
{
    /// <summary>How much is left of the music while a great moment sounds.</summary>
    const float Background = 0.25f;

    readonly ILogger logger;
    readonly ConcurrentDictionary<string, EffectVoices> effects = [];
    readonly CancellationTokenSource ending = new();
    readonly Task preparing;
    readonly IDisposable frames;
    /// <summary>
    /// Written by the preparing task and read by the frame loop, hence volatile.
    /// </summary>
    volatile LiveMusic? music;
    EffectVoices? greatMoment;
    bool wantsMusic;
    /// <summary>
    /// Starts at 0, so the music fades in.
    /// </summary>
    float presence;
    long frame;

    public AudioPlayer(FrameLoop loop, ILogger logger)
    {
        this.logger = logger;
        preparing = Task.Run(Prepare);
        frames = loop.On(FramePhase.EndOfFrame, KeepMusicGoing);
    }

    public float EffectsVolume
    {
        get;
        set
        {
            field = value;
            if (value <= 0) Silence();
        }
    } = 1;

    public float MusicVolume { get; set; } = 1;

    public bool Muted
    {
        get;
        set
        {
            field = value;
            if (value) Silence();
        }
    }

    public void PlaySfx(string effect, float pitch, float volume)
    {
        // An unknown name is logged even when muted; a known one that is not recorded yet is
        // passed over without a word.
        if (!Effects.All.ContainsKey(effect)) logger.Error("No setting defined for SfxAudioClipId {0}", effect);
        else if (!Muted && EffectsVolume > 0 && effects.TryGetValue(effect, out var voices))
        {
            voices.Play(pitch, volume * EffectsVolume, frame);
            if (voices.IsGreatMoment) greatMoment = voices;
        }
    }

    public void PlayOverSilence(string effect, float volume)
    {
        // Heeds neither Muted nor EffectsVolume, and does not lower the music.
        if (effects.TryGetValue(effect, out var voices)) voices.Play(pitch: 1, volume, frame);
    }

    public void PlayMusic() => wantsMusic = true;

    public void Dispose()
    {
        // The order matters: no more frames may reach the music, and the task must have stopped
        // adding effects, before either is disposed. Cancelling takes hold between two effects, so
        // Wait can last as long as one recording.
        frames.Dispose();
        ending.Cancel();
        preparing.Wait();
        music?.Dispose();
        foreach (var voices in effects.Values) voices.Dispose();
        if (Raylib.IsAudioDeviceReady()) Raylib.CloseAudioDevice();
        ending.Dispose();
    }

    void KeepMusicGoing()
    {
        frame++;
        if (!wantsMusic || music is not { } band) return;
        // Goes 4 % of the remaining way in each frame, so half of any change is done after about
        // 17 frames.
        presence += ((greatMoment is { IsPlaying: true } ? Background : 1) - presence) * 0.04f;
        band.GoOn(Muted ? 0 : MusicVolume * presence);
    }

    void Silence()
    {
        foreach (var voices in effects.Values) voices.Silence();
    }

    void Prepare()
    {
        AlsaLog.Silence();
        Raylib.InitAudioDevice();
        // Without a device the dictionary stays empty and music null, and the game runs on in
        // silence.
        if (!Raylib.IsAudioDeviceReady()) return;
        music = new();
        // One track and one tape serve all effects in turn, so they cannot be recorded side by
        // side.
        var (track, tape) = (new Track(Effect.Longest, new Random()), Effect.NewTape());
        foreach (var (name, effect) in Effects.All)
            if (!ending.IsCancellationRequested) effects[name] = new(effect, track, tape);
    }
}
