using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Put into a node, it makes the node's middle a place for things that fly, as long as the node is there.</summary>
public sealed class FloatersParticleRegistrationView(IFloatersParticleLocationRegistrar registrar, FloatersParticleLocation location, int priority = 0) : UiBehaviour
{
    UiNode? place;

    /// <summary>Keeps the place while the node is switched off; it then counts only if there is no other.</summary>
    public bool DontUnregisterOnDisable { get; init; }

    protected override void OnEnabled()
    {
        Unregister();
        registrar.RegisterLocation(location, place = Parent!, priority);
    }

    protected override void OnDisabled()
    {
        if (!DontUnregisterOnDisable) Unregister();
    }

    protected override void OnDestroyed() => Unregister();

    void Unregister()
    {
        if (place is not null) registrar.UnregisterLocation(location, place);
    }
}
