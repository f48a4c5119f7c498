using System.Reactive;

namespace Dazidiro.Ui;

/// <summary>Drives one watch button. The button itself neither shows a commercial nor gives anything: its owner does, when told.</summary>
public interface IRewardedVideoButtonController
{
    /// <summary>For the reports, in place of the button's own place.</summary>
    string? OverrideAdLocation { get; set; }

    /// <summary>Now is the time for <see cref="IRewardedVideoModel.ShowAd"/>.</summary>
    IObservable<Unit> OnShowAd { get; }

    /// <summary>The player no longer waits for a commercial.</summary>
    void CancelShowingVideo();
}

public interface IRewardedVideoButtonControllerFactory
{
    /// <param name="view">The button.</param>
    /// <param name="disposer">With which it ends: that of the panel.</param>
    IRewardedVideoButtonController Create(AbstractRewardedVideoButtonView view, IDisposer disposer);
}
