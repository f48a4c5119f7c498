/*
 * Builds the card for a lost battle, with the crew as its main picture, a text naming the tired
 * classic, and a button that carries the picture of a box.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The crew drives home, and the way to a stronger one is open.</summary>
sealed class BattleLostCard : HeapCard
{
    /// <param name="tired">The classic that had to rest first.</param>
    public BattleLostCard(IEnumerable<int> crew, string tired, int box) : base(LocalizationService.Localize("CityCleanup.Panel.Lose.Title"), Home(crew))
    {
        // Property initialisers run before the constructor's body, so the button already exists
        // here.
        GetClassics.Add(new Picture(PictureKeys.Box(box), 170) { Anchor = Anchor.Left, Position = new(16, -18) });
        Frame.Body.Children.Add([new Label(LocalizationService.Localize("CityCleanup.Panel.Lose.Description", tired),
            UiStyle.Paragraph with { Size = 40 }) { Align = Align.Centre, Wraps = true, Margin = new(0, 10) }, GetClassics]);
    }

    public PushButton GetClassics { get; } = new(LocalizationService.Localize("CityCleanup.Panel.Lose.Boxes"), ButtonStyle.Green) { Name = "GetClassics",
        Height = 150, Face = { TextStyle = new(44) } };

    /// <summary>
    /// Static, because it is called among the base constructor's arguments, where the instance
    /// can't be used yet.
    /// </summary>
    static Row Home(IEnumerable<int> crew)
    {
        var row = Crew(crew, 296, -70);
        row.Margin = new(0, 0, 0, 52);
        return row;
    }
}
