using System.Drawing;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>
/// What lies over the junkyard all the time. The counters stay in front of panels, which leave the upper
/// <see cref="CountersHeight"/> units to them; the bar below is covered.
/// </summary>
public sealed class MainHudView : UiNode
{
    public const float CountersHeight = 118, NavigationHeight = 148;

    /// <summary>What the yard earns hangs so far below the counters, in front of panels, too.</summary>
    public const float IncomeTagHeight = 34;

    const float StepBackSeconds = 0.15f;

    readonly List<RectangleF> cards = [], spoken = []; // of open panels, and of those who explain something
    readonly Box bar;

    public MainHudView()
    {
        Name = "Hud";
        Anchor = Anchor.Fill;
        Navigation = new Row { Anchor = Anchor.Top, Height = NavigationHeight, Align = Align.End };
        Children.Add([
            bar = new Box(FourCornerColor.Of(0x2F3B66, 0x1B2547)) { Anchor = Anchor.Bottom, Shadow = UiStyle.CardShadow, Children = { Navigation } },
            MissionsCollection = new Column { Anchor = Anchor.TopLeft, Position = new(UiStyle.ScreenMargin, 172), Spacing = UiStyle.Gap, Align = Align.Start },
            Side = new Column { Anchor = Anchor.TopRight, Position = new(-UiStyle.ScreenMargin, 150), Spacing = UiStyle.Gap, Align = Align.End },
            Counters = new Row { Position = new(UiStyle.ScreenMargin, 28), Spacing = 18, Align = Align.Start, Lifted = UiLayer.Panels },
        ]);
    }

    /// <summary>Left top, in front of panels.</summary>
    public Row Counters { get; }

    /// <summary>Below them: what there is to do.</summary>
    public Column MissionsCollection { get; }

    /// <summary>Those parts of it that a high panel would cut. Whoever speaks about jobs makes way himself.</summary>
    public List<UiNode> Jobs { get; } = [];

    /// <summary>Small buttons, down the right side.</summary>
    public Column Side { get; }

    /// <summary>Among them, in one place whatever comes and goes below: what leads to an event, the season, the post.</summary>
    public Column Places { get; } = new() { Spacing = UiStyle.Gap, Align = Align.End };

    /// <summary>Large ones, along the bottom.</summary>
    public Row Navigation { get; }

    /// <summary>Whether a panel lies over a part of the place, in the window. See <see cref="PanelView.OpenCards"/>.</summary>
    public bool IsCut(RectangleF place) => IsCut(place, cards);

    // In a wide window the bar is no wider than on a phone, and its lower corners lie outside.
    protected override void OnUpdate()
    {
        bar.Width = UiStyle.FullWidth(Size.X);
        bar.Radius = bar.Width < Size.X ? UiStyle.PanelRadius : 0;
        var below = bar.Radius + Tree!.Insets.Bottom / Tree.Scale;
        bar.Height = NavigationHeight + below;
        bar.Position = new(0, below);
        cards.Clear();
        foreach (var panel in Tree[UiLayer.Panels].Children)
            if (panel is PanelView view)
                foreach (var card in view.OpenCards)
                    if (card.IsLive) cards.Add(card.WindowBounds);
        spoken.Clear();
        foreach (var part in Tree[UiLayer.Tutorial].Children)
            foreach (var page in part.Children)
                if (page is IHudSpeaker { SpokenCard: { } card }) spoken.Add(card.WindowBounds);
        foreach (var job in Jobs) Show(job, !IsCut(job.WindowBounds, cards));
        foreach (var place in Places.Children) Show(place, !IsHidden(place));
        foreach (var offer in Side.Children)
            if (offer != Places) Show(offer, !IsHidden(offer));
    }

    static bool IsCut(RectangleF place, List<RectangleF> cards)
    {
        foreach (var card in cards)
            if (card.IntersectsWith(place)) return true;
        return false;
    }

    bool IsHidden(UiNode button) => IsCut(button.WindowBounds, cards) || IsCut(button.WindowBounds, spoken);

    void Show(UiNode button, bool isShown)
    {
        var step = Tree!.Clock.UnscaledDeltaTime / StepBackSeconds;
        (button.Touchable, button.Alpha) = (isShown, Math.Clamp(button.Alpha + (isShown ? step : -step), 0, 1));
    }
}
