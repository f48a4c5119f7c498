/*
 * Drives the season ladder from the request to open it until it closes.
 * SeasonPassPanelOpenController waits for the remote content and then opens the panel.
 * SeasonPassPanelController makes its helpers once in InitializeView, and in OnOpen binds the view
 * to the season and builds the rows anew. All that belongs to one opening hangs on
 * panelOpenLifecycle, which OnClose resets. SeasonInfoPopupComponentController has a shorter
 * lifecycle of its own, because the rules can be opened several times while the ladder stays open.
 */
using System.Reactive.Linq;
using System.Reactive.Threading.Tasks;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Remote;
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>Opens the ladder when somebody asks for it.</summary>
public sealed class SeasonPassPanelOpenController(
    SeasonPassEventBus eventBus, IRemoteContentInstallationModel installation, IOpenPanelService panels, IDisposer disposer) : IInitializable
{
    /// <summary>
    /// Drop ignores requests that come while one is still installing, so impatient taps do not open
    /// the panel several times.
    /// </summary>
    public void Initialize() => eventBus.OnEvent.Where(what => what == SeasonPassEvent.OpenSeasonPassPanel)
        .SubscribeAwait((_, _) => Open(), AwaitOperation.Drop).AddTo(disposer);

    async Task Open()
    {
        await installation.TryInstall<SeasonPassRemoteContentService>();
        panels.OpenPanel<SeasonPassPanelView>();
    }
}

/// <summary>Everything that the ladder shows comes from the season; it only takes prizes. Where there is no shop, no ticket is for sale.</summary>
public sealed class SeasonPassPanelController : PanelController<SeasonPassPanelView>
{
    const int TimeUnits = 2;

    readonly ISeasonPassModel season;
    readonly SeasonTheme theme;
    readonly CustomFactory factory;
    readonly IPanelManagementService panels;
    readonly INotificationBadgesHubModel badges;
    readonly IRemoteShopPackageCollectionModel packages;
    /// <summary>
    /// Null where there is no shop; SetUpPass then shows no price and leaves the buy button without
    /// a handler.
    /// </summary>
    readonly SeasonPassOfferPopupController? offer;
    readonly ICustomLifecycle panelOpenLifecycle;
    /// <summary>
    /// Both helpers are set in InitializeView, which has to run before OnOpen uses them.
    /// </summary>
    SeasonInfoPopupComponentController info = null!;
    SeasonPassProgressComponentController progress = null!;

    public SeasonPassPanelController(
        IViewFactory<SeasonPassPanelView> views, IPanelControllerDependenciesProvider dependencies, ISeasonPassModel season, SeasonTheme theme,
        CustomFactory factory, IPanelManagementService panels, INotificationBadgesHubModel badges, IRemoteShopPackageCollectionModel packages,
        SeasonPassOfferPopupController? offer = null) : base(views, dependencies, OpenPanelType.CloseTop, isViewFullScreen: true)
    {
        (this.season, this.theme, this.factory, this.panels, this.badges, this.packages, this.offer) =
            (season, theme, factory, panels, badges, packages, offer);
        panelOpenLifecycle = CustomLifecycle.Create(Disposer);
    }

    protected override void InitializeView()
    {
        info = factory.Create<SeasonInfoPopupComponentController>(View.InfoPopupView, season, panelOpenLifecycle);
        progress = factory.Create<SeasonPassProgressComponentController>(View.ProgressComponentView, panelOpenLifecycle);
    }

