using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>
/// Every control of the game that can be tapped. A tap counts as a click if the finger neither dragged nor left the
/// button, and no other finger was down.
/// </summary>
public class ReactiveButton : Button, IButton
{
    readonly ReactiveProperty<bool> isInteractable = new(true);
    Signals click = new(), up = new(), down = new();

    public ReactiveButton() { }

    public ReactiveButton(FourCornerColor fill, float radius = 0) : base(fill, radius) { }

    public IReadOnlyReactiveProperty<bool> IsInteractable => isInteractable;
    public bool Interactable { set => isInteractable.Value = value; }

    protected bool ButtonPressed { get; private set; }
    protected bool WasCancelled { get; private set; }
    protected bool DragStarted { get; private set; }

    public IObservable<Unit> OnClickAsObservable() => click.Interactable ??= new();
    public IObservable<Unit> OnPointerUpAsObservable() => up.Interactable ??= new();
    public IObservable<Unit> OnPointerDownAsObservable() => down.Interactable ??= new();
    public IObservable<Unit> OnClickNonInteractableAsObservable() => click.NonInteractable ??= new();
    public IObservable<Unit> OnPointerUpNonInteractableAsObservable() => up.NonInteractable ??= new();
    public IObservable<Unit> OnPointerDownNonInteractableAsObservable() => down.NonInteractable ??= new();

    protected override void OnPressed()
    {
        (ButtonPressed, WasCancelled, DragStarted) = (true, false, false);
        Emit(down);
    }

    protected override void OnReleased()
    {
        ButtonPressed = false;
        Emit(up);
    }

    protected override void OnDragStarted() => DragStarted = true;

    protected override void OnClicked()
    {
        if (!DragStarted && !WasCancelled && Tree!.Input.Touches.Count < 2) Emit(click);
    }

    protected override void OnCancelled()
    {
        WasCancelled = true;
        if (ButtonPressed) OnReleased();
    }

    protected override void OnDisabled() => OnCancelled();

    void Emit(in Signals signals)
    {
        if (TakesInput) (isInteractable.Value ? signals.Interactable : signals.NonInteractable)?.OnNext(Unit.Default);
    }

    /// <summary>One kind of event, for the game's two states of a button. A stream is made when it is first asked for.</summary>
    struct Signals
    {
        public Subject<Unit>? Interactable, NonInteractable;
    }
}
