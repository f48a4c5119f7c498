using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The part of the wheel that turns: its fields with their prizes. At a rotation of 0 the first is on top.</summary>
sealed class RaffleDisc : UiNode
{
    /// <summary>Seconds in which its lights change.</summary>
    public const float Swelling = 0.3f;

    const float PrizeSize = 0.158f, PrizeFrom = 0.075f; // shares of its side

    static readonly Rgba Shade = Rgba.Of(0x8A6A78);

    readonly float side;
    readonly Picture ground;
    UiNode[] prizes = [];

    public RaffleDisc(float side)
    {
        Size = new(this.side = side);
        ground = Add(new Picture("Flat.Wheel", side));
        Highlight = Add(new Picture("Flat.Wheel.Slot", side) { Alpha = 0, Tint = Rgba.Of(0xFFE27A) });
    }

    /// <summary>The light on the field that has won.</summary>
    public Picture Highlight { get; }

    public void SetPrizes(IReadOnlyList<PrizeFace> faces)
    {
        foreach (var prize in prizes) prize.Destroy();
        prizes = [.. faces.Select((face, slot) => Add(new UiNode
        {
            Anchor = Anchor.Fill,
            Rotation = new(0, 0, slot * 360f / faces.Count),
            Children =
            {
                new Column
                {
                    Anchor = Anchor.Top, Margin = new(0, side * PrizeFrom, 0, 0), Align = Align.Centre, Spacing = -side * 0.012f,
                    Children = { new Picture(face.Icon, side * PrizeSize), new Label(face.Amount,
                        new TextStyle(side * 0.056f) { Outline = Rgba.Of(0x5A2430), OutlineWidth = 0.2f }) },
                },
            },
        }))];
    }

    /// <summary>The others fall into the shade, and it swells.</summary>
    public void ShowWon(int slot)
    {
        Highlight.Rotation = new(0, 0, slot * 360f / prizes.Length);
        ground.TintTo(Shade, Swelling);
        for (var i = 0; i < prizes.Length; i++)
            if (i != slot)
                prizes[i].FadeTo(0.35f, Swelling);
        prizes[slot].Children[0].ScaleTo(1.22f, Swelling).Ease(Ease.OutBack);
    }

    /// <summary>Its picture, for whoever hands it over.</summary>
    public Picture PictureOf(int slot) => (Picture)prizes[slot].Children[0].Children[0];

    public void PlayBetterPrizes()
    {
        for (var slot = 0; slot < prizes.Length; slot++)
        {
            var prize = prizes[slot].Children[0];
            prize.Scale = new(0.4f);
            prize.ScaleTo(1, 0.45f).Ease(Ease.OutBack).Delay(slot * 0.05f);
        }
    }

    public void Calm()
    {
        ground.TintTo(Rgba.White, Swelling);
        foreach (var prize in prizes)
        {
            prize.FadeTo(1, Swelling);
            prize.Children[0].ScaleTo(1, Swelling);
            prize.Children[0].Alpha = 1;
        }
    }
}
