using Dazidiro.Engine.Composition;

namespace Dazidiro.Frame;

public enum MessageContext
{
    /// <summary>A junkyard.</summary>
    Level = 0,
    CityCleanupBattle = 1,
    CityCleanupPatrol = 2,
}

/// <summary>Work for a scene that does not exist yet.</summary>
public interface ICrossContextMessage
{
    /// <param name="container">The scene that has come.</param>
    void Execute(IContextResolver container);
}

public static class CrossContextMessage
{
    public delegate void Message<in T>(T service);

    /// <summary>Calls a service of the scene: <c>Create&lt;IOpenPanelService&gt;(panels =&gt; …)</c>.</summary>
    public static ICrossContextMessage Create<T>(Message<T> message) where T : notnull => new ToService<T>(message);

    sealed class ToService<T>(Message<T> message) : ICrossContextMessage where T : notnull
    {
        public void Execute(IContextResolver container) => message(container.Resolve<T>());
    }
}
