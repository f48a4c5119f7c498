namespace Dazidiro.Simulation;

/// <summary>Hands a point to its station's entity, which may enter the world a little later than the station is opened.</summary>
public sealed class InteractionPointProxyModel
{
    public InteractionPointProxyModel(IInteractionPointModel model, IInteractionPointArchetypeRegistry registry, IDisposer disposer) =>
        registry.Entities.ObserveAdd(true).Subscribe(added =>
        {
            var component = added.Value.Get<InteractionPointComponent>();
            if (component.InteractionPointId == model.InteractionPointId) component.Model = model;
        }).AddTo(disposer);
}
