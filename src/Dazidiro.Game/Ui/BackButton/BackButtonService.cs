using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The Escape key. What must not be interrupted switches it off for a while.</summary>
public interface IBackButtonService
{
    IObservable<Unit> OnBackButtonPressed { get; }

    /// <summary>Not counted: the last call wins, and every change of scene switches it on again.</summary>
    void SetIsEnabled(bool value);
}

public sealed class BackButtonService : IBackButtonService, ITickable
{
    readonly Subject<Unit> onBackButtonPressed;
    readonly UserInput input;
    readonly UiTree tree;
    bool isEnabled = true;

    public BackButtonService(UserInput input, UiTree tree, IScenesEventBus scenesEventBus, IDisposer disposer)
    {
        this.input = input;
        this.tree = tree;
        onBackButtonPressed = new Subject<Unit>().AddTo(disposer);
        scenesEventBus.OnEvent.SubscribeBlind(() => SetIsEnabled(true)).AddTo(disposer);
    }

    public IObservable<Unit> OnBackButtonPressed => onBackButtonPressed;

    public void SetIsEnabled(bool value) => isEnabled = value;

    /// <summary>What lies over the whole game has the key for itself.</summary>
    public void Tick()
    {
        if (isEnabled && tree[UiLayer.Overlay].Children.Count == 0 && input.WasPressed(Key.Escape)) onBackButtonPressed.OnNext(Unit.Default);
    }
}
