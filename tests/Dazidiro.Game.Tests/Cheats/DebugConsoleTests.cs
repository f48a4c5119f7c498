using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;
using Dazidiro.Testing;

namespace Dazidiro.Cheats.Tests;

public class DebugConsoleTests
{
    readonly IDebugConsole console;
    readonly Weather weather;

    public DebugConsoleTests()
    {
        console = new DebugConsole(new DisposalScope());
        console.Add(weather = new());
    }

    [Fact]
    public void Values_are_set_and_buttons_pressed_by_name()
    {
        console.Run("Weather/Degrees", "12.5");
        console.Run("weather/kind", "rain");
        console.Run("Weather/Is it night", "true");
        console.Run("Weather/Thunder");

        Assert.Equal((12.5, WeatherKind.Rain, true, 1), (weather.Degrees, weather.Kind, weather.IsNight, weather.Claps));
        Assert.Equal(["Is it night=True", "Degrees=12.5", "Kind=Rain", "Claps=1", "Thunder="],
            console.Options.Select(option => $"{option.Name}={option.Read()}"));
    }

    [Theory]
    [InlineData("Weather/Wind", "3", "There is no cheat \"Weather/Wind\"")]
    [InlineData("Weather/Kind", "soup", "Weather/Kind cannot be \"soup\", only Sun, Rain")]
    [InlineData("Weather/Degrees", "41", "Weather/Degrees cannot be \"41\"")]
    [InlineData("Weather/Claps", "4", "Weather/Claps can only be read")]
    public void What_cannot_be_is_said(string path, string value, string message) =>
        Assert.Equal(message, Assert.Throws<FormatException>(() => console.Run(path, value)).Message);

    [Theory]
    [InlineData(CheatSearchType.CategoryOrCheatName, "", 5)]
    [InlineData(CheatSearchType.CategoryOrCheatName, "weat", 5)]
    [InlineData(CheatSearchType.CheatName, "weat", 0)]
    [InlineData(CheatSearchType.CheatName, "DEG", 1)]
    [InlineData(CheatSearchType.CategoryName, "DEG", 0)]
    public void A_search_finds_names_and_categories(CheatSearchType type, string term, int found) =>
        Assert.Equal(found, console.Options.Count(new CheatSearch(term, type).IsMatch));

    [Fact]
    public async Task A_tester_opens_the_console_finds_a_cheat_and_presses_it()
    {
        await using var game = PlayedGame.Start();
        var input = game.Resolve<UserInput>();
        var shop = game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.Shop];

        PressF1();
        game.Tap("Cheats/Search");
        foreach (var letter in "unlockable") input.Type(letter);
        game.Run(FrameLoop.LengthOf(2));
        Assert.Equal(3, game.Resolve<UiTree>()[UiLayer.Debug].GetAll<ConsoleOptionRow>().Count());
        game.Tap("Cheats/Unlock");

        Assert.True(shop.IsUnlocked.Value);
        game.Cheat("Debug/Toggle Debug UI");
        PressF1();
        game.Tap("Cheats/Search"); // it is back as it was
        PressF1();
        Assert.Null(game.Resolve<UiTree>().Find("Cheats"));

        void PressF1()
        {
            input.PressKey(Key.F1);
            game.Run(FrameLoop.LengthOf(2));
        }
    }

    enum WeatherKind { Sun, Rain }

    [ColorCategory("Weather", CategoryColors.Feature)]
    sealed class Weather : ICheatContainer
    {
        [Sort(2), Range(-40, 40)] public double Degrees { get; set; }
        [Sort(3)] public WeatherKind Kind { get; set; }
        [Sort(1), DisplayName("Is it night")] public bool IsNight { get; set; }
        [Sort(4)] public int Claps { get; private set; }
        [Sort(5)] public void Thunder() => Claps++;
    }
}