    protected override void OnOpen()
    {
        // The visit is marked even if the season is over, though the rules show only while it is
        // active.
        if (season.IsFirstTimeEnterSeasonPass)
        {
            season.MarkSeasonPassAsEntered();
            if (season.State.Value == EventState.Active) info.OnOpen(); // whoever comes when it is over needs no rules
        }
        progress.OnOpen(season.ProgressModel);
        View.InfoButton.OnClickAsObservable().Subscribe(info.OnOpen).AddTo(panelOpenLifecycle);
        View.TaskButton.OnClickAsObservable().SubscribeAwait((_, token) => ShowTasks(token), AwaitOperation.Drop).AddTo(panelOpenLifecycle);
        badges.GetChannel(NotificationBadgeType.SeasonPassTaskClaimable).Subscribe(isOn => View.TaskButtonNotification.Active = isOn).AddTo(panelOpenLifecycle);
        SetUpPass(View.PremiumHead, season.MetaModel.PremiumOfferStoreId.Value, season.ProgressModel.HasPremiumPass, SeasonPassTicketType.Premium);
        SetUpPass(View.UltimateHead, season.MetaModel.UltimateOfferStoreId.Value, season.ProgressModel.HasUltimatePass, SeasonPassTicketType.Ultimate);
        season.EndsInTime.Subscribe(seconds => View.TimerText.Time = seconds > 0
            ? LocalizationService.TimeLeft(seconds, TimeUnits) : LocalizationService.Localize("Label.Ended")).AddTo(panelOpenLifecycle);
        // Only these two states swap the buttons for the closing text. The prices are stricter:
        // SetUpPass takes them away in any state but Active.
        season.State.Subscribe(state => View.IsEnded = state is EventState.Expired or EventState.Done).AddTo(panelOpenLifecycle);
        ShowLevels();
    }

    protected override void OnClose() => panelOpenLifecycle.Reset();

    void ShowLevels()
    {
        var levels = season.ProgressModel.LevelModels;
        var views = levels.Select(_ => new SeasonPassLevelComponentView(theme)).ToArray();
        for (var i = 0; i < views.Length; i++)
        {
            views[i].Name = $"Level{i}";
            // The rows are made for this opening only, so they go with it and do not pile up in
            // the ladder.
            panelOpenLifecycle.OnDisposal(views[i].Destroy);
        }
        // Has to come before RailProgress and ScrollTo: both limit their values by heights that
        // are set here.
        View.SetLevels(views);
        // Joins level and share into one number: level 3 with a share of 0.5 gives 3.5. At the
        // last level there is no next stamp to move towards, so the share is left out.
        season.ProgressModel.LastCompletedLevelId.CombineLatest(season.ProgressModel.CurrentLevelNormalizedProgress,
            (level, share) => level < levels.Count - 1 ? level + share : level).Subscribe(reached => View.RailProgress = reached).AddTo(panelOpenLifecycle);
        var last = season.ProgressModel.LastCompletedLevelId.Value;
        // Counts the reached levels from the start whose prizes are all taken. With last = 4 and
        // levels 0 to 2 emptied, first is 3. If all five are emptied the count is 5, one past what
        // is reached, and the next line brings it back to 4.
        var first = levels.Take(last + 1).TakeWhile(level => level.HasClaimedAllRewards.Value).Count();
        first = Math.Min(first, last); // what can be taken comes first
        View.ScrollTo(first);
        // Starts one row before the target, because ScrollTo leaves part of that row in view. The
        // token ends the filling when the panel closes, before it can touch destroyed rows.
        Fill(views, Math.Max(0, first - 1), panelOpenLifecycle.CreateCancellationTokenSource().Token).Forget();
    }

    /// <summary>Each row in a frame of its own, from those in sight on: the whole ladder at once would hold one up.</summary>
    async Task Fill(SeasonPassLevelComponentView[] views, int inSight, CancellationToken closing)
    {
        for (var i = 0; i < views.Length; i++)
        {
            await Wait.Frames(1, closing);
            // Goes round the end: with 5 rows and inSight = 3 the order is 3, 4, 0, 1, 2. An empty
            // ladder never gets here, so there is no division by zero.
            var row = (inSight + i) % views.Length;
            factory.Create<SeasonPassLevelComponentController>(views[row], season.ProgressModel.LevelModels[row], season, panelOpenLifecycle);
        }
    }

