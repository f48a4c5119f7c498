namespace Dazidiro.Help;

/// <summary>Lets the player rate the game.</summary>
public interface INativeInAppReviewService
{
    /// <summary>Rejected if he cannot.</summary>
    IPromise RequestReview();
}

/// <summary>A computer has no dialog for it, so the page of the game opens.</summary>
public sealed class NativeInAppReviewDesktop(IAppStoreHelper store) : INativeInAppReviewService
{
    public IPromise RequestReview() => store.OpenPlatformStore()
        ? Promise.ResolveUnit()
        : Promise.RejectUnit(new InvalidOperationException("There is no page that could be opened"));
}
