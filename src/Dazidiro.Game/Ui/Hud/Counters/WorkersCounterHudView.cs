using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>How many workers have a station, of all that there are. It leads to them.</summary>
public sealed class WorkersCounterHudView : UiNode
{
    public WorkersCounterHudView(
        IDazidiroWorkersModel workers, IFeatureUnlockCollectionModel features, INotificationBadgesHubModel badges, IPanelManagementService panels)
    {
        Name = "WorkersCounter";
        var pill = Add(new CounterPill(PictureKeys.Worker) { Children = { new NotificationBadgeView(badges, NotificationBadgeType.AssignWorkers) } });
        var open = pill.Add(new ReactiveButton(Rgba.Clear) { Name = "OpenWorkers", InLayout = false, Anchor = Anchor.Fill, Margin = new(0, -8) });
        open.OnClickAsObservable().Subscribe(panels.OpenPanel<WorkerManagementPanel>).AddTo(Lifetime);
        workers.AssignedWorkers.CombineLatest(workers.MaxWorkers, LocalizationService.XOutOfY).Subscribe(text => pill.Number.Text = text).AddTo(Lifetime);
        features[FeatureId.Workers].IsUnlocked
            .CombineUsingAnd(panels.OpenPanels.ObserveContentChangeAsUnit(emitOnSubscribe: true).Select(_ => IsWanted(panels.OpenPanels)))
            .Subscribe(isVisible => Active = isVisible).AddTo(Lifetime);
    }

    /// <summary>Other full screens need the room for counters of their own, whatever is open below them.</summary>
    static bool IsWanted(IReadOnlyList<IPanelProxy> openPanels) => openPanels.LastOrDefault(panel => panel.IsViewFullScreen) is not { } fullScreen
        || fullScreen.ViewType == typeof(InvestmentPanelView) || openPanels[^1].ViewType == typeof(StationUpgradePanelView);
}
