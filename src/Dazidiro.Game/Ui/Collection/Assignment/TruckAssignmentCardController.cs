/*
 * Binds each classic's card to its model and decides what a click on its button does.
 * InitializeView lets a card follow the face, the assignments and the shown garage. A click goes
 * to OnAssignButton, which takes a working classic out, asks through the popup if the garage has
 * one already, or else assigns at once. No card is kept here, so the disposer passed in decides
 * how long its subscriptions last.
 */
using System.Reactive.Linq;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>Sends classics to garages and home again. One instance serves all cards.</summary>
public sealed class TruckAssignmentCardController(
    ISuperTruckAssignmentRegistry assignments, ITruckAssignmentPanelModel panel, ITruckAssignmentPopupModel popup, IStatRegistry stats)
{
    public void InitializeView(ISuperTruckModel model, TruckAssignmentCardView view, IDisposer disposer)
    {
        model.ObserveFace().Subscribe(face => view.CardView.Card = face with { Boost = BoostOf(model), Mark = CardMark.None }).AddTo(disposer);
        // Either change sets both flags anew. A classic of garage 2 is taken but not here while
        // garage 1 is shown; with no garage selected it is here for none.
        assignments.ObserveFor(model.Id).CombineLatest(panel.SelectedStation).Subscribe((assignment, selected) =>
        {
            view.IsTaken = assignment is not null;
            view.IsHere = assignment is not null && assignment.StationModel.Id == selected?.Id;
        }).AddTo(disposer);
        view.AssignButton.OnClickAsObservable().Subscribe(() => OnAssignButton(model)).AddTo(disposer);
    }

    /// <summary>What it makes of the number at which it is best.</summary>
    public string BoostOf(ISuperTruckModel model) => LocalizationService.SuperTruckStatAmount(
        stats.AllStats.GetIfExists(new(StatOwner.SuperTruck, model.Id, model.TruckArchetype.ToStatName(), StatCategories.Truck.Boost)).Value);

    /// <summary>Whoever works anywhere gets a rest, whichever garage is shown.</summary>
    void OnAssignButton(ISuperTruckModel model)
    {
        if (model.IsAssigned.Value) model.TryUnassign();
        else if (panel.SelectedStation.Value is { AssignedSuperTruckModel.Value: { } current } garage)
            popup.Show(model, garage, () => ReassignTruck(current, model).Forget());
        else AssignTruck(model);
    }

    void AssignTruck(ISuperTruckModel model)
    {
        if (panel.SelectedStation.Value is not { } garage) return;
        model.AssignStation(garage);
        panel.PauseTruck(model.EntityId);
    }

    /// <summary>
    /// The place has to be empty before the next classic gets it, hence the frame between the two
    /// steps.
    /// </summary>
    async Task ReassignTruck(ISuperTruckModel truckToUnassign, ISuperTruckModel truckToAssign)
    {
        truckToUnassign.TryUnassign();
        await Wait.Frames(1); // its truck has left by then
        AssignTruck(truckToAssign);
    }
}
