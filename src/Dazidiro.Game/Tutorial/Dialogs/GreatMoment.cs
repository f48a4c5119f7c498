using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

/// <summary>Dusk falls everywhere but where something works again. It jumps out of the yard, with light, confetti and the shout.</summary>
sealed class GreatMoment : UiNode
{
    const float HeroSize = 660, RayLength = 1500;
    static readonly Vector2 Chimney = new(0.23f, -0.3f); // of the first workshop's picture, from its middle

    static readonly Rgba Night = Rgba.Of(0x14205A), Warm = Rgba.Of(0xFFE08A);

    static readonly ParticleStyle
        Products = new()
        {
            Burst = 9, Lifetime = (1.8f, 2.6f), Size = (130, 180), Spin = 120,
            Speed = (560, 1050), Spread = 230, Drag = 0.5f, Gravity = new(0, 1500),
        },
        Smoke = new()
        {
            Rate = 5, Duration = 0, Lifetime = (1.4f, 2.2f), Size = (60, 110), Speed = (90, 160), Spread = 40,
            Colors = [Rgba.White.Fade(0.9f), Rgba.Of(0xFFF3D0, 0.9f)],
        };

    readonly Shout shout = new(LocalizationService.Localize("Comic.6")) { Anchor = Anchor.Top, Position = new(0, 400) };
    readonly ITweenAnimationView entrance;

    /// <param name="source">Where it stands, in window units.</param>
    /// <param name="thing">Key of the picture of what works again. It is taken from nearly the side from which the yard is seen.</param>
    /// <param name="product">Key of the picture of what it has made.</param>
    public GreatMoment(Vector2 source, string thing, string product)
    {
        (Anchor, Touchable) = (Anchor.Fill, false);
        var confetti = new Particles(Confetti.Style with { Burst = 150, Rate = 30, Duration = 2, Lifetime = (1.8f, 3.4f), Speed = (500, 1900),
            Spread = 150, Drag = 1.1f })
        {
            Position = source, Children = { new Particles(Products with { Picture = product }), new Particles(Smoke) { Position = Chimney * HeroSize } },
        };
        var hero = new Picture(thing, HeroSize) { Position = source - new Vector2(HeroSize / 2) };
        Children.Add([
            new Box(FourCornerColor.Vertical(Night.Fade(0.6f), Night.Fade(0.5f))) { Anchor = Anchor.Fill },
            new UiNode { Position = source, Size = Vector2.Zero, Children = { new RaysImage(RayLength) { Color = Warm.Fade(0.42f) }, Glow(420) } },
            confetti, hero, shout,
        ]);
        entrance = Add(new TweenAnimationView
        {
            TweenData =
            {
                new PlayParticleEffectAnimationTween { Target = confetti, WithChildren = true },
                new ScaleAnimationTween { Target = hero, Values = new() { StartScale = 0.5f, Duration = 0.5f, Ease = Ease.OutBack } },
            },
        });
    }

    public void Play()
    {
        entrance.PlayAnimation();
        shout.Play();
    }

    /// <summary>Light without an edge: a shadow in a warm colour.</summary>
    static Box Glow(float size) =>
        new(Rgba.Clear, size / 2) { Size = new(size), Position = new(-size / 2), Shadow = new(size * 0.8f, Warm.Fade(0.4f)) };
}
