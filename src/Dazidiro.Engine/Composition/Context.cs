using Autofac;

namespace Dazidiro.Engine.Composition;

/// <summary>
/// A part of the game that starts, runs and ends as one: the project, the game, a level, a season. It sees what its
/// parents bind; the nearest binding wins. It may be disposed at any time, also from inside one of its own callbacks.
/// </summary>
public sealed class Context : IContextResolver, IDisposable
{
    static readonly ILifetimeScope Nothing = new ContainerBuilder().Build();

    readonly Context? parent;
    readonly ILifetimeScope scope;
    readonly Resolver resolver;
    readonly List<IDisposable> owned = [];
    readonly int depth;
    ITickable[] ticks = [];
    ILateTickable[] lateTicks = [];
    IFixedTickable[] fixedTicks = [];
    Context[] children = []; // replaced as a whole, so that a loop over it survives every change
    bool ended;

    Context(Context? parent, string name, Action<Binder> install)
    {
        this.parent = parent;
        depth = parent is null ? 0 : parent.depth + 1;
        Name = name;
        var above = parent?.scope ?? Nothing;
        var binder = new Binder(new(parent, above));
        binder.Make(_ => this).Only<Context>();
        binder.Bind<CustomFactory>();
        install(binder);
        Bindings = binder.Finish();
        scope = above.BeginLifetimeScope(builder =>
        {
            for (var i = 0; i < Bindings.Length; i++) builder.RegisterComponent(Bindings[i].Register(this, depth, i));
        });
        resolver = new(this, scope);
    }

    public string Name { get; }
    public string Path => parent is null ? Name : $"{parent.Path}/{Name}";

    internal Binding[] Bindings { get; }

    /// <summary>Runs the installation, makes what starts with the context and initialises it. If anything fails, nothing stays behind.</summary>
    public static Context Start(Context? parent, string name, Action<Binder> install)
    {
        ObjectDisposedException.ThrowIf(parent is { ended: true }, parent!);
        var context = new Context(parent, name, install);
        if (parent is not null) parent.children = [.. parent.children, context];
        try
        {
            context.Initialize();
        }
        catch
        {
            context.Dispose();
            throw;
        }
        return context;
    }

    public static Context Start(Context? parent, string name, params Installer[] installers) => Start(parent, name, binder =>
    {
        foreach (var installer in installers) binder.Install(installer);
    });

    public static Context Start<TInstaller>(Context? parent, string name, params object[] args) where TInstaller : Installer =>
        Start(parent, name, binder => binder.Install<TInstaller>(args));

    public T Resolve<T>(object? id = null) where T : notnull => resolver.Resolve<T>(id);
    public T? ResolveOptional<T>(object? id = null) where T : class => resolver.ResolveOptional<T>(id);
    public object Create(Type type, params object[] args) => resolver.Create(type, args);

    internal void Tick() => Run(context => context.ticks, service => service.Tick());
    internal void LateTick() => Run(context => context.lateTicks, service => service.LateTick());
    internal void FixedTick() => Run(context => context.fixedTicks, service => service.FixedTick());

    /// <summary>
    /// Ends the children, then everything bound as disposable by execution order and order of binding: the disposal scope
    /// is bound first, so subscriptions end before the services they lead to.
    /// </summary>
    public void Dispose()
    {
        if (ended) return;
        ended = true;
        foreach (var child in children) child.Dispose();
        if (parent is not null) parent.children = [.. parent.children.Where(child => child != this)];
        foreach (var service in InOrder<IDisposable>().Concat(owned.ToArray()))
        {
            try
            {
                service.Dispose();
            }
            catch (Exception e)
            {
                MainThread.Report(e);
            }
        }
        scope.Dispose();
    }

    internal void Owns(IDisposable disposable) => owned.Add(disposable);

    void Initialize()
    {
        foreach (var binding in Bindings)
            if (binding.StartsWithContext && !ended)
                scope.ResolveService(binding.Key);
        ticks = InOrder<ITickable>();
        lateTicks = InOrder<ILateTickable>();
        fixedTicks = InOrder<IFixedTickable>();
        foreach (var service in InOrder<IInitializable>())
            if (!ended)
                service.Initialize();
    }

    /// <summary>Its own services first, then its children in the order of their start. One that fails is reported and stays.</summary>
    void Run<T>(Func<Context, T[]> services, Action<T> call)
    {
        var below = children;
        foreach (var service in services(this))
        {
            if (ended) return;
            try
            {
                call(service);
            }
            catch (Exception e)
            {
                MainThread.Report(e);
            }
        }
        foreach (var child in below) child.Run(services, call);
    }

    T[] InOrder<T>() where T : class =>
    [
        .. Bindings.Where(binding => binding.Offers(typeof(T))).OrderBy(binding => binding.ExecutionOrder)
            .Select(binding => binding.Made).Distinct(ReferenceEqualityComparer.Instance).OfType<T>(),
    ];
}
