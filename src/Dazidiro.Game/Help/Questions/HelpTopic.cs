/*
 * Lists the topics of the help panel in the order in which they appear. A topic holds only its key
 * and picture; the key also finds both texts, names the question's view and selects the way in
 * HelpGuide, so renaming one means changing all of these together. The first entry is special, as
 * the panel opens with it unfolded and draws the yard below its answer.
 */
namespace Dazidiro.Help;

/// <summary>What players ask. Both texts have its key: Help.{Key}.Question and Help.{Key}.Answer.</summary>
public sealed record HelpTopic(string Key, string Picture)
{
    /// <summary>First what a supporter hears first.</summary>
    public static readonly IReadOnlyList<HelpTopic> All =
    [
        new("Upgrade", PictureKeys.Up),
        new("Hold", PictureKeys.Hand),
        new("Ideas", PictureKeys.Currency(CurrencyType.InvestmentCurrency)),
        new("Away", PictureKeys.Clock),
        new("WornTruck", PictureKeys.Wrench),
        new("Managers", PictureKeys.Managers),
        new("Copies", PictureKeys.AnyCard),
        new("Workers", PictureKeys.Worker),
        new("Classics", PictureKeys.Classics),
        new("NextYard", PictureKeys.Map),
        new("OldYard", PictureKeys.Yard(LevelId.Dazidiro_0)),
        new("Marbles", PictureKeys.Currency(CurrencyType.Premium)),
        new("Money", PictureKeys.Coins),
        new("Commercials", PictureKeys.QuietForGood),
        new("Fuel", PictureKeys.Currency(CurrencyType.CityCleanupCurrency)),
        new("Heap", PictureKeys.City),
        new("Event", PictureKeys.Event),
        new("Savegame", PictureKeys.Computer),
        new("Notes", PictureKeys.Shield),
        new("Cheese", PictureKeys.Cheese),
    ];

    /// <summary>
    /// Looked up on each read; the key "Fuel" gives the term Help.Fuel.Question.
    /// </summary>
    public string Question => LocalizationService.Localize($"Help.{Key}.Question");
    public string Answer => LocalizationService.Localize($"Help.{Key}.Answer");
}
