using Dazidiro.Engine.Systems;

namespace Dazidiro.Help;

/// <summary>Lets the player rate the game.</summary>
public interface INativeInAppReviewService
{
    /// <summary>Rejected if he cannot.</summary>
    IPromise RequestReview();
}

/// <summary>A computer has no dialog for it, so the page of the game opens.</summary>
public sealed class NativeInAppReviewDesktop(IAddressOpener addresses) : INativeInAppReviewService
{
    public IPromise RequestReview() => WebLinks.IsPage(WebLinks.Store) && addresses.Open(WebLinks.Store)
        ? Promise.ResolveUnit()
        : Promise.Reject(new InvalidOperationException("There is no page that could be opened"));
}
