using System.Numerics;
using System.Reactive.Disposables;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>What a heap says beside its head. It is red when the heap throws things.</summary>
sealed class CityCleanupSpeechBubbleView : WorldWidget
{
    /// <summary>So much lower is the mouth of a heap that has given everything away.</summary>
    const float Shrunk = 150;

    /// <summary>Three lines. More would lie behind the bar above, so longer texts become smaller.</summary>
    const float WordsWidth = 300, WordsHeight = 180;

    ITweenDisposable? dialog;

    public CityCleanupSpeechBubbleView(SceneNode heap) : base(ScreenAnchor.Of(heap, new(-13, 14.5f, 0))) => Scale = default;

    /// <param name="text">One line.</param>
    /// <param name="isLoud">It throws things.</param>
    /// <param name="isLast">Nothing is left of it.</param>
    /// <param name="duration">Seconds for which it stays.</param>
    /// <param name="delay">Seconds before it says it.</param>
    public void Say(string text, bool isLoud, bool isLast, float duration, float delay)
    {
        dialog?.Dispose();
        var style = isLoud ? UiStyle.Bright(50) : UiStyle.Dark(46);
        var words = new Label(text, style) { Wraps = true, Width = WordsWidth, Align = Align.Centre };
        words.Height = MathF.Min(words.NaturalHeight(WordsWidth), WordsHeight);
        var bubble = Add(new SpeechBubble(words, Anchor.BottomRight, isLoud ? UiStyle.Red : UiStyle.Panel));
        (Scale, Position) = (default, new(0, isLast ? Shrunk : 0));
        var drift = Position + new Vector2(Random.Shared.Next(-10, -5), Random.Shared.Next(-10, -5));
        dialog = new Sequence().Wait(delay)
            .Append(this.ScaleTo(1, isLoud ? 0.25f : 0.5f).Ease(Ease.OutBack))
            .Join(this.MoveTo(drift, 0.5f).Ease(Ease.InOutSine).Loop(Math.Max(1, (int)(2 * duration)), LoopType.Yoyo))
            .Append(this.ScaleTo(0, 0.2f).Ease(Ease.InQuad)).TieTo(this).ToDisposable();
        dialog.Add(Disposable.Create(bubble.Destroy));
    }

    /// <summary>At once and for good, for pictures.</summary>
    public CityCleanupSpeechBubbleView Saying(string text, bool isLoud)
    {
        Say(text, isLoud, isLast: false, duration: 100, delay: 0);
        return this;
    }
}
