using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public interface ISimpleButtonController
{
    void SetView(SimpleButtonView view);
}

/// <summary>A button that hands itself to whoever decides what it does and how it looks.</summary>
public sealed class SimpleButtonView : UiNode
{
    public SimpleButtonView(PushButton button) => Button = Add(button);

    public PushButton Button { get; }

    public void AssignController(ISimpleButtonController? controller) => controller?.SetView(this);
}
