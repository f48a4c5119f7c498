using System.Reactive;

namespace Dazidiro.Ui;

/// <summary>
/// What a controller hears of a button. A button that is not interactable for the game can still be touched: its signals
/// then come on the other streams, so that a locked thing can say why.
/// </summary>
public interface IReadOnlyButton
{
    IReadOnlyReactiveProperty<bool> IsInteractable { get; }
    IObservable<Unit> OnClickAsObservable();
    IObservable<Unit> OnPointerUpAsObservable();
    IObservable<Unit> OnPointerDownAsObservable();
    IObservable<Unit> OnClickNonInteractableAsObservable();
    IObservable<Unit> OnPointerUpNonInteractableAsObservable();
    IObservable<Unit> OnPointerDownNonInteractableAsObservable();
}

public interface IButton : IReadOnlyButton
{
    bool Interactable { set; }
}
