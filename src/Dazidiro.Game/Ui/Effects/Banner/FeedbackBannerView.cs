using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

public sealed class FeedbackBannerView : Box
{
    const float FadeSeconds = 0.3f, VisibleSeconds = 1, SecondsPerLetter = 0.04f, WidestText = 860;

    readonly Label text;
    Tween? banner;

    public FeedbackBannerView() : base(UiStyle.Night, UiStyle.CardRadius)
    {
        Name = "FeedbackBanner";
        Touchable = Active = false;
        Anchor = Anchor.At(0.5f, 0.3f);
        Shadow = UiStyle.CardShadow;
        text = Add(new Label("", UiStyle.Bright(38)) { Wraps = true, Align = Align.Centre, Margin = new(44, 24) });
    }

    /// <summary>For as long as it takes to read it, whatever was there before.</summary>
    public void Show(string message)
    {
        text.Text = message;
        text.Width = MathF.Min(text.PreferredWidth, WidestText);
        banner?.Kill();
        (Active, Alpha, Scale) = (true, 0, new(0.8f));
        banner = new Sequence()
            .Append(this.FadeTo(1, FadeSeconds))
            .Join(this.ScaleTo(1, FadeSeconds).Ease(Ease.OutBack))
            .Wait(MathF.Max(VisibleSeconds, message.Length * SecondsPerLetter))
            .Append(this.FadeTo(0, FadeSeconds))
            .Call(() => Active = false)
            .Unscaled().TieTo(this);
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
