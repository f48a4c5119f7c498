/*
 * Tests the debug console in two ways. The first tests put a small Weather container into a bare
 * DebugConsole and check how values are set, refused, read, sorted and searched. The others play a
 * whole game, press keys and tap nodes by path, and check what the UI tree then shows. Key presses
 * and loads are followed by a Run or RunUntil before their result is looked at.
 */
using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using Dazidiro.App;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.Tests;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Cheats.Tests;

public class DebugConsoleTests
{
    readonly IDebugConsole console;
    readonly Weather weather;

    /// <summary>
    /// xUnit builds the class anew for each test, so every test starts with an untouched Weather;
    /// the field keeps the same object the console writes to.
    /// </summary>
    public DebugConsoleTests()
    {
        console = new DebugConsole(new TestLogger(), new DisposalScope());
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
        // The options follow their Sort numbers, not the order of declaration, so Is it night
        // comes before Degrees; a button reads as empty text.
        Assert.Equal(["Is it night=True", "Degrees=12.5", "Kind=Rain", "Claps=1", "Thunder="],
            console.Options.Select(option => $"{option.Name}={option.Read()}"));
    }

    /// <summary>
    /// The cases are an unknown path, a name the enum lacks, a number just past the upper bound of
    /// 40, and a property whose setter is private.
    /// </summary>
    [Theory]
    [InlineData("Weather/Wind", "3", "There is no cheat \"Weather/Wind\"")]
    [InlineData("Weather/Kind", "soup", "Weather/Kind cannot be \"soup\", only Sun, Rain")]
    [InlineData("Weather/Degrees", "41", "Weather/Degrees cannot be \"41\"")]
    [InlineData("Weather/Claps", "4", "Weather/Claps can only be read")]
    public void What_cannot_be_is_said(string path, string value, string message) =>
        Assert.Equal(message, Assert.Throws<FormatException>(() => console.Run(path, value)).Message);

    /// <summary>
    /// Weather has five options, so its category or an empty term finds 5. In names alone weat
    /// finds none, and DEG finds Degrees whatever the case.
    /// </summary>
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
        // Two frames let the list follow the typed text before its rows are counted.
        game.Run(FrameLoop.LengthOf(2));
        Assert.Equal(3, game.Resolve<UiTree>()[UiLayer.Debug].GetAll<ConsoleOptionRow>().Count());
        game.Tap("Cheats/Unlock");

        Assert.True(shop.IsUnlocked.Value);
        game.Tap("Cheats/Debug");
        Assert.Equal("", game.TextOf("Cheats/Search")); // what is typed now is a new one
        // This cheat and the F1 press after it cancel each other out, so the console is there for
        // the next tap.
        game.Cheat("Debug/Toggle Debug UI");
        PressF1();
        game.Tap("Cheats/Search"); // it is back as it was
        game.Cheat("Trucks/Truck Id To Unlock", "7");
        game.Cheat("Trucks/Reduce Durability To Zero");
        game.Run(TimeSpan.FromSeconds(0.5));
        Assert.Contains("There is no truck 7 on the road", game.TextOf("Cheats"), StringComparison.Ordinal);
        Press(Key.Escape);
        Assert.Null(game.Resolve<UiTree>().Find("Cheats"));
        Assert.Null(game.Resolve<UiTree>().Find("CloseGameConfirm")); // the game has not heard the key

        void PressF1() => Press(Key.F1);

