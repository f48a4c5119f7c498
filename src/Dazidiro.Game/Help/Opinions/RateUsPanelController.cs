/*
 * Connects the rating model with its panel: a signal from OnOpenReview opens the view, and closing
 * it marks the question as seen. That mark does not depend on the answer, so a refusal counts as
 * much as a yes.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Help;

public sealed class RateUsPanelController(
    IViewFactory<RateUsPanelView> views, IPanelControllerDependenciesProvider dependencies, IRateUsModel model, INativeInAppReviewService review,
    ILogger logger)
    : PanelController<RateUsPanelView>(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false), IInitializable
{
    public void Initialize() => model.OnOpenReview.SubscribeBlind(Open).AddTo(Disposer);

    protected override void InitializeView() => View.YesButton.OnClickAsObservable().Subscribe(() =>
    {
        // The panel goes at once, without its transition, before the platform is asked for its
        // review; a failure there is only logged.
        Close(skipTransition: true);
        review.RequestReview().Handle(e => logger.Error("In App Review Failed", e));
    }).AddTo(Disposer);

    protected override void OnOpen() => View.PlayArrival();

    protected override void OnClose() => model.SetHasSeenPanel();
}
