using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What a locked station costs. It hops as long as the player can pay, until he does.</summary>
public sealed class StationUnlockView : Row
{
    const float PriceHeight = 92, Hop = 26, HopSeconds = 0.9f;
    const float DearScale = 0.8f; // what cannot be paid yet steps back

    readonly Picture coin = new(null, 56);
    readonly Label costText = new("", UiStyle.Bright(42));
    bool isAffordable;

    public StationUnlockView()
    {
        (Height, MinWidth, Padding, Spacing, Justify) = (PriceHeight, 160, new(26, 0), 10, Align.Centre);
        (Radius, Shadow, Outline, OutlineWidth, TakesTouches) = (UiStyle.CardRadius, UiStyle.CardShadow, Rgba.White, 5, false);
        Children.Add([coin, costText]);
    }

    /// <summary>It stands still under the finger.</summary>
    public bool IsPointedAt { private get; set; }

    public bool CanUnlock
    {
        set
        {
            isAffordable = value;
            Gradient = value ? UiStyle.Green : UiStyle.Night;
            Scale = new(value ? 1 : DearScale);
        }
    }

    /// <param name="cost">0 for a present.</param>
    /// <param name="currency">Key of its picture.</param>
    public void SetUnlockCost(double cost, string currency)
    {
        (coin.Key, coin.Active) = (currency, cost > 0);
        costText.Text = cost > 0 ? LocalizationService.CurrencyAmount(cost) : LocalizationService.Localize("Label.Free");
    }

    protected override void OnUpdate()
    {
        var t = (float)(Tree!.Clock.UnscaledTime / HopSeconds % 1);
        Position = new(0, isAffordable && !IsPointedAt ? -Hop * MathF.Sin(t * MathF.PI) : 0);
    }
}
