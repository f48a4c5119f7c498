namespace Dazidiro.Engine.Tweens;

/// <summary>Tweens, pauses and calls on one line of time. Sequences can be parts of sequences.</summary>
public sealed class Sequence : Tween
{
    const double Moment = 1e-9; // what sums of times may be off

    readonly List<Step> steps = []; // in order of time
    double duration, previousStart, round;

    public override double Duration => duration;

    /// <summary>After everything so far.</summary>
    public Sequence Append(Tween tween) => Insert(duration, tween);

    /// <summary>Together with what was added last.</summary>
    public Sequence Join(Tween tween) => Insert(previousStart, tween);

    public Sequence Insert(double at, Tween tween)
    {
        tween.Join(this);
        return Add(new(at, tween, null), tween.TotalDuration);
    }

    /// <summary>Nothing for so many seconds.</summary>
    public Sequence Wait(double seconds)
    {
        previousStart = duration;
        duration += seconds;
        return this;
    }

    public Sequence Call(Action action) => InsertCall(duration, action);

    public Sequence InsertCall(double at, Action action) => Add(new(at, null, action), 0);

    internal override void Seek(double to)
    {
        Position = to;
        if (to < Delay) return;
        var isEnd = to >= TotalDuration;
        var target = isEnd ? Loops - 1 : Math.Floor((to - Delay) / duration);
        while (round < target && !IsKilled)
        {
            PlayTo(duration);
            round++;
            if (LoopType != LoopType.Yoyo) RewindSteps();
        }
        PlayTo(isEnd ? duration : Math.Clamp(to - Delay - round * duration, 0, duration));
    }

    internal override void Rewind()
    {
        RewindSteps();
        Position = round = 0;
    }

    Sequence Add(Step step, double length)
    {
        var index = steps.Count;
        while (index > 0 && steps[index - 1].At > step.At) index--;
        steps.Insert(index, step);
        previousStart = step.At;
        duration = Math.Max(duration, step.At + length);
        return this;
    }

    /// <param name="time">Within the round; on the way back of a yoyo it counts from the end.</param>
    void PlayTo(double time)
    {
        if (LoopType == LoopType.Yoyo && round % 2 == 1)
        {
            for (var i = steps.Count - 1; i >= 0; i--) steps[i].PlayBackTo(duration - time);
            return;
        }
        // A call may kill the sequence.
        for (var i = 0; i < steps.Count && steps[i].At <= time + Moment && !IsKilled; i++) steps[i].PlayTo(time);
    }

    void RewindSteps()
    {
        // Backwards, so that a thing moved twice ends up where the first step found it.
        for (var i = steps.Count - 1; i >= 0; i--) steps[i].Rewind();
    }

    sealed class Step(double at, Tween? tween, Action? call)
    {
        bool isDone;

        public double At => at;

        public void PlayTo(double time)
        {
            if (isDone) return;
            isDone = tween is null || time - at >= tween.TotalDuration - Moment;
            if (tween is null) Tell(call);
            else if (!isDone) tween.Seek(Math.Max(time - at, 0));
            else
            {
                tween.Seek(tween.TotalDuration);
                tween.TellCompleted();
            }
        }

        public void PlayBackTo(double time)
        {
            if (time - at >= (tween?.TotalDuration ?? 0) && time > at) return;
            isDone = false;
            tween?.Seek(Math.Max(time - at, 0));
        }

        public void Rewind()
        {
            isDone = false;
            tween?.Rewind();
        }
    }
}
