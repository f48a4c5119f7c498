using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>How long an offer is still there.</summary>
public sealed class ShopTimerView : TimePill
{
    public ShopTimerView(float size, bool hasClock = true) : base("", size, hasClock) => Active = false;

    /// <summary>Empty for an offer that stays.</summary>
    public string Timer
    {
        set
        {
            Time = value;
            Active = value.Length > 0;
        }
    }
}
