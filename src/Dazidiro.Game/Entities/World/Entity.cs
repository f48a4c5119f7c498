namespace Dazidiro.Entities;

/// <summary>An entity without a place in the scene.</summary>
public class Entity : IEntity
{
    readonly ComponentsRepository components = new();

    public IReadOnlyCollection<IEntityComponent> Components => components.Components;
    public IEntityComponent? Find(int number) => components.Find(number);

    public IComponentsRepository Add(IEntityComponent component)
    {
        components.Add(component);
        return this;
    }

    public IComponentsRepository Remove(IEntityComponent component)
    {
        components.Remove(component);
        return this;
    }
}
