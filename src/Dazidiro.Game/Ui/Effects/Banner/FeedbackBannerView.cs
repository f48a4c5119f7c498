/*
 * Shows one line of text in a box that fades in, stays long enough to be read and fades out. The
 * controller adds a single view to the effects layer and passes each text from the model to Show.
 * Show fits the width and the reading time to the text, then plays the one sequence built in the
 * constructor.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using static Dazidiro.Ui.AnimationCombinationType;

namespace Dazidiro.Ui;

public sealed class FeedbackBannerView : Box
{
    const float FadeSeconds = 0.3f, VisibleSeconds = 1, SecondsPerLetter = 0.04f, WidestText = 860;

    readonly Label text;
    /// <summary>
    /// Kept in a field because it is the one step whose length differs from text to text.
    /// </summary>
    readonly IntervalAnimationTween reading = new();
    readonly ITweenAnimationView appearance;

    public FeedbackBannerView() : base(UiStyle.Night, UiStyle.CardRadius)
    {
        Name = "FeedbackBanner";
        // Starts hidden, and the last step of the sequence hides it again; touches go through to
        // what lies below.
        Touchable = Active = false;
        Anchor = Anchor.At(0.5f, 0.3f);
        Shadow = UiStyle.CardShadow;
        text = Add(new Label("", UiStyle.Bright(38)) { Wraps = true, Align = Align.Centre, Margin = new(44, 24) });
        // Fade and growth run together for 0.3 s, then comes the reading time, then 0.3 s of
        // fading out.
        appearance = Add(new TweenAnimationView
        {
            TweenData =
            {
                new FadeCanvasGroupAnimationTween { Target = this, Values = new() { Duration = FadeSeconds } },
                { JoinPrevious, new ScaleAnimationTween { Target = this, Values = new() { StartScale = 0.8f, Duration = FadeSeconds, Ease = Ease.OutBack } } },
                reading,
                new FadeCanvasGroupAnimationTween { Target = this, Values = new() { StartAlpha = 1, EndAlpha = 0, Duration = FadeSeconds } },
                new ToggleGameObjectAnimationTween { Target = this, FinalState = false },
            },
        });
    }

    /// <summary>For as long as it takes to read it, whatever was there before.</summary>
    public void Show(string message)
    {
        text.Text = message;
        // Needs the new text in place, since the preferred width follows from it. A short text
        // gets a narrow box; a long one stops at 860 and wraps.
        text.Width = MathF.Min(text.PreferredWidth, WidestText);
        // Up to 25 letters get the full second; 50 letters get 50 * 0.04 = 2 s, which makes 2.6 s
        // with both fades.
        reading.Duration = MathF.Max(VisibleSeconds, message.Length * SecondsPerLetter);
        appearance.PlayAnimation();
    }
}

public sealed class FeedbackBannerController(IFeedbackBannerModel model, UiTree tree, IDisposer disposer) : IInitializable
{
    public void Initialize()
    {
        var view = tree[UiLayer.Effects].Add(new FeedbackBannerView()).AddTo(disposer);
        model.OnShowBanner.Subscribe(view.Show).AddTo(disposer);
    }
}
