using Dazidiro.Engine.Composition;

namespace Dazidiro.Common;

/// <summary>A part of the game that lives shorter than the context around it. Disposing it ends it with all that was added.</summary>
public interface ISubContext : IDisposable
{
    void Add(IDisposable disposable);
}

/// <summary>With this, an object inside a sub-context ends its own sub-context.</summary>
public interface ISubContextDisposer : IDisposable;

public interface ISubContextFactory
{
    /// <param name="args">Can be injected inside, under their classes and interfaces, and into the installer.</param>
    ISubContext Create<TInstaller>(params object[] args) where TInstaller : Installer;

    /// <summary>For an installer that exists already.</summary>
    ISubContext CreateForConfigAssetInstaller<TConfigAssetInstaller>(TConfigAssetInstaller installerInstance, params object[] args)
        where TConfigAssetInstaller : Installer;
}
