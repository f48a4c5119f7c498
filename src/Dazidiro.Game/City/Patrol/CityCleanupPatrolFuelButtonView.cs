using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Brings fuel: for nothing, for a commercial, or says how long it takes.</summary>
sealed class CityCleanupPatrolFuelButtonView : UiNode
{
    public CityCleanupPatrolFuelButtonView()
    {
        (Height, Name) = (108, "Refill");
        Add(new Row
        {
            Anchor = Anchor.FillLeft, Gradient = UiStyle.Paper, Radius = 34, Shadow = UiStyle.CardShadow, Padding = new(14, 8, 16, 8), Spacing = 8,
            Align = Align.Centre,
            Children = { new Picture(PictureKeys.Currency(CurrencyType.CityCleanupCurrency), 84), FreeButton, AdButton, HeaderText },
        });
    }

    public PushButton FreeButton { get; } = new("", ButtonStyle.Green) { Name = "Free", Width = 132, Height = 88 };
    public RewardedVideoButtonView AdButton { get; } = new(AdLocation.CityCleanupFuel) { Width = 168, Height = 88 };

    /// <summary>When the next refill comes.</summary>
    public Label HeaderText { get; } = new("", UiStyle.Small);

    protected override float MeasureWidth() => Children[0].NaturalWidth;

    /// <param name="free">A refill has come.</param>
    /// <param name="video">There is one for a commercial.</param>
    public void Show(bool free, bool video)
    {
        FreeButton.Active = free;
        AdButton.Active = video && !free;
        HeaderText.Active = !video && !free;
    }
}
