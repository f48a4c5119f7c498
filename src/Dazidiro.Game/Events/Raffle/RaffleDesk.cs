/*
 * Lays out the controls below the wheel in two rows: the triple switch and the spin button, then
 * horseshoes, level and the button for more tickets. The parts are public for the panel's
 * controller to fill and listen to; the desk itself writes just the cost.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>The counter before the stage: turn, triple, level, tickets.</summary>
public sealed class RaffleDesk : Column
{
    /// <summary>
    /// Shared with HorseshoeCrate, whose button has this colour as its ground.
    /// </summary>
    internal static readonly Rgba Dent = Rgba.Of(0x1A1438, 0.6f);

    readonly Label spinCost = new("", UiStyle.Bright(46));

    public RaffleDesk()
    {
        Name = "Desk";
        (Gradient, Radius, HasFlatBottom) = (FourCornerColor.Of(0x4A3A78, 0x2A2150), UiStyle.PanelRadius, true);
        (Padding, Spacing, Shadow) = (new(32, 36, 32, 40), 28, UiStyle.PanelShadow);
        // Given as a function and not as a finished text, so the wording can be asked for again.
        SpinButton.Face.SetText(() => LocalizationService.Localize("Panel.LuckyWheel.Spin"));
        SpinButton.Face.Put(new Row
        {
            Height = 76, Radius = 38, Gradient = Rgba.Of(0x10261C, 0.38f), Padding = new(8, 0, 24, 0), Spacing = 6, Align = Align.Centre,
            Children = { new Picture(PictureKeys.Currency(CurrencyType.RngCurrency), 70), spinCost },
        });
        GetMoreButton.Face.Put(new Picture(PictureKeys.Currency(CurrencyType.RngCurrency), 84));
        GetMoreButton.Face.Put(new Picture(PictureKeys.Plus, 44));
        // The parts with Grow take what the fixed widths leave. On a desk 1080 wide, less 64 of
        // padding, 236, 190 and two gaps of 20, the level gets 550.
        Children.Add([
            new Row { Spacing = 24, Align = Align.Stretch, Children = { MultipleDrawToggle, SpinButton } },
            new Row { Spacing = 20, Align = Align.Stretch, Height = 148, Children = { Horseshoes, RngLevel, GetMoreButton } },
        ]);
    }

    public TripleSwitch MultipleDrawToggle { get; } = new();
    public PushButton SpinButton { get; } = new("") { Name = "Spin", Grow = 1, Height = 176, Face = { TextStyle = UiStyle.Bright(64) } };

    public HorseshoeCrate Horseshoes { get; } = new() { Width = 236 };
    public RngLevelUpComponentView RngLevel { get; } = new() { Grow = 1 };
    public PushButton GetMoreButton { get; } = new("", ButtonStyle.Event_Purple) { Name = "GetTickets", Width = 190 };

    /// <param name="tickets">That there are.</param>
    /// <param name="cost">Of a turn.</param>
    public void ShowCost(int tickets, int cost)
    {
        spinCost.Text = LocalizationService.XOutOfY(tickets, cost);
        // Having just enough counts: 5 tickets for a cost of 5 stay white, 4 turn reddish. This is
        // colour alone and does not switch the button off.
        spinCost.Tint = tickets >= cost ? Rgba.White : Rgba.Of(0xFFB4AA);
    }
}
