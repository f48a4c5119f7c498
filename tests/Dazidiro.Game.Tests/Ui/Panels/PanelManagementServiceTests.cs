/*
 * Drives a PanelManagementService directly, with proxies that carry bare marker types in place of
 * real views. Register builds the proxies, panels.OnPanelOpened and OnPanelClosed write into
 * history, and Open lists what is open at the moment, so a test can compare the state as well as
 * the order in which it came about. xUnit creates the class anew for each test case, so no panel,
 * queue or history is carried over. Waiting panels need frames to pass, which is why the tests of
 * the queue run the loop after closing something.
 */
using Dazidiro.Engine.Time;
using Dazidiro.Tests;

namespace Dazidiro.Ui.Tests;

public class PanelManagementServiceTests
{
    readonly FrameLoop loop = new(new(new HandTurnedTime(DateTimeOffset.UnixEpoch)));
    readonly DisposalScope scope = new();
    readonly TestLogger logger = new();
    readonly List<string> history = [];
    readonly IPanelManagementService panels;
    /// <summary>
    /// The callback from the latest call of a proxy's last delegate. It is null until then and the
    /// next such call overwrites it; a test invokes it to say that the closing transition is over.
    /// </summary>
    Action? endTransition;

    public PanelManagementServiceTests()
    {
        panels = new PanelManagementService(scope, logger);
        panels.OnPanelOpened.Subscribe(type => history.Add($"+{type.Name}"));
        panels.OnPanelClosed.Subscribe(type => history.Add($"-{type.Name}"));
    }

    /// <summary>
    /// Names in the order of OpenPanels, and an empty string when there are none, which the tests
    /// compare with "".
    /// </summary>
    string Open => string.Join(' ', panels.OpenPanels.Select(panel => panel.ViewType.Name));

    /// <summary>
    /// With Shop and News open, OnTop adds Map to both, CloseTop takes away News alone, and
    /// CloseAll takes both, the upper one first: -News comes before -Shop.
    /// </summary>
    [Theory]
    [InlineData(OpenPanelType.OnTop, "Shop News Map", "+Shop +News +Map")]
    [InlineData(OpenPanelType.CloseTop, "Shop Map", "+Shop +News -News +Map")]
    [InlineData(OpenPanelType.CloseAll, "Map", "+Shop +News -News -Shop +Map")]
    public void A_panel_makes_room_for_itself(OpenPanelType type, string open, string history)
    {
        Register<Shop>();
        Register<News>();
        Register<Map>(type, isFullScreen: true);
        panels.OpenPanel<Shop>();
        panels.OpenPanel<News>();
        Assert.False(panels.IsAnyFullScreenPanelOpen.Value);

        panels.OpenPanel<Map>();
        // The second call must change nothing: the expected histories hold +Map just once.
        panels.OpenPanel<Map>();

        Assert.Equal(open, Open);
        Assert.Equal(history, string.Join(' ', this.history));
        Assert.True(panels.IsAnyFullScreenPanelOpen.Value);
    }

    [Fact]
    public void Others_come_and_go_over_the_ground_as_if_nothing_were_open()
    {
        Register<Map>(OpenPanelType.Ground);
        Register<Shop>(OpenPanelType.CloseAll);
        Register<News>(OpenPanelType.CloseTop);
        panels.OpenPanel<News>();
        panels.OpenPanel<Map>();
        // A ground panel is listed in OpenPanels but does not count for IsAnyPanelOpen. That is
        // why the Shop enqueued next opens at once instead of waiting.
        Assert.Equal(("Map", false), (Open, panels.IsAnyPanelOpen.Value));

        panels.EnqueuePanel<Shop>(0);
        Assert.Equal(("Map Shop", true), (Open, panels.IsAnyPanelOpen.Value));
        // CloseTop takes Shop away but not the ground, although Map would be the only other panel
        // to close.
        panels.OpenPanel<News>();
        Assert.Equal("Map News", Open);
        panels.CloseAllPanels();
        Assert.Equal(("Map", false), (Open, panels.TryCloseTopMostPanel()));
    }

