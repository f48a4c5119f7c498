using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public interface ISimpleButtonController
{
    void SetView(SimpleButtonView view);
}

/// <summary>A button that hands itself to whoever decides what it does.</summary>
public sealed class SimpleButtonView : UiNode
{
    readonly ReactiveButton button;

    public SimpleButtonView(ReactiveButton button) => this.button = Add(button);

    public IButton Button => button;

    public void AssignController(ISimpleButtonController? controller) => controller?.SetView(this);
}
