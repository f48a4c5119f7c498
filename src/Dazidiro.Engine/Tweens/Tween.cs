using System.Runtime.CompilerServices;

namespace Dazidiro.Engine.Tweens;

/// <summary>
/// A change over time. It starts by itself with the frame's tweens, unless it is paused or made part of a sequence before.
/// After its end it can be started again; once killed it does nothing any more. Awaiting it waits for either.
/// </summary>
public abstract class Tween
{
    TaskCompletionSource? ending;
    Sequence? sequence;

    protected Tween() => Play();

    /// <summary>Each time it reaches its end, by itself or in a sequence.</summary>
    public event Action? Completed;

    /// <summary>When it is ended for good, by hand or with its owner.</summary>
    public event Action? Killed;

    /// <summary>Seconds of one round, without the delay.</summary>
    public abstract double Duration { get; }

    /// <summary>With delay and all rounds; infinite for an endless one.</summary>
    public double TotalDuration => Loops < 0 && Duration > 0 ? double.PositiveInfinity : Delay + Duration * Math.Abs(Loops);

    /// <summary>Seconds that have been played since the last start, delay included.</summary>
    public double Position { get; private protected set; }

    /// <summary>Seconds before the first round.</summary>
    public float Delay { get; set; }

    /// <summary>Rounds; -1 for ever.</summary>
    public int Loops { get; set; } = 1;
    public LoopType LoopType { get; set; }

    /// <summary>Runs on while the game's time stands still.</summary>
    public bool IsUnscaled { get; set; }

    /// <summary>Speed of its own.</summary>
    public float TimeScale { get; set; } = 1;

    public bool IsPlaying { get; private set; }
    public bool IsKilled { get; private set; }

    internal ITweenOwner? Owner { get; set; }
    internal LinkBehaviour Link { get; set; }

    public void Play()
    {
        if (IsPlaying || IsKilled || sequence is not null) return;
        IsPlaying = true;
        TweenRunner.Add(this);
    }

    public void Pause() => IsPlaying = false;

    /// <summary>From the beginning, delay included: what it moves is put back first.</summary>
    public void Restart()
    {
        if (IsKilled) return;
        Rewind();
        Play();
    }

    /// <summary>Jumps to the end. An endless one ends where its first round does.</summary>
    public void Complete()
    {
        if (IsKilled) return;
        Seek(Loops < 0 ? Delay + Duration : TotalDuration);
        End();
    }

    /// <summary>Ends it for good, where it is or at its end.</summary>
    public void Kill(bool complete = false)
    {
        if (complete) Complete();
        if (IsKilled) return;
        IsKilled = true;
        IsPlaying = false;
        Tell(Killed);
        ending?.TrySetResult();
    }

    public TaskAwaiter GetAwaiter()
    {
        if (IsKilled || !IsPlaying && Position >= TotalDuration) return Task.CompletedTask.GetAwaiter();
        return (ending ??= new()).Task.GetAwaiter();
    }

    internal void Join(Sequence whole)
    {
        if (sequence is not null) throw new InvalidOperationException("A tween can only be part of one sequence");
        if (Loops < 0) throw new InvalidOperationException("An endless tween cannot be part of a sequence: nothing would come after it");
        IsPlaying = false;
        sequence = whole;
    }

    internal void Advance(float seconds)
    {
        if (Owner is { } owner && !Follow(owner)) return;
        var to = Position + seconds * TimeScale;
        Seek(Math.Min(to, TotalDuration));
        if (to >= TotalDuration && !IsKilled) End();
    }

    /// <summary>Moves to a point in time, counted with delay and rounds.</summary>
    internal abstract void Seek(double to);

    /// <summary>Back to the start, silently; what was moved is put back.</summary>
    internal abstract void Rewind();

    internal void TellCompleted() => Tell(Completed);

    internal static void Tell(Action? listeners)
    {
        try
        {
            listeners?.Invoke();
        }
        catch (Exception e)
        {
            MainThread.Report(e);
        }
    }

    bool Follow(ITweenOwner owner)
    {
        if (owner.IsDestroyed) Kill();
        else if (!owner.IsLive)
            switch (Link)
            {
                case LinkBehaviour.KillOnDisable:
                    Kill();
                    break;
                case LinkBehaviour.CompleteOnDisable:
                    Complete();
                    break;
                case LinkBehaviour.PauseOnDisable:
                    return false;
            }
        return IsPlaying;
    }

    void End()
    {
        IsPlaying = false;
        var waiting = ending;
        ending = null;
        TellCompleted();
        waiting?.TrySetResult();
    }
}
