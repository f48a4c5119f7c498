namespace Dazidiro.Engine.Composition;

// What a context calls on its services, by execution order, then by order of binding. Being bound under one of these
// is enough: the service is then made when its context starts.

/// <summary>Called once, after everything that the context makes at its start has been constructed.</summary>
public interface IInitializable
{
    void Initialize();
}

/// <summary>Called once a frame, before pointer events and movement.</summary>
public interface ITickable
{
    void Tick();
}

/// <summary>Called once a frame, after movement and tweens.</summary>
public interface ILateTickable
{
    void LateTick();
}

/// <summary>Called for each fixed step of movement.</summary>
public interface IFixedTickable
{
    void FixedTick();
}
