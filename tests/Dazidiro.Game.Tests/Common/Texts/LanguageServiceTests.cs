/*
 * Starts a game under a made-up system language and checks which language its texts take, then
 * that texts already on show follow a later change. Start puts the bindings together for both
 * tests. The chosen language is read from the static LocalizationService, while SetLanguage and
 * the cycling service are resolved from the game.
 */
using Dazidiro.App;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;
using Dazidiro.Testing;

namespace Dazidiro.Common.Tests;

public sealed class LanguageServiceTests
{
    sealed class SystemLanguage(string tag) : ISystemLanguage
    {
        public string Tag => tag;
    }

    static PlayedGame Start(string systemLanguage) => PlayedGame.Start(binder =>
    {
        binder.Install<BuildInfoInstaller>();
        binder.Install<CommonProjectInstaller>();
        // Takes the place of the ISystemLanguage bound so far, so the result does not depend on
        // the machine that runs the tests.
        binder.Instance(new SystemLanguage(systemLanguage)).Replace();
        binder.Install<LocalizationProjectInstaller>();
    });

    [Theory]
    [InlineData("pt-PT", Language.PortugueseLatam)]
    [InlineData("es_ES", Language.SpanishLatam)]
    [InlineData("uk-UA", Language.Ukrainian)]
    [InlineData("sv-SE", Language.English)]
    public async Task A_new_player_is_greeted_in_the_language_of_the_system_and_a_choice_is_remembered(string systemLanguage, Language expected)
    {
        await using var game = Start(systemLanguage);
        Assert.Equal(expected, LocalizationService.Language);

        game.Resolve<ILanguageService>().SetLanguage(Language.Spanish);
        // The system language is still the same after the restart, so Spanish can only come from
        // the remembered choice.
        game.Restart();

        Assert.Equal(Language.Spanish, LocalizationService.Language);
    }

    [Fact]
    public async Task Texts_follow_the_language()
    {
        await using var game = Start("en");
        var amount = LocalizationService.Synchronise(() => Numbers.Minified(1500), game.Resolve<IDisposer>());
        Assert.Equal("1.5K", amount.Value);
        var label = new Label();
        label.SetText(() => "replaced");
        // The second SetText must take over from the first: after the change of language the label
        // reads "2,5K", not "replaced".
        label.SetText(() => LocalizationService.CurrencyAmount(2500));

        var cycling = game.Resolve<ICheatLocalizationLanguageCyclingService>();
        cycling.SecondsPerChange = 2;
        cycling.SetRotation(true);
        // With 2 seconds per change, 2.5 seconds hold one change, from English to German.
        game.Run(TimeSpan.FromSeconds(2.5));

        Assert.Equal((Language.German, "1,5K"), (LocalizationService.Language, amount.Value));
        Assert.Equal("2,5K", label.Text);
        Assert.True(game.Resolve<IShopLocalizationProvider>().TryGetLocalized("Label.Free", "de", out var free));
        Assert.Equal("Gratis", free);
        Assert.False(game.Resolve<ILocalLocaProvider>().TryLocalize("Label.Free", "sv", out _));
    }
}
