/*
 * Builds the card that offers an exhausted crew two ways to go on, side by side: half of its
 * strength for a commercial, or all of it for premium currency.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The crew has nothing left: it may go on once, with half of its strength or all of it.</summary>
sealed class BattleRetryCard : HeapCard
{
    public BattleRetryCard(int corner, string says, IReadOnlyList<int> crew, string price)
        : base(LocalizationService.Localize("CityCleanup.Panel.Continue.Title"), new Picture(ModelKeys.Heap(corner), 560), says)
    {
        // Made here and not in an initialiser, because it needs the price; it must exist before
        // the row below takes it in.
        RestoreFullButton = new(price, ButtonStyle.Green, PictureKeys.Currency(CurrencyType.Premium)) { Name = "WithAll", Height = 132, HasPrice = true };
        Frame.Body.Add(new Row { Spacing = 20, Children = { Option(UiStyle.Amber, 0.5f, RestoreHalfButton), Option(UiStyle.Green, 1, RestoreFullButton) } });

        // The strength sets both the bar's fill and its text: 0.5 reads "50%" and 1 reads "100%".
        Column Option(FourCornerColor colour, float strength, UiNode button) =>
            Tile(UiStyle.Row, Crew(crew, 118, -30), new ProgressBar(colour, 40) { Value = strength, Text = $"{strength:0%}" }, button);
    }

    public RewardedVideoButtonView RestoreHalfButton { get; } = new(AdLocation.CityCleanupExtraLives, "WithHalf")
    {
        Height = 132, OverwriteAvailableButtonText = LocalizationService.Localize("CityCleanup.Panel.Continue.Half"),
    };
    public PushButton RestoreFullButton { get; }
}