    /// <summary>
    /// Darkens the ladder for as long as the task panel is open. The button subscribes with Drop,
    /// so further taps do nothing until this has ended.
    /// </summary>
    async Task ShowTasks(CancellationToken token)
    {
        View.TaskPopupOverlay.Active = true;
        panels.OpenPanel<SeasonPassTaskPanelView>();
        try
        {
            // The token is cancelled if the ladder closes first. The await then throws, and the
            // finally block still takes the shade away, unless the view is already gone.
            await panels.OnPanelClosed.ForPanel<SeasonPassTaskPanelView>().FirstAsync().ToTask(token);
        }
        finally
        {
            if (!View.IsDestroyed) View.TaskPopupOverlay.Active = false;
        }
    }

    void SetUpPass(TrackHead head, string offerId, IReadOnlyReactiveProperty<bool> hasPass, SeasonPassTicketType ticketType)
    {
        // If the shop does not know the offer, package stays null, and the condition below keeps
        // the price hidden.
        if (packages.TryGet(offerId, out var package)) head.Price = LocalizationService.CurrencyAmount(package.Purchasing.CurrencyCost);
        // A price needs all four: no pass yet, an offer popup, a package and an active season. It
        // goes at once when the pass is bought or the state changes.
        hasPass.CombineLatest(season.State, (has, state) => !has && offer is not null && package is not null && state == EventState.Active)
            .Subscribe(isForSale => head.HasPrice = isForSale).AddTo(panelOpenLifecycle);
        if (offer is null) return;
        head.BuyButton.OnClickAsObservable().Subscribe(() =>
        {
            // The popup reads its season and ticket type while opening, so they have to be set
            // first.
            offer.SetOfferToOpen(season, ticketType);
            offer.Open();
        }).AddTo(panelOpenLifecycle);
    }
}

/// <summary>Tells how a season goes: at the first visit, and to everybody who asks. Escape closes it, and not yet the ladder behind it.</summary>
public sealed class SeasonInfoPopupComponentController(
    SeasonPassInfoPopupComponentView view, ISeasonPassModel season, ICustomLifecycle panelOpenLifecycle, UserInput input, IBackButtonService backButton)
{
    /// <summary>
    /// Created without a parent, so End has to be hung on the panel's lifecycle in OnOpen.
    /// </summary>
    readonly ICustomLifecycle componentLifecycle = CustomLifecycle.Create();

    public void OnOpen()
    {
        // Has to come before the back button is switched off: resetting a previous opening
        // switches it on again.
        componentLifecycle.Reset();
        view.PlayOpen();
        // Otherwise Escape would reach the ladder as well; here it is polled below and closes only
        // the popup.
        backButton.SetIsEnabled(false);
        componentLifecycle.OnDisposal(() => backButton.SetIsEnabled(true));
        view.CloseButton.OnClickAsObservable().Merge(view.Shade.OnClickAsObservable())
            .MergeAsUnit(MainThread.EveryUpdate.Where(_ => input.WasPressed(Key.Escape))).Subscribe(Close).AddTo(componentLifecycle);
        season.EndsInTime.Subscribe(seconds => view.TimerText.Time = seconds > 0
            ? LocalizationService.Localize("Label.EndsIn", LocalizationService.TimeLeft(seconds, 2))
            : LocalizationService.Localize("Label.Ended")).AddTo(componentLifecycle);
        // Covers a ladder that closes while the rules are still up. Each opening adds one more End
        // here, and Close runs it too, so End must bear being called repeatedly.
        panelOpenLifecycle.OnDisposal(End);
    }

    /// <summary>
    /// End waits for the fade, so the back button stays off until the popup is out of sight.
    /// </summary>
    public void Close() => view.PlayClose(End);

    void End()
    {
        if (!view.IsDestroyed) view.Active = false;
        componentLifecycle.Reset();
    }
}
