using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>A card before or after a battle. Whoever looks over its edge tells the news before anybody reads.</summary>
abstract class HeapCard : Column
{
    const float CardWidth = 940, Overlap = 96, HeroDelay = 0.15f, HeroSeconds = 0.35f;

    readonly UiNode hero;

    protected HeapCard(string title, UiNode hero, string says = "", bool isGlad = false)
    {
        (Anchor, Width, Spacing) = (Anchor.Centre, CardWidth, -Overlap);
        Frame = new(title);
        this.hero = hero;
        hero.AlignSelf = Align.Centre;
        if (isGlad) Add(new RaysImage(680) { Anchor = Anchor.Top, Position = new(0, 320), Color = Rgba.Of(0xFFF3B0, 0.75f) });
        Children.Add([hero, Frame]);
        if (says.Length > 0)
            Add(new SpeechBubble(new(says, UiStyle.Dark(44)) { Wraps = true, Width = 290, Align = Align.Centre }) { InLayout = false,
                Anchor = Anchor.TopLeft, Position = new(-10, -60) });
    }

    public PanelFrame Frame { get; }

    /// <summary>Where its figure comes from, as it appears.</summary>
    protected virtual Vector2 HeroFrom => new(0, 150);

    /// <summary>The figure comes up behind the card.</summary>
    public virtual void Appear()
    {
        hero.Position = HeroFrom;
        hero.MoveTo(default, HeroSeconds).Delay(HeroDelay).Ease(Ease.OutBack).Unscaled();
    }

    protected static Row Crew(IEnumerable<int> classics, float size, float spacing) =>
        new() { Justify = Align.Centre, Spacing = spacing, Children = { classics.Select(id => new Picture(PictureKeys.Classic(id), size)) } };

    /// <summary>One of two things side by side.</summary>
    protected static Column Tile(FourCornerColor ground, params UiNode[] content) =>
        new() { Grow = 1, Width = 1, Spacing = 16, Padding = new(22, 16, 22, 22), Radius = UiStyle.CardRadius, Gradient = ground,
            Shadow = UiStyle.CardShadow, Children = { content } };
}
