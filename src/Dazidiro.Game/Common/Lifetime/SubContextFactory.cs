/*
 * Starts a child context of parent for an installer, given by type or as an instance, and hands
 * back the ISubContext that ends it. Both public methods go through the private Create, which
 * binds the arguments, runs the installer and enters the result in subContexts. A sub-context that
 * is disposed early takes itself off that list, and Dispose ends those still on it.
 */
using System.Reactive.Disposables;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

/// <summary>Starts sub-contexts below the context in which it is bound, and ends those that are left when that one ends.</summary>
public sealed class SubContextFactory(Context parent, ILogger logger) : ISubContextFactory, IDisposable
{
    readonly List<ISubContext> subContexts = [];

    public ISubContext Create<TInstaller>(params object[] args) where TInstaller : Installer =>
        Create(typeof(TInstaller).Name, binder => binder.Install<TInstaller>(), args);

    public ISubContext CreateForConfigAssetInstaller<TConfigAssetInstaller>(TConfigAssetInstaller installerInstance, params object[] args)
        where TConfigAssetInstaller : Installer =>
        Create(typeof(TConfigAssetInstaller).Name, binder => binder.Install(installerInstance), args);

    public void Dispose()
    {
        // Disposing a sub-context removes it from subContexts, so the loop needs a copy: changing
        // the list under foreach would throw.
        foreach (var subContext in subContexts.ToArray()) subContext.Dispose();
    }

    ISubContext Create(string name, Action<Binder> install, object[] args)
    {
        ISubContext subContext = new SubContext();
        subContext.Add(Context.Start(parent, name, binder =>
        {
            binder.BindDisposers(DisposerType.SubContext, name);
            binder.Instance(subContext).Only<ISubContextDisposer>();
            // These come before the installer, so they stay bound even when it fails half way.
            foreach (var arg in args) binder.Instance(arg);
            try
            {
                install(binder);
            }
            catch (Exception e)
            {
                // It starts with what was bound so far.
                logger.Error(e.Message, e);
            }
        }));
        subContexts.Add(subContext);
        subContext.Add(Disposable.Create(() => subContexts.Remove(subContext)));
        return subContext;
    }
}
