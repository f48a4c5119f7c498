using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The large button that cleans, how many rounds it pays for, and beside it the heap at the end of the corner.</summary>
sealed class CityCleanupPatrolActionComponentView : Row
{
    readonly StepTabs steps = new();
    Tween? shake;

    public CityCleanupPatrolActionComponentView()
    {
        (Spacing, Align) = (20, Align.End);
        CleanupButton.KnownAs(ArrowLocation.CityCleanupCleanButton);
        CleanupButton.Face.Put(new Row { Align = Align.Centre, Spacing = 4,
            Children = { new Picture(PictureKeys.Currency(CurrencyType.CityCleanupCurrency), 84), Fuel } });
        BattleButton.Children.Add([
            CanDefeatBossGlow, new Box(Rgba.White.Fade(0.6f), 22) { Anchor = Anchor.Fill, Margin = new(14, 14, 14, 76), TakesTouches = false }, Heap,
            BattleIdText, DangerNotification,
        ]);
        Children.Add([new Column { Grow = 1, Spacing = 14, Children = { steps, CleanupButton } }, BattleButton]);
    }

    public PushButton CleanupButton { get; } = new(LocalizationService.Localize("CityCleanup.Panel.Patrol.Clean"), ButtonStyle.Green) { Name = "Clean",
        Height = 158, Face = { TextStyle = new(66) } };

    /// <summary>What a press costs.</summary>
    public Label Fuel { get; } = new("", UiStyle.Bright(56));

    public IReadOnlyList<ReactiveButton> StepButtons => steps.Buttons;

    /// <summary>Of the chosen one.</summary>
    public int CleanupStepIndex { set => steps.Index = value; }

    public PushButton BattleButton { get; } = new("", ButtonStyle.Blue) { Name = "Battle", Width = 250, Height = 240 };
    public Picture Heap { get; } = new("", 268) { Anchor = Anchor.Bottom, Position = new(0, -48) };
    public Label BattleIdText { get; } = new("", UiStyle.Bright(48)) { Anchor = Anchor.Bottom, Position = new(0, -16) };

    /// <summary>The heap is the stronger one.</summary>
    public AlertBadge DangerNotification { get; } = new();

    public Box CanDefeatBossGlow { get; } =
        new(Rgba.Clear, 40) { Anchor = Anchor.Fill, Margin = 20, Shadow = new(70, Rgba.Of(0xC8FF9A, 0.95f)), TakesTouches = false };

    /// <summary>As somebody shakes his head: it is too much.</summary>
    public void ShakePrice()
    {
        shake?.Kill(complete: true);
        shake = Fuel.PunchPosition(new(16, 0), 0.5f);
    }
}
