/*
 * Tests what flies, floats and pops up over the screen: currency particles, upgrade floaters and
 * the feedback banner. Timing is tested in a played game, where each Run moves the effects on by a
 * known time. Places and stat changes are tested on models built by hand, with a TestScreen or the
 * ChangingStat below, so that nothing else can move them. NoBrowser stands in for a browser that
 * fails.
 */
using Dazidiro.App;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;
using Dazidiro.Engine.Time;
using Dazidiro.Simulation;
using Dazidiro.Stats;
using Dazidiro.Testing;
using Dazidiro.Tests;

namespace Dazidiro.Ui.Tests;

public class EffectsTests
{
    /// <summary>
    /// Amounts are cut to whole pieces, so 7.9 gives 7, with at least 1 and at most 20.
    /// </summary>
    [Theory]
    [InlineData(double.NaN, 1)] // with none its counter would wait for ever
    [InlineData(0.4, 1)]
    [InlineData(7.9, 7)]
    [InlineData(1_000_000, 20)]
    public async Task Currency_flies_in_as_many_pieces_as_fit(double amount, int pieces)
    {
        await using var game = PlayedGame.Start();
        var (model, arrived) = (game.Resolve<IParticlesEffectModel>(), 0);

        // The callback comes once for each piece that lands, so arrived counts the pieces.
        model.PlayDefaultParticles(ParticleType.Cash, amount, () => arrived++);
        game.Run(FrameLoop.LengthOf(10));
        Assert.True(model.IsParticleTypePlaying(ParticleType.Cash));
        Assert.False(model.IsParticleTypePlaying(ParticleType.PremiumCurrency));
        game.Run(TimeSpan.FromSeconds(3));

        Assert.Equal(pieces, arrived);
        Assert.False(model.IsParticleTypePlaying(ParticleType.Cash));
    }

    [Fact]
    public void Things_fly_to_the_place_on_the_screen_that_matters_most()
    {
        var screen = new TestScreen();
        var locations = new FloatersParticleLocationsModel(screen.Tree);
        // The larger priority wins while its node is active. As each step takes one place away,
        // the target goes from 700 to 100 and then to the middle.
        UiNode usual = Place(0, 100), better = Place(10, 700);
        Assert.Equal(700, Target());
        better.Active = false;
        Assert.Equal(100, Target());
        usual.Destroy();
        Assert.Equal(540, Target()); // the middle of the screen

        // Asks anew each time, since a place found earlier would not know of the change.
        float Target() => locations.GetFloatersParticleEffectLocation(FloatersParticleLocation.HudCash).In(screen.Tree).X;
        // The registration is a child of the node. Shutting or destroying the parent therefore has
        // to count for it as well.
        UiNode Place(int priority, float x) =>
            screen.Hud.Add(new UiNode { Position = new(x, 0),
                Children = { new FloatersParticleRegistrationView(locations, FloatersParticleLocation.HudCash, priority) } });
    }

    [Fact]
    public void What_was_earned_with_a_button_that_is_gone_by_then_flies_from_the_usual_place()
    {
        var screen = new TestScreen();
        using var scope = new DisposalScope();
        var model = new ParticlesEffectModel(new(screen.Tree, scope), new FloatersParticleLocationsModel(screen.Tree), screen.Tree);
        UiNode shut = screen.Hud.Add(new UiNode { Position = new(100, 300) }), gone = screen.Hud.Add(new UiNode { Position = new(100, 600) });
        shut.Active = false;
        gone.Destroy(); // its card may have been closed during the commercial

        // The origin is taken from a button that is already shut or destroyed, and each override
        // is followed by the particles that it is meant for.
        foreach (var button in new[] { shut, gone })
        {
            model.PushParticlesOriginOverride(ParticleType.CityCleanupCurrency, ScreenAnchor.Of(button));
            model.PlayDefaultParticles(ParticleType.CityCleanupCurrency, 1, onGoalReached: null);
        }

        // No time has passed since the start, so the pieces are drawn where they set out: in the
        // middle of the window, and not at the 300 or 600 of the buttons.
        Assert.All(screen.Draw(), piece => Assert.Equal(screen.Tree.Camera.Window / 2, piece.At.Translation));
    }