    [Fact]
    public void A_closing_panel_counts_as_open_until_its_transition_has_ended_but_hides_nothing_any_more()
    {
        Register<Shop>(isFullScreen: true);
        panels.OpenPanel<Shop>();
        Assert.True(panels.IsAnyFullScreenPanelOpen.Value);

        // The proxy does not report the end of its transition by itself, so the panel stays in
        // between: IsAnyPanelOpen is still true while the full screen flag has already dropped.
        // CloseAllPanels further down needs no such callback before it counts as closed.
        Assert.True(panels.TryCloseTopMostPanel());
        Assert.Equal((true, false), (panels.IsAnyPanelOpen.Value, panels.IsAnyFullScreenPanelOpen.Value));
        endTransition!();
        panels.OpenPanel<Shop>();
        Assert.True(panels.IsAnyFullScreenPanelOpen.Value);
        panels.CloseAllPanels();

        Assert.False(panels.IsAnyPanelOpen.Value);
        Assert.False(panels.TryCloseTopMostPanel());
        // Closing a panel that is not open and opening one that was never registered each log an
        // error and do not throw.
        panels.ClosePanel<Shop>();
        panels.OpenPanel<News>();
        Assert.Equal(["Panel is already closed for Shop", "Couldn't find panel to open for News"], logger.Errors);
    }

    [Fact]
    public void A_panel_that_the_player_opens_while_it_waits_does_not_come_again()
    {
        Register<Shop>();
        Register<News>();
        panels.OpenPanel<Shop>();
        panels.EnqueuePanelSafe<News>(0);
        panels.OpenPanel<News>();
        panels.CloseAllPanels();
        // Nine frames are more than a waiting panel needs to appear, so News would have shown up
        // by now if it were still queued.
        loop.Run(FrameLoop.LengthOf(9));
        Assert.Equal((0, ""), (panels.QueueCount, Open));
    }

    [Fact]
    public void Waiting_panels_open_one_after_the_other_by_priority()
    {
        Register<Shop>();
        Register<News>();
        Register<Map>();
        Register<Gift>();
        panels.EnqueuePanel<Shop>(0); // nothing is open: at once
        panels.EnqueuePanel<News>(0);
        panels.EnqueuePanel<Map>(5);
        // Neither safe call adds an entry, as Map is waiting already and Shop is open. The count
        // of 3 stands for News, Map and Gift.
        panels.EnqueuePanelSafe<Map>(9);
        panels.EnqueuePanelSafe<Shop>(9);
        panels.EnqueuePanel<Gift>(5);
        Assert.Equal((3, "Shop"), (panels.QueueCount, Open));

        // Map and Gift share priority 5 and come in the order they were enqueued, before News with
        // 0. After each closing two frames stay empty and the third opens the next; the last round
        // finds the queue used up.
        foreach (var expected in new[] { "Map", "Gift", "News", "" })
        {
            panels.CloseAllPanels();
            loop.Run(FrameLoop.LengthOf(2));
            Assert.Equal("", Open);
            loop.Run(FrameLoop.LengthOf(1));
            Assert.Equal(expected, Open);
        }
    }

    [Fact]
    public void A_panel_of_a_scene_that_has_gone_is_open_no_more()
    {
        Register<Shop>();
        var isOpen = panels.IsPanelOpened<Shop>().ToReactiveProperty();
        panels.OpenPanel<Shop>();
        Assert.True(isOpen.Value);

        // Unregistering an open panel reports it as closed, which gives the -Shop in the history.
        // The new proxy of the same type must not revive the observable taken from the old one.
        panels.Unregister(typeof(Shop));
        Register<Shop>();
        panels.OpenPanel<Shop>();

        Assert.False(isOpen.Value); // another panel than the one that was asked for
        Assert.Equal("+Shop -Shop +Shop", string.Join(' ', history));
    }

    [Fact]
    public void Neither_a_panel_that_fails_nor_one_whose_scene_has_gone_keeps_others_from_opening()
    {
        // The opening action throws. The exception has to reach the caller, and Gift must not stay
        // among the open panels, or Shop below would be queued instead of opening at once.
        panels.Register(new PanelProxy(typeof(Gift), OpenPanelType.OnTop, false, () =>
            throw new InvalidOperationException("a picture is missing"), (_, _) => { }));
        Assert.Throws<InvalidOperationException>(panels.OpenPanel<Gift>);
        Assert.Equal("", Open);

        Register<Shop>();
        Register<News>();
        Register<Map>();
        panels.EnqueuePanel<Shop>(0);
        panels.EnqueuePanel<News>(0);
        panels.EnqueuePanel<Map>(0);
        // News was enqueued before Map with the same priority, so it would be next. Its entry must
        // be passed over without costing Map its turn on the third frame.
        panels.Unregister(typeof(News));
        panels.CloseAllPanels();
        loop.Run(FrameLoop.LengthOf(3));
        Assert.Equal("Map", Open);
    }

    void Register<TView>(OpenPanelType type = OpenPanelType.OnTop, bool isFullScreen = false) =>
        panels.Register(new PanelProxy(typeof(TView), type, isFullScreen, () => { }, (_, callBack) => endTransition = callBack));

    sealed class Shop;
    sealed class News;
    sealed class Map;
    sealed class Gift;
}
