using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The raffle wheel: its disc with the prizes, the ring of bulbs, and the pointer.</summary>
public sealed class LuckyWheelBoardView : UiNode
{
    public const float Side = 1000;

    const float DiscShare = 0.885f;
    const int Copies = 8;

    /// <summary>Degrees in a frame below which nothing blurs.</summary>
    const float Slow = 1.5f;

    static readonly ParticleStyle Party = Confetti.Style with { Burst = 120, Rate = 60, Duration = 1.2f, Speed = (500, 1500), Spread = 120 };

    readonly RaffleDisc disc = new(Side * DiscShare) { Anchor = Anchor.Centre };
    readonly List<RaffleDisc> trail = [];
    readonly RafflePointer pointer = new() { Anchor = Anchor.Top, Position = new(0, -46) };
    readonly Particles confetti = new(Party) { Anchor = Anchor.Top, Position = new(0, 120), Size = new(200, 4) };

    int fields = 1, won;
    float turn;

    public LuckyWheelBoardView()
    {
        Size = new(Side);
        Add(new Box(Rgba.Clear, Side / 2) { Anchor = Anchor.Fill, Margin = 20, Shadow = new(70, Rgba.Of(0x2A0818, 0.75f)), TakesTouches = false });
        // Fast, it is seen in many places at once, in each as clearly as in the others.
        for (var i = 1; i < Copies; i++) trail.Add(Add(new RaffleDisc(Side * DiscShare) { Anchor = Anchor.Centre, Alpha = 1f / i, Active = false }));
        Children.Add([disc, new Picture("Flat.Wheel.Ring", Side), BulbFlashView, new Picture("Flat.Hub", 190) { Anchor = Anchor.Centre }, pointer, confetti]);
    }

    public LuckyWheelBulbFlashView BulbFlashView { get; } = new(Side);

    /// <summary>A peg has slipped past the pointer. Says how fast: degrees in a frame.</summary>
    public event Action<float>? Ticked;

    /// <summary>Degrees, with the clock.</summary>
    public float Turn
    {
        get => turn;
        set
        {
            var step = value - turn;
            if (pointer.Feel(turn, value, 360f / fields)) Ticked?.Invoke(step);
            turn = value;
            disc.Rotation = new(0, 0, value);
            Blur(MathF.Abs(step) > Slow ? step : 0);
        }
    }

    public void SetPrizes(IReadOnlyList<PrizeFace> faces)
    {
        fields = Math.Max(1, faces.Count);
        foreach (var copy in trail.Append(disc)) copy.SetPrizes(faces);
    }

    /// <summary>Stands still, as when the panel opens.</summary>
    public void Rest(float at)
    {
        turn = at;
        disc.Rotation = new(0, 0, turn);
        Blur(0);
    }

    /// <summary>Forgets its full turns.</summary>
    public void Unwind() => turn %= 360;

    /// <param name="slot">That has won.</param>
    /// <param name="isRare">Hardly anybody wins it.</param>
    public void Celebrate(int slot, bool isRare = false)
    {
        won = slot;
        disc.ShowWon(slot);
        ResetHighlightColor();
        confetti.Style = isRare ? Party with { Burst = 260, Rate = 160, Duration = 2 } : Party;
        confetti.Play();
    }

    /// <summary>Picks the prize up from its field.</summary>
    public Picture TakePrize()
    {
        var prize = disc.PictureOf(won);
        prize.Parent!.Alpha = 0;
        return prize;
    }

    public void Calm()
    {
        disc.Calm();
        SetHighlightCompletelyTransparent();
    }

    /// <summary>The light on the won field goes out.</summary>
    public void SetHighlightCompletelyTransparent() => disc.Highlight.FadeTo(0, RaffleDisc.Swelling);

    /// <summary>It shines again in its own colour.</summary>
    public void ResetHighlightColor() => disc.Highlight.FadeTo(1, RaffleDisc.Swelling);

    /// <summary>The new ones jump up, one after the other.</summary>
    public void PlayBetterPrizes() => disc.PlayBetterPrizes();

    /// <param name="step">Degrees that it has turned since the last frame.</param>
    void Blur(float step)
    {
        disc.Alpha = step == 0 ? 1 : 1f / Copies;
        for (var i = 0; i < trail.Count; i++)
        {
            trail[i].Active = step != 0;
            trail[i].Rotation = new(0, 0, turn - step * 0.18f * (trail.Count - i));
        }
    }
}
