using System.Reactive.Disposables;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Common;

public static class DisposerExtensionsUtil
{
    /// <summary>
    /// What every context binds first: its own scope, so that subscriptions end before the services they lead to, a
    /// resettable lifecycle below it for everybody who asks, and the means to make more of both.
    /// </summary>
    public static void BindDisposers(this Binder container, DisposerType type, string optionalIdentifier = "")
    {
        container.Bind<Disposer>().With(type, optionalIdentifier);
        container.Make(resolver => CustomLifecycle.Create(resolver.Resolve<IDisposer>())).Transient().Only<ICustomLifecycle>().Replace();
        container.Bind<SubContextFactory>();
        container.Bind<CustomLifecycleFactory>();
        container.Make(_ => new CompositeDisposable());
    }

    /// <summary>The node is destroyed when the scope ends.</summary>
    public static T AddTo<T>(this T node, IDisposer disposer) where T : UiNode
    {
        disposer.OnDisposal(node.Destroy);
        return node;
    }

    /// <summary>A property whose every change, but not its first value, is written through until the scope ends.</summary>
    public static ReactiveProperty<T> GetReactivePersistence<T>(T defaultValue, Action<T> onValueUpdate, IDisposer disposer)
    {
        var property = new ReactiveProperty<T>(defaultValue);
        property.Skip(1).Subscribe(onValueUpdate).AddTo(disposer);
        return property;
    }
}
