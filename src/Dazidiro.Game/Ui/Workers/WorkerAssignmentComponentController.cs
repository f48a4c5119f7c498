/*
 * Joins the plus and minus buttons and the worker places of one row to a station's model. Clicks
 * go to the model, and its counts come back as streams that redraw the view, so nothing is counted
 * here. The tooltip lives as long as the controller, but all that Show subscribes lives only as
 * long as the scope passed to it. End that scope before showing another station, or the same
 * buttons would serve both.
 */
using System.Reactive.Linq;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Sends workers to a station and calls them back, or says why nobody can go.</summary>
public sealed class WorkerAssignmentComponentController(WorkerAssignmentComponentView view, TooltipComponentController.IFactory tooltips, IDisposer disposer)
{
    readonly TooltipComponentController tooltip = tooltips.Create(view.TooltipComponentView, disposer);

    /// <summary>Shows another station, until the scope ends.</summary>
    public void Show(IStationWorkersModel workers, IDisposer lifecycle)
    {
        workers.UnlockedWorkerSlots.CombineLatest(workers.AvailableWorkerSlots, workers.AssignedWorkersCount, (unlocked, available, assigned) =>
            (unlocked, available, assigned))
            .Subscribe((unlocked, available, assigned) =>
            {
                view.MinusButton.Interactable = assigned > 0;
                // The order is the reverse of the tuple's, and all three are plain counts, so a
                // swap would still compile.
                view.SetWorkerAssignStateIcons(assigned, available, unlocked, workers.GetSlotRequiredManagerLevel);
            }).AddTo(lifecycle);
        workers.CanAssign.DelayFrame(1).Subscribe(value => view.PlusButton.Interactable = value).AddTo(lifecycle);
        view.PlusButton.OnClickAsObservable().Subscribe(workers.AssignWorker).AddTo(lifecycle);
        view.MinusButton.OnClickAsObservable().Subscribe(workers.RemoveWorker).AddTo(lifecycle);
        // The reason is asked for at the click, so it is the one that holds then, and it is set
        // before the tooltip opens.
        view.PlusButton.OnClickNonInteractableAsObservable().Subscribe(() =>
        {
            view.TooltipText.Text = workers.GetCanNotAssignWorkerReasonText();
            tooltip.Show().Forget();
        }).AddTo(lifecycle);
    }
}
