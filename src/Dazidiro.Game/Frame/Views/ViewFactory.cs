/*
 * Creates a view with its services, sets its Active switch before it joins a parent, and ties its
 * life to the disposer.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Frame;

public sealed class ViewFactory<TIView, TCView>(CustomFactory factory) : IViewFactory<TIView>
    where TCView : UiNode, TIView
{
    public TIView Instantiate(IDisposer disposer, UiNode? parent, bool visible)
    {
        var view = factory.Create<TCView>();
        view.Active = visible;
        parent?.Add(view);
        return view.AddTo(disposer);
    }
}
