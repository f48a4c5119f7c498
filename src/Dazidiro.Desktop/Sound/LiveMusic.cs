using Raylib_cs;

namespace Dazidiro.Desktop.Sound;

/// <summary>
/// The band plays live, beside the main thread and some bars ahead of what is heard: slow frames do no harm, and it takes next to
/// no memory. While the music is off, the band rests.
/// </summary>
sealed unsafe class LiveMusic : IDisposable
{
    readonly ValleyTune tune = new();
    readonly float[] nextBar = new float[ValleyTune.BarLength * 2];
    readonly AudioStream stream;
    Task playing;

    public LiveMusic()
    {
        Raylib.SetAudioStreamBufferSizeDefault(ValleyTune.BarLength); // it holds two of them
        stream = Raylib.LoadAudioStream(Track.Rate, sampleSize: 32, channels: 2);
        Raylib.PlayAudioStream(stream);
        playing = PlayNextBar();
    }

    /// <summary>To be called in every frame.</summary>
    public void GoOn(float volume)
    {
        Raylib.SetAudioStreamVolume(stream, volume);
        if (volume <= 0)
        {
            Raylib.PauseAudioStream(stream);
            return;
        }
        if (!Raylib.IsAudioStreamPlaying(stream)) Raylib.ResumeAudioStream(stream);
        if (!playing.IsCompletedSuccessfully || !Raylib.IsAudioStreamProcessed(stream)) return;
        fixed (float* samples = nextBar) Raylib.UpdateAudioStream(stream, samples, ValleyTune.BarLength);
        playing = PlayNextBar();
    }

    public void Dispose()
    {
        playing.Wait();
        Raylib.UnloadAudioStream(stream);
    }

    Task PlayNextBar() => Task.Run(() => tune.PlayBar(nextBar));
}
