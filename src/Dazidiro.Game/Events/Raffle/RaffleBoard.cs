using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The part of the wheel that turns: eight fields with their prizes. At a rotation of 0 the first is on top.</summary>
public sealed class RaffleBoard : UiNode
{
    const float PrizeSize = 0.158f, PrizeFrom = 0.075f; // shares of its side

    readonly Picture ground, lit;
    readonly UiNode[] prizes;

    public RaffleBoard(IReadOnlyList<PrizeFace> prizes, float side)
    {
        Size = new(side);
        ground = Add(new Picture("Flat.Wheel", side));
        lit = Add(new Picture("Flat.Wheel.Slot", side) { Active = false });
        this.prizes = [.. prizes.Select((prize, slot) => Add(new UiNode
        {
            Anchor = Anchor.Fill,
            Rotation = new(0, 0, slot * 360f / prizes.Count),
            Children =
            {
                new Column
                {
                    Anchor = Anchor.Top, Position = new(0, side * PrizeFrom), Align = Align.Centre, Spacing = -side * 0.012f,
                    Children = { new Picture(prize.Icon, side * PrizeSize), new Label(prize.Amount,
                        new TextStyle(side * 0.056f) { Outline = Rgba.Of(0x5A2430), OutlineWidth = 0.2f }) },
                },
            },
        }))];
    }

    /// <summary>The others fall into the shade, and it swells.</summary>
    public int? Won
    {
        set
        {
            ground.Tint = value is null ? Rgba.White : Rgba.Of(0x8A6A78);
            lit.Active = value is not null;
            for (var slot = 0; slot < prizes.Length; slot++) prizes[slot].Alpha = value is null || slot == value ? 1 : 0.35f;
            if (value is not { } won) return;
            lit.Rotation = new(0, 0, won * 360f / prizes.Length);
            lit.Tint = Rgba.Of(0xFFE27A);
            prizes[won].Children[0].Scale = new(1.22f);
        }
    }
}
