using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Over a station: its price while it is locked, its level from then on. It turns green when the player can afford the next step.</summary>
public sealed class StationSign : WorldWidget
{
    /// <summary>How much it grows near the eye: less than the building, which it must not cover.</summary>
    public const float NearGrowth = 0.35f;

    /// <summary>From the eye, at which it has its own size.</summary>
    public const float EyeDistance = 550;

    public const float LevelHeight = 64;

    const float AsleepHeight = 3; // units over the ground: a price lies on its own station, not before the one behind
    const float PriceHeight = 92, Hop = 26, HopSeconds = 0.9f;
    const float DearScale = 0.8f; // what cannot be paid yet steps back

    readonly Row level, price;
    readonly Picture upgradeArrow = new(PictureKeys.Up, 40), secondArrow = new(PictureKeys.Up, 40) { Position = new(0, -15) }, coin = new(null, 56), worker = new(PictureKeys.Worker, 56);
    readonly Label levelText = new("", UiStyle.Dark(36)), priceText = new("", UiStyle.Bright(42));
    bool isAffordable;
    Tween? jump;

    readonly ScreenAnchor above, asleep;

    /// <param name="station">The node of the station.</param>
    /// <param name="place">Above its roof.</param>
    /// <param name="name">By which it is found.</param>
    public StationSign(SceneNode station, SceneNode place, string name) : base(ScreenAnchor.Of(place))
    {
        (above, asleep) = (Pin, ScreenAnchor.Of(station, new(0, AsleepHeight, 0)));
        (FullSizeAt, Growth) = (EyeDistance, NearGrowth);
        Button = Add(new ReactiveButton(Rgba.Clear) { Name = name, Anchor = Anchor.Bottom });
        level = new() { Height = LevelHeight, MinWidth = 110, Padding = new(20, 0), Spacing = 4, Justify = Align.Centre, Radius = LevelHeight / 2, Shadow = UiStyle.PillShadow, TakesTouches = false, Children = { worker, upgradeArrow, levelText } };
        price = new() { Height = PriceHeight, MinWidth = 160, Padding = new(26, 0), Spacing = 10, Justify = Align.Centre, Radius = UiStyle.CardRadius, Shadow = UiStyle.CardShadow, Outline = Rgba.White, OutlineWidth = 5, TakesTouches = false, Children = { coin, priceText } };
        Button.Children.Add([level, price]);
        upgradeArrow.Add(secondArrow);
        (CanUpgrade, CanUpgrade10Times, CanAssignWorker) = (false, false, false);
    }

    /// <summary>Does the same as the station itself.</summary>
    public ReactiveButton Button { get; }

    public bool IsUnlocked { set => (price.Active, level.Active, Pin) = (!value, value, value ? above : asleep); }

    public int Level
    {
        set => levelText.Text = value.ToString(LocalizationService.Culture);
    }

    public bool CanUpgrade
    {
        set
        {
            upgradeArrow.Active = value;
            level.Gradient = value ? UiStyle.Green : UiStyle.Row;
            levelText.Style = value ? UiStyle.Bright(36) : UiStyle.Dark(36);
        }
    }

    /// <summary>It gets a second arrow.</summary>
    public bool CanUpgrade10Times
    {
        set
        {
            secondArrow.Active = value;
            upgradeArrow.Position = new(0, value ? 8 : 0);
        }
    }

    /// <summary>A place is free here, and somebody to fill it.</summary>
    public bool CanAssignWorker { set => worker.Active = value; }

    public bool CanUnlock
    {
        set
        {
            isAffordable = value;
            price.Gradient = value ? UiStyle.Green : UiStyle.Night;
            price.Scale = new(value ? 1 : DearScale);
        }
    }

    /// <param name="cost">0 for a present.</param>
    /// <param name="currency">Key of its picture.</param>
    public void SetUnlockCost(double cost, string currency)
    {
        (coin.Key, coin.Active) = (currency, cost > 0);
        priceText.Text = cost > 0 ? LocalizationService.CurrencyAmount(cost) : LocalizationService.Localize("Label.Free");
    }

    /// <summary>It has got better.</summary>
    public void PlayUpgradeAnimation()
    {
        jump?.Kill(); // a held button is quicker
        Button.Scale = new(1);
        jump = Button.PunchScale(0.25f, 0.3f, vibrato: 2);
    }

    protected override void OnUpdate()
    {
        // What can be opened hops until somebody does.
        var t = (float)(Tree!.Clock.UnscaledTime / HopSeconds % 1);
        price.Position = new(0, price.Active && isAffordable ? -Hop * MathF.Sin(t * MathF.PI) : 0);
    }
}
