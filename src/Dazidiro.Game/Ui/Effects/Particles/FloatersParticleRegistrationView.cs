using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Put into a node, it makes the node's middle a place for things that fly, as long as the node is shown.</summary>
public sealed class FloatersParticleRegistrationView(IFloatersParticleLocationRegistrar registrar, FloatersParticleLocation location, int priority = 0)
    : UiBehaviour
{
    UiNode? place;

    protected override void OnEnabled() => registrar.RegisterLocation(location, place = Parent!, priority);

    protected override void OnDisabled() => registrar.UnregisterLocation(location, place!);
}
