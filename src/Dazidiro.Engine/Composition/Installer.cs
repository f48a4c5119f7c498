namespace Dazidiro.Engine.Composition;

/// <summary>
/// Fills a context with bindings. It is made before that context exists, so its constructor gets what the parent
/// context offers, the arguments of its installation and the instances that were bound before it.
/// </summary>
public abstract class Installer
{
    public abstract void InstallBindings(Binder binder);
}
