/*
 * Drives the upgrade panel for managers and for classics, while subclasses supply the previews and
 * the level stat. InitializeView connects the buttons once. Each newly selected card then runs
 * through SetUpForManager, which drops the former card's subscriptions and ties the view to the
 * new one's streams. Presses go to the upgrade model of the selected card, and the result comes
 * back to the view through those streams, not from the handlers.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Progression;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>Something that gets better with his levels.</summary>
/// <param name="Value">The stat that says how good it is.</param>
/// <param name="ToNumber">Makes of it what people are told.</param>
/// <param name="Write">Puts its sign beside the number.</param>
public sealed record UpgradePreview(string Icon, string Label, StatId Value, Func<double, double> ToNumber, Func<string, string> Write)
{
    /// <summary>What it is and what it will be. Where both would read the same, a small step gets another digit.</summary>
    public (string Now, string Next) Compare(double now, double next)
    {
        (now, next) = (ToNumber(now), ToNumber(next));
        var (before, after) = (Numbers.MinifiedStat(now), Numbers.MinifiedStat(next));
        // If 1.2411 and 1.2419 are both shortened to 1.24, they become 1.241 and 1.242 here. Only
        // a rise below 100 gets this.
        if (before == after && next > now && next < 100) (before, after) = (Finely(now), Finely(next));
        // Numbers that still read alike give an empty second text, which makes BeforeAfterRow hide
        // its arrow. The first then goes back to its short form.
        return before == after ? (Write(Numbers.MinifiedStat(now)), "") : (Write(before), Write(after));

        static string Finely(double number) => number.ToString("0.000", LocalizationService.Culture);
    }
}

/// <summary>What both upgrade panels need.</summary>
public sealed record CardUpgradeServices(
    IStatListenerRegistry Listeners, IStatPredictorRegistry Predictors, IFeedbackBannerModel Banner, IUpgradeFloaterModel Floaters,
    IStageCurrencyProvider Currencies, CustomFactory Factory);

/// <summary>Levels and promotes managers or classics, one at a time. Held, the button goes on.</summary>
public abstract class CardUpgradePanelController<TView>(
    IViewFactory<TView> views, IPanelControllerDependenciesProvider dependencies, ISwipeUpgradePanelModel model, IManagerCollectionModel collection,
    CardUpgradeServices services)
    : PanelController<TView>(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
    where TView : ManagerUpgradePanelView
{
    /// <summary>
    /// Holds what belongs to the selected card only. Subscriptions put into Disposer instead would
    /// pile up with each swipe, and former cards would go on writing into the view.
    /// </summary>
    readonly ICustomLifecycle selectedManagerLifecycle = CustomLifecycle.Create(dependencies.Disposer);
    IManagerModel? selected;

    protected override void InitializeView()
    {
        services.Factory.Create<SwipeUpgradePanelController>(model, View);
        // A click and each tick of a held button count the same: one attempt at one level.
        View.UpgradeButton.OnClickAsObservable().Merge(View.UpgradeButton.OnDownRampedAsObservable()).Subscribe(TryUpgrade).AddTo(Disposer);
        View.UpgradeButton.OnClickNonInteractableAsObservable().Subscribe(SayWhyNot).AddTo(Disposer);
        View.PromoteButton.OnClickAsObservable().Subscribe(() => selected?.UpgradeModel.TryPromote()).AddTo(Disposer);
        View.PromoteButton.OnClickNonInteractableAsObservable().Subscribe(() => services.Banner.ShowBannerForLocaKey("Feedback.ManagerDuplicates"))
            .AddTo(Disposer);
        model.SelectedManagerModel.Subscribe(SetUpForManager).AddTo(Disposer);
        // Texts are written during set-up, so a new language needs the whole set-up again for the
        // same card.
        LocalizationService.FollowLanguage(() => SetUpForManager(selected)).AddTo(Disposer);
        // The value itself is ignored and only prompts another look at CanSwipe. Switch lets go of
        // the old list when a new one comes.
        collection.Managers.Select(managers => managers.Select(manager => manager.IsUnlocked).CombineUsingOr()).Switch()
            .SubscribeBlind(() => View.CanSwipe = model.CanSwipe).AddTo(Disposer);
    }

    protected override void OnOpen()
    {
        View.CanSwipe = model.CanSwipe;
        View.PlayLanding(withPanel: true);
    }

    /// <summary>What his next level changes.</summary>
    protected abstract IEnumerable<UpgradePreview> PreviewsOf(IManagerModel manager);

    /// <summary>The stat of his level.</summary>
    protected abstract StatId LevelOf(IManagerModel manager);

    void SetUpForManager(IManagerModel? manager)
    {
        // Has to come first, even when nobody is selected, so that the former card falls silent.
        selectedManagerLifecycle.Reset();
        selected = manager;
        if (manager is null) return;
        var upgrades = manager.UpgradeModel;
        View.ShowHero(manager.ToFace());
        // A change while the panel is open moves only the hero. Before that, OnOpen plays the
        // landing together with the panel.
        if (View.Active) View.PlayLanding(withPanel: false);
        View.StationText = manager.ManagedStation?.Name ?? LocalizationService.Localize("Popup.Assignment.Truck.Card.NotAssigned");

        manager.Level.CombineLatest(upgrades.CurrentLevelCap).Subscribe((level, cap) => View.ShowLevel(level, cap)).AddTo(selectedManagerLifecycle);
        // Skips the rank he already has when he is selected, so that only one gained from then on
        // is celebrated.
        manager.Rank.Skip(1).SubscribeBlind(() => View.PlayPromotion(manager.Stars)).AddTo(selectedManagerLifecycle);
        manager.Copies.CombineLatest(upgrades.NeededCopiesForPromotion).Subscribe((has, needs) => View.ShowCopies(has, needs)).AddTo(selectedManagerLifecycle);
        upgrades.NeedsPromotion.CombineLatest(upgrades.HasReachedMaxLevel).Subscribe((needsPromotion, isMax) => View.ShowButtons(needsPromotion, isMax))
            .AddTo(selectedManagerLifecycle);
        upgrades.CanUpgrade.Subscribe(value => View.UpgradeButton.Interactable = value).AddTo(selectedManagerLifecycle);
        upgrades.CanPromote.Subscribe(value => View.PromoteButton.Interactable = value).AddTo(selectedManagerLifecycle);
        View.UpgradeButton.Icon = services.Currencies.GetPicture(upgrades.CurrencyType);
        upgrades.UpgradeCost.Subscribe(cost =>
            View.UpgradeButton.Text = $"{LocalizationService.Localize("Label.Upgrade")} {LocalizationService.CurrencyAmount(cost)}")
            .AddTo(selectedManagerLifecycle);
        ShowStats(manager);
        ListenForFloaters(manager);
    }

    /// <summary>
    /// Makes the rows anew, since each card may have other previews. Each row then follows its stat
    /// for as long as the card is selected.
    /// </summary>
    void ShowStats(IManagerModel manager)
    {
        var (rows, level) = (View.Stats, LevelOf(manager));
        rows.Children.Clear();
        foreach (var preview in PreviewsOf(manager))
        {
            var row = rows.Add(new BeforeAfterRow { Icon = preview.Icon, Label = preview.Label });
            var predictor = services.Predictors.GetStatPredictor(preview.Value);
            // At the highest level the present value is also passed as the next one, so Compare
            // returns an empty text and the arrow goes. Otherwise the predictor is asked for the
            // stat with the level one higher: at level 14 it gets 15.
            services.Listeners.RegisterListener(preview.Value).ValueOrZero().CombineLatest(manager.UpgradeModel.HasReachedMaxLevel).Subscribe((value, isMax) =>
            {
                (row.Now, row.Next) = preview.Compare(value, isMax ? value : predictor.GetPredictedValue(new(level, manager.Level.Value + 1)));
            }).AddTo(selectedManagerLifecycle);
        }
    }

    /// <summary>What it means for his station, when the panel has gone.</summary>
    void ListenForFloaters(IManagerModel manager)
    {
        // Without a station, or without a stat that the upgrade affects, there is nothing to
        // announce.
        if (manager.ManagedStation is not { } station || manager.UpgradeAffectedStatDto is not { } stat) return;
        services.Floaters.ListenForUpgradeFloater(stat, selectedManagerLifecycle, new(station.Name, stat.StatType),
            value => LocalizationService.StatAmount(value, stat.StatType, isAdded: false));
    }

    void TryUpgrade()
    {
        // Checked at each call because a held button can still fire after the money has run out.
        if (selected is not { UpgradeModel: { CanUpgrade.Value: true } upgrades }) return;
        // Remembered so that the animation depends on a level really gained and not on the
        // attempt.
        var level = upgrades.Level.Value;
        upgrades.TryUpgrade();
        if (upgrades.Level.Value > level) View.PlayUpgrade();
    }

    /// <summary>At the cap it is cards that are missing, not money.</summary>
    void SayWhyNot()
    {
        if (selected?.UpgradeModel is not { } upgrades) return;
        if (upgrades.NeedsPromotion.Value && !upgrades.CanPromote.Value) services.Banner.ShowBannerForLocaKey("Feedback.ManagerDuplicates");
        else services.Banner.ShowBannerForCurrencyType(upgrades.CurrencyType);
    }
}
