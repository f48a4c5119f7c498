namespace Dazidiro.Engine.Composition;

/// <summary>Collects what a context will offer. Nothing is made before all its installers have run.</summary>
public sealed class Binder
{
    readonly Resolver parent;
    readonly List<Binding> bindings = [];

    internal Binder(Resolver parent) => this.parent = parent;

    /// <summary>Under its own class and all its interfaces, one instance for the context, made when first asked for.</summary>
    public Binding Bind<T>() where T : class => Bind(typeof(T));

    public Binding Bind(Type type) => Add(new(type, (resolver, args) => resolver.Create(type, args)));

    /// <summary>
    /// An object that exists, under its own class and all its interfaces. The context then also initialises, ticks and
    /// disposes it; name the contract with <see cref="Binding.Only{TContract}"/> if it should not.
    /// </summary>
    public Binding Instance(object instance)
    {
        ArgumentNullException.ThrowIfNull(instance);
        return Add(new(instance.GetType(), (_, _) => instance) { Given = instance });
    }

    /// <summary>Made by a function, which gets the context that asks: for a single instance that is its own.</summary>
    public Binding Make<T>(Func<IContextResolver, T> make) where T : class => Add(new(typeof(T), (resolver, _) => make(resolver)));

    /// <summary>Makes the installer and runs it here and now, so the order of the lines is the order of binding.</summary>
    public void Install<TInstaller>(params object[] args) where TInstaller : Installer =>
        Install((Installer)parent.Create(typeof(TInstaller), args, [.. bindings.Select(binding => binding.Given).OfType<object>().Reverse()]));

    public void Install(Installer installer) => installer.InstallBindings(this);

    internal Binding[] Finish()
    {
        for (var i = 0; i < bindings.Count; i++)
            if (bindings[i].IsReplacement)
                for (var earlier = i - 1; earlier >= 0; earlier--)
                    bindings[earlier].GiveWayTo(bindings[i]);
        return [.. bindings.Where(binding => !binding.IsReplaced)];
    }

    Binding Add(Binding binding)
    {
        bindings.Add(binding);
        return binding;
    }
}
