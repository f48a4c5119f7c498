using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using Dazidiro.Cheats;

namespace Dazidiro.Game.Tests.Cheats;

public class DebugConsoleTests
{
    readonly DisposalScope scope = new();
    readonly IDebugConsole console;
    readonly Weather weather;

    public DebugConsoleTests()
    {
        console = new DebugConsole(scope);
        console.Add(weather = new(scope));
    }

    [Fact]
    public void Values_are_set_and_buttons_pressed_by_name()
    {
        console.Run("Weather/Degrees", "12.5");
        console.Run("weather/kind", "rain");
        console.Run("Weather/Is it night", "true");
        console.Run("Weather/Thunder");

        Assert.Equal((12.5, WeatherKind.Rain, true, 1), (weather.Degrees, weather.Kind, weather.IsNight, weather.Claps));
        Assert.Equal(["Is it night=True", "Degrees=12.5", "Kind=Rain", "Claps=1", "Thunder="], console.Options.Select(option => $"{option.Name}={option.Read()}"));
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
    public void A_search_finds_names_and_categories(CheatSearchType type, string term, int found)
    {
        var search = new SearchCheatContainer(scope) { Type = type, Term = term };

        Assert.Equal(found, console.Options.Count(search.IsMatch));
    }

    enum WeatherKind { Sun, Rain }

    [ColorCategory("Weather", CategoryColors.Feature)]
    sealed class Weather(IDisposer disposer) : AbstractCheatContainer(disposer)
    {
        [Sort(2), Range(-40, 40)] public double Degrees { get; set; }
        [Sort(3)] public WeatherKind Kind { get; set; }
        [Sort(1), DisplayName("Is it night")] public bool IsNight { get; set; }
        [Sort(4)] public int Claps { get; private set; }
        [Sort(5)] public void Thunder() => Claps++;
    }
}
