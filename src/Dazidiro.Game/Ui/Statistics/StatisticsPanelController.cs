/*
 * Builds a section for each link once, then keeps the sections, the chute, the dialog and the
 * income current while the panel is open. Refresh pulls the state of the links from ChainFlow and
 * StatisticsStationComponentController and pushes it into the view. Subscriptions of one opening
 * hang on panelLifecycle and the cards of the unfolded link on unfoldedLifecycle; InitializeView
 * has to create both before OnOpen or Unfold uses them.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Shows the chain as it works now, and leads to the link that holds it up.</summary>
public sealed class StatisticsPanelController(
    IViewFactory<StatisticsPanelView> views, IPanelControllerDependenciesProvider dependencies, ChainFlow chain,
    StatisticsStationComponentController stationCards, IBottleneckModel bottleneck, IAllStationsCollectionModel stations,
    IStageActiveCashCalculationModel activeCash, IFeatureUnlockCollectionModel features, IStageCurrencyProvider currencies, IPanelManagementService panels)
    : PanelController<StatisticsPanelView>(views, dependencies, OpenPanelType.CloseTop, isViewFullScreen: false)
{
    ICustomLifecycle panelLifecycle = null!, unfoldedLifecycle = null!;

    protected override void InitializeView()
    {
        panelLifecycle = CustomLifecycle.Create(Disposer);
        unfoldedLifecycle = CustomLifecycle.Create(Disposer);
        View.Sections = [.. chain.Links.Select(type => new StatisticsSectionView(type, UpgradeableStatSpritesConfig.GetIcon(type, isFriction: false)))];
        foreach (var section in View.Sections)
        {
            // These clicks hang on Disposer rather than panelLifecycle, because the sections
            // outlast a closing, which resets the latter.
            section.OnClickAsObservable().Subscribe(() => Unfold(section)).AddTo(Disposer);
            section.UpgradeButton.OnClickAsObservable().Subscribe(() => stationCards.OpenWeakest(section.StationType)).AddTo(Disposer);
            section.OpenWorkerManagementButton.OnClickAsObservable().Subscribe(panels.OpenPanel<WorkerManagementPanel>).AddTo(Disposer);
        }
    }

    protected override void OnOpen()
    {
        View.CashImage.Key = currencies.GetPicture(CurrencyType.Cash);
        // Value changes are throttled by a frame to spare repeated refreshes. The tick each second
        // picks up what is not observed here, such as the sorters' stock and the number of broken
        // trucks; it runs on unscaled time.
        bottleneck.BottleneckCurrentValues.Values.Merge().ThrottleFrame(1).MergeAsUnit(bottleneck.CurrentBottleneck)
            .Merge(Observable.Interval(TimeSpan.FromSeconds(1), MainThread.UnscaledScheduler).Select(_ => System.Reactive.Unit.Default))
            .Subscribe(Refresh).AddTo(panelLifecycle);
        bottleneck.CurrentBottleneck.Subscribe(SetBottleneckVisuals).AddTo(panelLifecycle);
        activeCash.ActiveCashPerSecond.Subscribe(cash => View.CashPerSecondText.Text = $"{Numbers.MinifiedStat(cash)}/{LocalizationService.SuffixSeconds()}")
            .AddTo(panelLifecycle);
    }

    protected override void OnClose()
    {
        panelLifecycle.Reset();
        unfoldedLifecycle.Reset();
        View.Fold();
    }

    void Refresh()
    {
        foreach (var section in View.Sections)
        {
            var type = section.StationType;
            // Index 0 exists, since ChainFlow.Links leaves out kinds without a station.
            section.Picture.Key = stationCards.PictureOf(stations[type][0]);
            section.ValueText.Text = chain.Describe(type);
            section.IsBottleneck = chain.IsTooNarrow(type);
            section.OpenWorkerManagementButton.Active = type != StationType.Garage && features[FeatureId.Workers].IsUnlocked.Value;
            section.ShowStations([.. stations[type].Select(stationCards.StateOf)]);
        }
        View.Links = chain.Draw();
    }

    void SetBottleneckVisuals(Bottleneck narrow)
    {
        View.Speaker.Key = PictureKeys.Speaker("Marga", narrow == Bottleneck.None ? "Happy" : "Explaining");
        // No bottleneck has two meanings: with a needed link still without an open station the
        // text asks to unlock, otherwise it says that all is well. Several flags get a general
        // sentence, and only a single one is named.
        View.DialogText.SetText(() => narrow == Bottleneck.None
            ? LocalizationService.Localize(chain.IsAsleep ? "Panel.Upgrade.Unlock.Title" : "Panel.Statistics.Dialog.NoBottleneck")
            : narrow.HasMultipleFlagsExcept(Bottleneck.None) ? LocalizationService.Localize("Panel.Statistics.Dialog.MultipleBottlenecks")
            : TagParser.ReplaceTags(LocalizationService.Localize("Panel.Statistics.Dialog.Bottleneck", narrow.Localize().Colorize(UiStyle.Bad))));
    }

    void Unfold(StatisticsSectionView section)
    {
        // The old cards have to go first, because each link fills the same StationsContainer.
        // After a second tap on the same section View.Unfold returns false and the row stays
        // empty.
        unfoldedLifecycle.Reset();
        if (View.Unfold(section)) stationCards.Show(section.StationType, View.StationsContainer, unfoldedLifecycle);
    }
}
