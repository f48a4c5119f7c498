using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The counter before the stage: turn, triple, level, tickets.</summary>
public sealed class RaffleDesk : Column
{
    static readonly Rgba Dent = Rgba.Of(0x1A1438, 0.6f);

    public RaffleDesk()
    {
        (Gradient, Radius, HasFlatBottom) = (FourCornerColor.Of(0x4A3A78, 0x2A2150), UiStyle.PanelRadius, true);
        (Padding, Spacing, Shadow) = (new(32, 36, 32, 40), 28, UiStyle.PanelShadow);
        TurnButton.Face.Put(new Row
        {
            Height = 76, Radius = 38, Gradient = Rgba.Of(0x1E5A2A, 0.55f), Padding = new(8, 0, 24, 0), Spacing = 6, Align = Align.Centre,
            Children = { new Picture(PictureKeys.Currency(CurrencyType.RngCurrency), 70), Tickets },
        });
        GetTickets.Face.Put(new Picture(PictureKeys.Currency(CurrencyType.RngCurrency), 84));
        GetTickets.Face.Put(new Picture(PictureKeys.Plus, 44));
        var level = new Row { Grow = 1, Align = Align.Centre, Radius = 36, Gradient = Dent, Padding = new(28, 0, 20, 0), Spacing = 12,
            Children = { Level, Upgrade } };
        Children.Add([
            new Row { Spacing = 24, Align = Align.Stretch, Children = { Triple, TurnButton } },
            new Row { Spacing = 20, Align = Align.Stretch, Height = 148, Children = { Crate, level, GetTickets } },
        ]);
    }

    public TripleSwitch Triple { get; } = new();
    public PushButton TurnButton { get; } = new(LocalizationService.Localize("Panel.LuckyWheel.Spin"), ButtonStyle.Green) { Name = "Turn", Grow = 1,
        Height = 176, Face = { TextStyle = UiStyle.Bright(64) } };

    /// <summary>How many there are, and what a turn takes.</summary>
    public Label Tickets { get; } = new("", UiStyle.Bright(46));
    public HorseshoeCrate Crate { get; } = new() { Width = 236 };
    public Label Level { get; } = new("", UiStyle.Bright(46) with { Color = UiStyle.Gold }) { Grow = 1 };
    public HoldButton Upgrade { get; } = new("", ButtonStyle.Yellow, PictureKeys.Currency(CurrencyType.Cash, atEvent: true)) { Name = "Upgrade", Width = 268,
        Height = 108 };
    public PushButton GetTickets { get; } = new("", ButtonStyle.Event_Purple) { Name = "GetTickets", Width = 190 };
}