    [Fact]
    public async Task Floaters_take_turns_and_newer_news_of_the_same_value_replaces_the_older()
    {
        await using var game = PlayedGame.Start();
        var model = game.Resolve<IUpgradeFloaterModel>();
        // All three come in the same moment. Speed is shown first, and Room 3 takes the place of
        // Room 2, which is still waiting.
        game.Do(() =>
        {
            model.Show(new("Speed") { Current = "1" });
            model.Show(new("Room") { Current = "2" });
            model.Show(new("Room") { Current = "3" });
        });
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal("Speed 1", Floater());
        // News of what is on show replaces it there and does not queue behind Room.
        game.Do(() => model.Show(new("Speed") { Current = "4" }));
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal("Speed 4", Floater());
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal("Room 3", Floater());
        game.Run(TimeSpan.FromSeconds(2));
        Assert.Null(game.Resolve<UiTree>().Find("UpgradeFloater"));

        string Floater() => string.Join(' ', game.Resolve<UiTree>().Find("UpgradeFloater")!.GetAll<Label>().Select(label => label.Text));
    }

    [Fact]
    public void A_floater_tells_of_each_real_change_of_a_stat()
    {
        using var stat = new ChangingStat();
        using var scope = new DisposalScope();
        var (model, news) = (new UpgradeFloaterModel(stat, scope), new List<string>());
        model.OnShowUpgradeFloater.Subscribe(floater => news.Add($"{floater.Header}: {floater.Previous} {floater.Current} {floater.Delta}"));
        model.ListenForUpgradeFloater(default(UpgradeableStatDTO), scope, new("Speed", ShowDelta: true), value => $"{value:0.#}/s");

        // The first 100 is only the start and makes no floater. 150 does, with a delta of 50. The
        // step to 150.1 is too small to tell, but it still becomes the value to compare with, so
        // 140 is shown as a loss of 10.1 from 150.1.
        foreach (var value in (double[])[100, 150, 150.1, 140]) stat.Set(value);

        Assert.Equal(["Speed: 100/s 150/s 50/s", "Speed: 150.1/s 140/s -10.1/s"], news);
    }

    [Fact]
    public async Task A_banner_shows_for_its_full_time()
    {
        await using var game = PlayedGame.Start();
        var banner = game.Resolve<IFeedbackBannerModel>();
        banner.ShowBannerForCurrencyType(CurrencyType.Premium);
        game.Run(TimeSpan.FromSeconds(1));
        // The second banner comes a second after the first and has to get a full time of its own.
        // It is still there 1.5 seconds later and gone after 1.7.
        banner.ShowBanner("Other news");
        game.Run(TimeSpan.FromSeconds(1.5));
        Assert.Equal("Other news", game.TextOf("FeedbackBanner"));
        game.Run(TimeSpan.FromSeconds(0.2));
        Assert.Null(game.Resolve<UiTree>().Find("FeedbackBanner"));
    }

    [Fact]
    public async Task A_page_that_nothing_can_show_is_no_silence()
    {
        await using var game = PlayedGame.Start(binder =>
        {
            binder.Install<ProjectInstaller>();
            // Comes after the installer, because Replace takes the place of a browser that is
            // bound already.
            binder.Instance(new NoBrowser()).Only<IBrowser>().Replace();
        });
        game.ExpectsFailures = true;
        game.Run(TimeSpan.FromSeconds(10));
        game.Do(() => game.Resolve<IAddressOpener>().Open("https://example.org"));
        // The browser fails after one second, so the banner is up by now and not yet gone.
        game.Run(TimeSpan.FromSeconds(1.5));
        Assert.Equal(LocalizationService.Localize("Feedback.CannotOpen"), game.TextOf("FeedbackBanner"));
    }

    sealed class NoBrowser : IBrowser
    {
        /// <summary>
        /// Fails only after a wait, when Open has long returned. The error must be caught from the
        /// running task and not just from the call.
        /// </summary>
        public async Task Show(Uri address)
        {
            await Wait.Seconds(1);
            throw new InvalidOperationException("No program for it");
        }
    }

    /// <summary>
    /// Registry and value provider in one, with a single listener for whatever id is asked for.
    /// That is why the test can do with default ids.
    /// </summary>
    sealed class ChangingStat : IStatListenerRegistry, IStatValueProvider
    {
        readonly StatListener listener = new(default, new TestLogger());
        double value;

        public void Set(double newValue)
        {
            // Stored before the listener is told, because the listener gets this object and reads
            // the value back from it.
            value = newValue;
            listener.UpdateValue(this);
        }

        public StatListener RegisterListener(StatId listenFor, string callerPath, int callerLine) => listener;
        public StatListener RegisterOneTimeUseListener(StatId listenFor, string callerPath, int callerLine) => listener;
        public double GetValue(StatId statId) => value;
        public double GetReferenceValue(StatId statId) => value;
        public void Dispose() => listener.Dispose();
    }
}
