using Dazidiro.Engine.Composition;

namespace Dazidiro.Help;

/// <summary>For a platform whose own dialog asks: it comes at once, without a panel of the game before it.</summary>
public sealed class NativeRateUsController(IRateUsModel model, INativeInAppReviewService review, ILogger logger, IDisposer disposer) : IInitializable
{
    public void Initialize() => model.OnOpenReview.SubscribeBlind(() =>
        review.RequestReview().Handle(e => logger.Error("In App Review Failed", e)).Finally(model.SetHasSeenPanel)).AddTo(disposer);
}
