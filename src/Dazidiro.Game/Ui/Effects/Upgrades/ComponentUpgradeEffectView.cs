using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Makes things sparkle that have just become better.</summary>
public sealed class ComponentUpgradeEffectView : UiNode
{
    static readonly Rgba Core = Rgba.Of(0xFFFDE8);

    static readonly ParticleStyle Upgrade = new()
    {
        Burst = 12, Colors = [UiStyle.Gold, Core, UiStyle.Mint], Size = (10, 22), Speed = (180, 420), Drag = 3, Lifetime = (0.3f, 0.6f),
    };

    static readonly ParticleStyle RankUp = Upgrade with
    {
        Burst = 46, Colors = [UiStyle.Gold, Core, UiStyle.Bad, UiStyle.Mint], Roundness = 0.3f, Spin = 360, Size = (12, 28), Speed = (300, 900),
            Gravity = new(0, 700), Lifetime = (0.7f, 1.4f),
    };

    readonly Particles[] bursts = new Particles[16]; // used in turn: when the first is needed again, it is over, also while an upgrade button is held
    readonly ScreenAnchor[] places = new ScreenAnchor[16]; // of the bursts, which stay with what sparkles while the camera moves
    int nextBurst;

    public ComponentUpgradeEffectView(UiTree tree, IDisposer disposer)
    {
        Anchor = Anchor.Fill;
        Touchable = false;
        for (var i = 0; i < bursts.Length; i++) bursts[i] = Add(new Particles(Upgrade));
        tree[UiLayer.Effects].Add(this).AddTo(disposer);
    }

    public void Play(ScreenAnchor place, ComponentUpgradeEffectType type)
    {
        var burst = bursts[nextBurst];
        places[nextBurst] = place;
        nextBurst = (nextBurst + 1) % bursts.Length;
        burst.Clear();
        burst.Position = FromWindow(place.In(Tree!));
        burst.Style = type switch
        {
            ComponentUpgradeEffectType.Upgrade => Upgrade,
            ComponentUpgradeEffectType.RankUp => RankUp,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
        };
        burst.Play();
    }

    protected override void OnUpdate()
    {
        for (var i = 0; i < bursts.Length; i++)
            if (bursts[i].IsPlaying && places[i].IsThere)
                bursts[i].Position = FromWindow(places[i].In(Tree!));
    }
}
