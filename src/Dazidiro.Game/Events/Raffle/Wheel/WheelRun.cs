using Dazidiro.Engine.Tweens;

namespace Dazidiro.Events;

/// <summary>
/// How the wheel comes from where it stands to a field. It swings back, is pushed, runs, gets slower and slower, and at
/// last meets a peg that it can hardly pass, or not at all. Angles are degrees with the clock, times seconds.
/// </summary>
sealed class WheelRun
{
    const float FullSpeed = 720, Back = 8, Push = 0.45f * FullSpeed / 2, Slowing = 2.4f * FullSpeed / 3, ShortestRun = 60;

    readonly List<(float End, float To, Ease Ease)> steps = [];
    readonly float from;

    WheelRun(float from) => this.from = from;

    public float Duration => steps[^1].End;

    /// <summary>Where it stands afterwards.</summary>
    public float To => steps[^1].To;

    /// <param name="from">Where it stands.</param>
    /// <param name="field">That will be on top.</param>
    /// <param name="fields">All that there are.</param>
    /// <param name="luck">From 0 to 1: whether it comes over the last peg, and how long that takes.</param>
    public static WheelRun Full(float from, int field, int fields, float luck)
    {
        var (run, width) = (new WheelRun(from), 360f / fields);
        var to = Next(from - Back + Push + Slowing + ShortestRun, field, fields);
        var (isOver, hesitation) = (luck < 0.7f, 0.15f + luck % 0.35f);
        // It leans on the peg before the field, or on the one behind it.
        var leans = isOver ? to - width / 2 + RafflePointer.Reach * 0.7f : to + width / 2 + RafflePointer.Reach * 0.5f;
        run.Go(from - Back, 0.2f, Ease.OutQuad);
        run.Go(from - Back + Push, 0.45f, Ease.InQuad);
        run.Go(leans - Slowing, (leans - Slowing - run.To) / FullSpeed, Ease.Linear);
        run.Go(leans, 2.4f, Ease.OutCubic);
        run.Go(leans + RafflePointer.Reach * (isOver ? 0.25f : 0.05f), hesitation, Ease.InOutSine);
        run.Go(to, 0.55f, isOver ? Ease.OutBack : Ease.InOutSine);
        return run;
    }

    /// <summary>For whoever does not want to wait.</summary>
    /// <param name="to">Where it was on its way to.</param>
    /// <inheritdoc cref="Full"/>
    public static WheelRun Short(float from, float to, int field, int fields)
    {
        var run = new WheelRun(from);
        run.Go(to - from < 90 ? to : Next(from + ShortestRun, field, fields), 0.5f, Ease.OutCubic);
        return run;
    }

    public float At(float seconds)
    {
        var (start, place) = (0f, from);
        foreach (var (end, to, ease) in steps)
        {
            if (seconds < end) return float.Lerp(place, to, ease.At((seconds - start) / (end - start)));
            (start, place) = (end, to);
        }
        return place;
    }

    void Go(float to, float seconds, Ease ease) => steps.Add(((steps.Count > 0 ? Duration : 0) + seconds, to, ease));

    /// <summary>The first place from there on at which the field is on top.</summary>
    static float Next(float from, int field, int fields)
    {
        var top = -field * 360f / fields;
        return top + MathF.Ceiling((from - top) / 360) * 360;
    }
}
