/*
 * Binds the view factory and the view pool so that others can ask for them by IViewFactory or
 * IViewPool only. The one-type forms pass the same type as interface and class and end in the
 * two-type forms, which do the binding. The class must be a UiNode, as the factory and the pool
 * demand it.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Frame;

/// <summary>How installers offer views. An id tells apart several factories or pools of one kind.</summary>
public static class ViewBinderExtensions
{
    public static void BindViewFactory<TView>(this Binder binder) where TView : UiNode => binder.BindViewFactory<TView, TView>();

    public static void BindViewFactory<TIView, TCView>(this Binder binder) where TCView : UiNode, TIView =>
        binder.Bind<ViewFactory<TIView, TCView>>().Only<IViewFactory<TIView>>();

    public static void BindViewFactoryWithId<TIView, TCView>(this Binder binder, object id) where TCView : UiNode, TIView =>
        binder.Bind<ViewFactory<TIView, TCView>>().Only<IViewFactory<TIView>>().Id(id);

    public static void BindViewPool<TView>(this Binder binder, int initialSize = 0) where TView : UiNode => binder.BindViewPool<TView, TView>(initialSize);

    /// <summary>
    /// As&lt;IDisposable&gt; is there for the pool's Dispose, which destroys the views that lie
    /// unused; initialSize goes to its constructor.
    /// </summary>
    public static void BindViewPool<TIView, TCView>(this Binder binder, int initialSize = 0) where TCView : UiNode, TIView =>
        binder.Bind<ViewPool<TIView, TCView>>().With(initialSize).Only<IViewPool<TIView>>().As<IDisposable>();

    public static void BindViewPoolWithId<TView>(this Binder binder, object id, int initialSize = 0) where TView : UiNode =>
        binder.BindViewPoolWithId<TView, TView>(id, initialSize);

    public static void BindViewPoolWithId<TIView, TCView>(this Binder binder, object id, int initialSize = 0) where TCView : UiNode, TIView =>
        binder.Bind<ViewPool<TIView, TCView>>().With(initialSize).Only<IViewPool<TIView>>().As<IDisposable>().Id(id);
}
