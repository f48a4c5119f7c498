using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Ui;

public static class PanelManagementExtensions
{
    /// <summary>Of a stream such as <see cref="IPanelManagementService.OnPanelOpened"/>, only what concerns one panel.</summary>
    public static IObservable<Unit> ForPanel<TView>(this IObservable<Type> observable) =>
        observable.Where(type => type == typeof(TView)).Select(Return.Unit);

    /// <summary>Now and at every change of the open panels.</summary>
    public static IObservable<bool> IsAnyOpenPanelContainedBy(this IPanelManagementService service, params Type[] panelTypes) =>
        service.OpenPanels.ObserveContentChangeAsUnit(emitOnSubscribe: true).Select(_ => service.IsPanelOpen(panelTypes));

    public static IObservable<bool> IsNoOpenPanelContainedBy(this IPanelManagementService service, params Type[] panelTypes) =>
        service.IsAnyOpenPanelContainedBy(panelTypes).Negate();
}
