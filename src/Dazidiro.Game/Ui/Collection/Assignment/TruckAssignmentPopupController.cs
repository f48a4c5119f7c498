/*
 * Fills the swap question from ITruckAssignmentPopupModel each time it opens and passes the
 * confirming click back to that model. The click is bound once per view, while texts and cards are
 * set anew in OnOpen, as the trucks and the garage differ from one question to the next.
 */
using Dazidiro.Frame;

namespace Dazidiro.Ui;

public sealed class TruckAssignmentPopupController(
    IViewFactory<TruckAssignmentPopupView> views, IPanelControllerDependenciesProvider dependencies, ITruckAssignmentPopupModel model,
    TruckAssignmentCardController cards)
    : PanelController<TruckAssignmentPopupView>(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
{
    protected override void InitializeView() => View.ConfirmButton.OnClickAsObservable().Subscribe(model.ConfirmAssignment).AddTo(Disposer);

    protected override void OnOpen()
    {
        // Checks and names all three at once. If one is missing, the view keeps its former
        // content.
        if (model is not { AssignedTruck: { } leaves, SelectedTruck: { } comes, SelectedStation: { } garage }) return;
        View.Garage = garage.Name;
        View.DescriptionText.Text = LocalizationService.Localize("Popup.Assignment.Truck.Description", garage.Name);
        View.CardText.Text = LocalizationService.Localize("Popup.Assignment.Truck.Card.Description", garage.Name);
        View.Show(leaves.ToFace() with { Boost = cards.BoostOf(leaves), Mark = CardMark.None },
            comes.ToFace() with { Boost = cards.BoostOf(comes), Mark = CardMark.None });
    }
}
