using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Frame;

/// <summary>
/// A truck on its way to the yard. At launch it drives as far as the game has come; between two levels it only looks in
/// from the side.
/// </summary>
public sealed class LoadingScreenView : Box, ILoadingScreenView
{
    const float AppearSeconds = 0.3f, FadeSeconds = 0.8f, FinishSeconds = 0.3f, SecondsPerDot = 0.2f;
    const float RoadHeight = 270, PeekSeconds = 0.5f;
    const int Dots = 3;

    readonly UiNode truck, launch;
    readonly Slider progressBar;
    readonly Label progressBarText;
    float targetProgress;
    double lastUpdateTime;
    TimeSpan lastFrame;
    int dotsCount;

    public LoadingScreenView(UiTree tree)
    {
        Name = "Loading";
        Anchor = Anchor.Fill;
        Gradient = LoadingPoster.Sky;
        Add(LoadingPoster.Valley());
        truck = Add(LoadingPoster.Truck());
        truck.Anchor = Anchor.Bottom;
        launch = Add(new UiNode
        {
            Anchor = Anchor.Fill,
            Children =
            {
                new Label("Dazidiro", new(190) { OutlineWidth = 0.3f, Outline = Rgba.Of(0x1E2A4A) })
                {
                    Anchor = Anchor.At(0.5f, 0.3f), Gradient = FourCornerColor.Of(0xFFE27A, 0xF7A02C), Align = Align.Centre,
                },
                (progressBar = new Slider
                {
                    Anchor = Anchor.Bottom, Size = new(860, 56), Position = new(0, -110), Radius = 28, TakesInput = false,
                    Gradient = FourCornerColor.Of(0x2B3A63, 0x1F2B4E), Shadow = SoftShadow.Of(12), OutlineWidth = 5, Outline = Rgba.White,
                    Bar = new Box(FourCornerColor.Of(0xFFD35A, 0xF59E2A), 28),
                }),
                (progressBarText = new Label("", new(44) { OutlineWidth = 0.22f, Outline = Rgba.Of(0x1E2A4A) }) { Anchor = Anchor.Bottom,
                Position = new(0, -40) }),
            },
        });
        Active = false;
        tree[UiLayer.Loading].Add(this);
    }

    public void SetProgress(float progress) => targetProgress = progress;

    /// <summary>At launch there is nothing to cover, so it is there at once.</summary>
    public async Task Show(LoadingScreenType type)
    {
        if (Active || type == LoadingScreenType.None) return;
        Active = Touchable = true;
        Alpha = 1;
        launch.Active = type == LoadingScreenType.Launch;
        progressBarText.Text = LocalizationService.LoadingDots();
        if (launch.Active) return;
        truck.Position = new(-Size.X, -RoadHeight);
        Alpha = 0;
        await this.FadeTo(1, AppearSeconds).Unscaled();
        await Drive(from: -0.7f, to: -0.42f, Ease.OutBack);
    }

    public async Task Hide()
    {
        if (!Active) return;
        if (launch.Active) await progressBar.FillTo(targetProgress, FinishSeconds).Unscaled();
        else await Drive(from: -0.42f, to: 0.8f, Ease.InQuad);
        Touchable = false; // whoever already sees what he wants to do may do it
        await this.FadeTo(0, FadeSeconds).Unscaled();
        Active = false;
    }

    protected override void OnUpdate()
    {
        if (!launch.Active) return;
        var clock = Tree!.Clock;
        if (clock.UnscaledTime > lastUpdateTime + SecondsPerDot)
        {
            lastUpdateTime = clock.UnscaledTime;
            dotsCount = (dotsCount + 1) % (Dots + 1);
            progressBarText.VisibleCharacters = progressBarText.CharacterCount - Dots + dotsCount;
        }
        // Real time: while something loads there are few frames, each of them long.
        progressBar.Value += (targetProgress - progressBar.Value) * (float)Math.Clamp((clock.Monotonic - lastFrame).TotalSeconds, 0, 1);
        lastFrame = clock.Monotonic;
        truck.Position = new((progressBar.Value - 0.5f) * progressBar.Size.X, -RoadHeight);
    }

    /// <summary>Moves the truck; places are screen widths from the middle.</summary>
    Tween Drive(float from, float to, Ease ease)
    {
        truck.Position = new(from * Size.X, -RoadHeight);
        return truck.MoveXTo(to * Size.X, PeekSeconds).Ease(ease).Unscaled();
    }
}
