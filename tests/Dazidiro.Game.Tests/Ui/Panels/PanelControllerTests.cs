/*
 * Drives a small shop panel through PanelController and checks the order of its hooks, the open
 * state and the view's place in the UI tree, also when a hook throws or the scene ends.
 * ShopController records its hooks as words, and ShopPanelView uses transitions that finish only
 * when a test calls End. That lets a test stop between opening and opened, or between closing and
 * closed. The panel is bound either in the game itself or in a child context that stands for a
 * scene.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class PanelControllerTests
{
    [Fact]
    public async Task A_panel_opens_is_used_and_closes_with_its_hooks_in_order()
    {
        await using var game = PlayedGame.Start(binder =>
        {
            Install(binder);
            binder.BindPanel<ShopController, ShopPanelView>();
        });
        var shop = game.Resolve<ShopController>();
        Assert.Null(game.Resolve<UiTree>().Find("Shop", inactive: true)); // made when it is needed

        shop.Open();
        var view = (ShopPanelView)game.Resolve<UiTree>().Find("Shop")!;
        // Open runs these two hooks at once. The third, and with it the close button's input,
        // waits for the end of the transition.
        Assert.Equal("init open", shop.Hooks);
        Assert.False(view.CloseButton.TakesInput);
        view.Appearing.End();
        Assert.Equal("init open opened", shop.Hooks);
        Assert.True(view.CloseButton.TakesInput);

        shop.Close();
        // While it is still going, the panel counts as open; only the end of the transition frees
        // the place.
        Assert.True(game.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
        view.Going.End();
        Assert.False(game.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
        Assert.False(view.Active);

        shop.Open();
        // No second "opened" appears, as this time the appearing never ended, and no second
        // "init", as the view is used again. Skipping the transition brings closing and close in
        // one call.
        shop.Close(skipTransition: true);
        Assert.Equal("init open opened closing close open closing close", shop.Hooks);
        Assert.Same(view, game.Resolve<UiTree>().Find("Shop", inactive: true));
    }

    [Fact]
    public async Task A_panel_that_closes_while_it_appears_does_not_come_back()
    {
        await using var game = PlayedGame.Start(binder =>
        {
            Install(binder);
            binder.BindPanel<ShopController, ShopPanelView>();
        });
        var shop = game.Resolve<ShopController>();
        shop.Open();
        var view = (ShopPanelView)game.Resolve<UiTree>().Find("Shop")!;

        shop.Close();
        view.Going.End();
        // The appearing ends late, after the panel has closed. It must neither add "opened" nor
        // make the button take input again.
        view.Appearing.End();

        Assert.Equal("init open closing close", shop.Hooks);
        Assert.False(view.CloseButton.TakesInput);
    }

    [Fact]
    public async Task A_panel_that_fails_on_its_way_does_not_lie_over_the_game()
    {
        await using var game = PlayedGame.Start(binder =>
        {
            Install(binder);
            binder.BindPanel<ShopController, ShopPanelView>();
        });
        var shop = game.Resolve<ShopController>();
        shop.IsBroken = true;
        // The exception reaches the caller, but the view must not stay visible. The second Open
        // shows that the failure leaves nothing behind that blocks the panel.
        Assert.Throws<InvalidOperationException>(shop.Open);
        Assert.Null(game.Resolve<UiTree>().Find("Shop"));
        shop.IsBroken = false;
        shop.Open();
        Assert.NotNull(game.Resolve<UiTree>().Find("Shop"));
    }

    [Fact]
    public async Task An_open_panel_closes_with_its_scene()
    {
        await using var game = PlayedGame.Start(Install);
        var panels = game.Resolve<IPanelManagementService>();
        // The panel is bound in a child context with disposers of its own, so its life ends with
        // that context and not with the game.
        var level = Context.Start(game.Resolve<Context>(), "Level", binder =>
        {
            binder.BindDisposers(DisposerType.Level);
            binder.BindPanel<ShopController, ShopPanelView>();
        });
        var shop = level.Resolve<ShopController>();
        shop.Open();

        level.Dispose();

        Assert.Equal("init open closing close", shop.Hooks);
        Assert.False(panels.IsAnyPanelOpen.Value);
        // Even the search through inactive nodes finds nothing. An ordinary close, by contrast,
        // keeps the view for its next use.
        Assert.Null(game.Resolve<UiTree>().Find("Shop", inactive: true));
    }

    [Fact]
    public async Task A_panel_that_fails_as_its_scene_ends_makes_room_for_that_of_the_next_one()
    {
        await using var game = PlayedGame.Start(Install);
        // In the first round OnClose throws while the scene is disposed. Dispose must not pass
        // that on, and the panel of the second scene must open normally.
        for (var scene = 0; scene < 2; scene++)
        {
            var level = Context.Start(game.Resolve<Context>(), "Level", binder =>
            {
                binder.BindDisposers(DisposerType.Level);
                binder.BindPanel<ShopController, ShopPanelView>();
            });
            var shop = level.Resolve<ShopController>();
            shop.Open();
            Assert.Equal("init open", shop.Hooks);
            shop.IsBroken = true;
            level.Dispose();
        }
    }

    [Fact]
    public async Task Whoever_opens_a_panel_as_its_scene_ends_gets_none()
    {
        await using var game = PlayedGame.Start(Install);
        var level = Context.Start(game.Resolve<Context>(), "Level", binder =>
        {
            binder.BindDisposers(DisposerType.Level);
            // Eager, because nobody resolves it: it has to exist before the scene ends so that its
            // disposal action is registered.
            binder.Bind<LateCustomer>().Eager();
            binder.BindPanel<ShopController, ShopPanelView>();
        });
        level.Dispose();
        Assert.Null(game.Resolve<UiTree>().Find("Shop", inactive: true));
        Assert.False(game.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
    }

    /// <summary>
    /// Binds what panels need but not the shop, so that a test can choose the context in which the
    /// shop lives.
    /// </summary>
    static void Install(Binder binder)
    {
        binder.Install<CommonProjectInstaller>();
        binder.Install<GuiFrameworkInstaller>();
    }

    sealed class LateCustomer
    {
        /// <summary>
        /// Tries to open the panel at the moment the scene is being disposed.
        /// </summary>
        public LateCustomer(IPanelManagementService panels, IDisposer disposer) => disposer.OnDisposal(panels.OpenPanel<ShopPanelView>);
    }

    sealed class ShopController(IViewFactory<ShopPanelView> viewFactory, IPanelControllerDependenciesProvider dependencies)
        : PanelController<ShopPanelView>(viewFactory, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
    {
        readonly List<string> hooks = [];

        public string Hooks => string.Join(' ', hooks);
        public bool IsBroken { private get; set; }

        protected override void InitializeView()
        {
            View.Name = "Shop";
            hooks.Add("init");
        }

        /// <summary>
        /// The throw happens before Add is called, so a broken hook leaves no word in the list.
        /// </summary>
        protected override void OnOpen() => hooks.Add(IsBroken ? throw new InvalidOperationException("It is broken") : "open");
        protected override void OnClose() => hooks.Add(IsBroken ? throw new InvalidOperationException("It is broken") : "close");

        protected override void OnOpened()
        {
            base.OnOpened();
            hooks.Add("opened");
        }

        protected override void OnClosing()
        {
            base.OnClosing();
            hooks.Add("closing");
        }
    }

    sealed class ShopPanelView : PanelView
    {
        /// <summary>
        /// The property initialisers have already run here, so both transitions and the button
        /// exist. Adding the button to CloseButtons puts its input under the control of the panel,
        /// which the tests check.
        /// </summary>
        public ShopPanelView()
        {
            (OpenTransition, CloseTransition) = (Appearing, Going);
            CloseButtons.Add(CloseButton);
        }

        public ReactiveButton CloseButton { get; } = new();
        public SlowTransition Appearing { get; } = new();
        public SlowTransition Going { get; } = new();
    }

    /// <summary>
    /// Holds a transition open for as long as a test likes. Playing only stores the callback, End
    /// calls it, and skipping drops it, so that a later End does nothing.
    /// </summary>
    sealed class SlowTransition : PanelTransitionComponent
    {
        Action? end;

        public override void PlayTransition(Action? callBack) => end = callBack;
        public override void SkipTransition() => end = null;
        public void End() => end?.Invoke();
    }
}
