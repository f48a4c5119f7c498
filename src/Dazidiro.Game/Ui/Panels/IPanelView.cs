using System.Reactive;

namespace Dazidiro.Ui;

public interface IPanelView
{
    bool CloseButtonsInteractable { set; }
    IObservable<Unit> OnCloseButtonClicked { get; }

    /// <summary>True when it begins to appear, false when it has gone.</summary>
    IObservable<bool> OnVisibilityChanged { get; }

    /// <summary>True when it has appeared, false when it begins to go.</summary>
    IObservable<bool> OnInteractableChanged { get; }

    void Open();

    /// <param name="skipTransition">It is gone at once, and nothing is called back.</param>
    /// <param name="closeCallBack">Runs when the transition has ended.</param>
    void Close(bool skipTransition, Action? closeCallBack);
}
