/*
 * Lays out a fixed number of tiles and moves their numbers when told to. AnimateChange only sets
 * the clocks of a tile back; the movement happens in OnUpdate, frame by frame, for tiles that are
 * active.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What a station does now, a tile for each of its stats.</summary>
public sealed class StatsSummaryComponentView : Row
{
    const int Most = 3;

    public StatsSummaryComponentView()
    {
        (Grow, Spacing) = (1, UiStyle.Gap);
        Stats = [.. Most.TimesSelect(() => new Stat())];
        Children.Add(Stats.Select(stat => stat.Container));
    }

    public IReadOnlyList<Stat> Stats { get; }

    protected override void OnUpdate()
    {
        foreach (var stat in Stats)
            if (stat.Container.Active)
                stat.Update(Tree!.Clock.UnscaledDeltaTime);
    }

    public sealed class Stat
    {
        const float Jump = 15;

        /// <summary>
        /// Above 1, t means rest. It reaches 1 after half a second, while t2, the weight of the
        /// pull, is full after a sixth.
        /// </summary>
        float offset, t = 1, t2;

        public Stat() => Container = new()
        {
            Grow = 1,
            MinHeight = UiStyle.TouchTarget,
            Padding = new(24, 8),
            Spacing = 12,
            Radius = UiStyle.RowRadius,
            Gradient = UiStyle.Row,
            Children = { Label, Text },
        };

        public Row Container { get; }
        public Label Label { get; } = new("", UiStyle.Text) { Grow = 1 };
        public Label Text { get; } = new("", UiStyle.Dark(38));

        /// <summary>The number jumps up and settles again.</summary>
        public void AnimateChange() => t = t2 = 0;

        internal void Update(float seconds)
        {
            if (t > 1) return;
            // The offset chases 1 - t. From rest, with frames of 0.1 s, it goes 0, 0.48, 0.6, so
            // the number stands 0, 7.2 and 9 units up before it sinks back.
            offset += (1 - t - offset) * Math.Clamp(t2, 0, 1);
            Text.Position = new(0, -Jump * offset);
            t2 += 6 * seconds;
            t += 2 * seconds;
            if (t > 1) Text.Position = default;
        }
    }
}