        void Press(Key key)
        {
            input.PressKey(key);
            game.Run(FrameLoop.LengthOf(2));
        }
    }

    [Fact]
    public async Task The_way_back_leads_through_the_categories_and_past_those_that_are_gone()
    {
        await using var game = PlayedGame.Start();
        game.Resolve<UserInput>().PressKey(Key.F1);
        game.Run(FrameLoop.LengthOf(2));
        foreach (var category in new[] { "Commercials", "Dazidiro Balance", "Debug" }) game.Tap($"Cheats/{category}");
        // From Debug the way back leads to Dazidiro Balance, which has the option looked for;
        // Debug is then visited once more.
        game.Tap("Cheats/Back");
        Assert.Contains("Toggle Simulation Agent", game.TextOf("Cheats/Options"), StringComparison.Ordinal);
        game.Tap("Cheats/Debug");

        game.Do(() => game.Resolve<ICityCleanupStageSwitchModel>().SwitchToCityCleanup().Forget());
        game.RunUntil(() => game.Resolve<ILevelIdProvider>().Id.IsCityLevel());
        game.Run(TimeSpan.FromSeconds(2));
        // The city level has no Dazidiro Balance category, so the step back from Debug skips it
        // and lands on Commercials. One more step uses up the history, and the button goes.
        game.Tap("Cheats/Back");
        Assert.Contains("Next Load Fails", game.TextOf("Cheats/Options"), StringComparison.Ordinal);
        game.Tap("Cheats/Back");
        Assert.DoesNotContain("Back", game.Tappable);
    }

    [Fact]
    public async Task Two_keys_go_through_the_languages()
    {
        await using var game = PlayedGame.Start();
        // F4 goes one language on and F3 one back: from English to German, back to English, and
        // then to Danish on the other side.
        foreach (var (key, title) in new[] { (Key.F4, "Einstellungen"), (Key.F3, "Settings"), (Key.F3, "Indstillinger") })
        {
            game.Resolve<UserInput>().PressKey(key);
            // Waiting first for the loading to begin matters: the second wait alone could be over
            // at once, before the new language is there.
            game.RunUntil(() => game.Resolve<ILoadingScreenModel>().IsOffloading);
            game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
            game.Do(() => game.Resolve<IOpenPanelService>().OpenPanel<SettingsPanelView>());
            Assert.Contains(title, game.TextOf("Settings"), StringComparison.OrdinalIgnoreCase);
        }
    }

    [Fact]
    public async Task A_released_game_is_played_without_any_of_it()
    {
        await using var game = PlayedGame.Start(binder =>
        {
            binder.Install<ProjectInstaller>();
            // Comes after the installer so that it takes the place of the build info bound there.
            binder.Instance(new TestBuild(isDebug: false)).Only<IBuildInfoProvider>().Replace();
        });
        game.RunUntil(() => !game.Resolve<ILoadingScreenModel>().IsOffloading);
        foreach (var key in new[] { Key.F1, Key.F2, Key.F3, Key.F4 })
        {
            game.Resolve<UserInput>().PressKey(key);
            game.Run(TimeSpan.FromSeconds(1));
        }
        // The three checks answer the keys: no console from F1, no other language from F3 and F4,
        // no kept savegame from F2.
        Assert.Empty(game.Resolve<UiTree>()[UiLayer.Debug].Children);
        Assert.Equal(Language.English, game.Resolve<ILanguageService>().CurrentLanguage.Value);
        Assert.False(Directory.Exists(Path.Combine(game.Profile, "savegames")));

        game.Do(() => game.Resolve<ICityCleanupStageSwitchModel>().SwitchToCityCleanup().Forget());
        game.RunUntil(() => game.Resolve<ILevelIdProvider>().Id.IsCityLevel());
        game.Run(TimeSpan.FromSeconds(2));
    }

    [Fact]
    public async Task The_world_moves_into_what_the_console_leaves_of_the_window_whichever_game_is_played()
    {
        await using var game = PlayedGame.Start();
        var tree = game.Resolve<UiTree>();
        var before = tree.Camera;
        game.Resolve<UserInput>().PressKey(Key.F1);
        game.Run(FrameLoop.LengthOf(2));
        Assert.Equal((0, 0, 1, 0.36f), Viewport());

        game.Do(game.Resolve<IDebugSavegamesModel>().LoadNewSavegame);
        // A new camera shows that the other game is up; the loading screen alone might not have
        // begun yet.
        game.RunUntil(() => tree.Camera != before && !game.Resolve<ILoadingScreenModel>().IsOffloading);
        Assert.Equal((0, 0, 1, 0.36f), Viewport());

        game.Tap("Cheats/Close");
        Assert.Equal((0, 0, 1, 1), Viewport());

        (float, float, float, float) Viewport()
        {
            var part = tree.Camera.Viewport;
            return (Round(part.X), Round(part.Y), Round(part.Width), Round(part.Height));
        }

        static float Round(float share) => MathF.Round(share, 3);
    }

    [Fact]
    public async Task The_overlay_leads_to_the_tools_and_warns_of_switches()
    {
        await using var game = PlayedGame.Start();
        Assert.Equal(["DebugUi"], Shown());
        game.Cheat("Debug/Show Overlay", "true");
        game.Cheat("Popup Blocking/IdleCash", "true");
        game.Run(TimeSpan.FromSeconds(1.1));
        // Nothing is drawn in this test, hence the zero frame rates.
        Assert.Equal("Popups blocked Cheats Savegames 0 | AVG: 0 | MIN: 0 | MAX: 0 | BUILD: 1", game.TextOf("DebugUi"));

        game.Tap("OpenCheats");
        game.Tap("Cheats/Close");
        game.Cheat("Debug/Show Overlay", "false");
        game.Cheat("Popup Blocking/IdleCash", "false");
        game.Run(TimeSpan.FromSeconds(1.1));
        Assert.Equal(["DebugUi"], Shown());

        // Labels count even without a name, so one left behind would show up as an empty string
        // and fail the comparison with DebugUi.
        IEnumerable<string> Shown() => game.Resolve<UiTree>()[UiLayer.Debug].GetAll<UiNode>().Skip(1).Where(node => node is Label || node.Name.Length > 0)
            .Select(node => node.Name);
    }

    enum WeatherKind { Sun, Rain }

    /// <summary>
    /// Offers a bounded number, an enum, a switch with a display name, a read-only count and a
    /// button. Only Thunder raises Claps, so the count tells how often the button was pressed.
    /// </summary>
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
