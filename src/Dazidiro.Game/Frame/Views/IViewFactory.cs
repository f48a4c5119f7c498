using Dazidiro.Engine.Interface;

namespace Dazidiro.Frame;

/// <summary>Makes views. Each gets its own services injected, and ends with the scope that it was made for.</summary>
public interface IViewFactory<out TView>
{
    /// <param name="disposer">Destroys the view.</param>
    /// <param name="parent">Where it appears, in front of what is there; without one, nowhere yet.</param>
    /// <param name="visible">Its <see cref="UiNode.Active"/> switch.</param>
    TView Instantiate(IDisposer disposer, UiNode? parent = null, bool visible = true);
}
