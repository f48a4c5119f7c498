namespace Dazidiro.Entities;

/// <summary>
/// Components by their own class and by every component interface of that class. Base classes are never keys, so a
/// query names either exactly what it wants or an interface.
/// </summary>
public sealed class ComponentsRepository : IComponentsRepository
{
    readonly HashSet<IEntityComponent> componentsRaw = [];
    IEntityComponent?[] byNumber = []; // see ComponentNumber

    public IReadOnlyCollection<IEntityComponent> Components => componentsRaw;

    public IEntityComponent? Find(int number) => (uint)number < (uint)byNumber.Length ? byNumber[number] : null;

    public IComponentsRepository Add(IEntityComponent component)
    {
        if (!componentsRaw.Add(component)) return this;
        foreach (var number in ComponentNumber.AllOf(component))
        {
            if (number >= byNumber.Length) Array.Resize(ref byNumber, number + 1);
            if (byNumber[number] is { } other) throw new ArgumentException($"{component} cannot be added beside {other}", nameof(component));
            byNumber[number] = component;
        }
        return this;
    }

    public IComponentsRepository Remove(IEntityComponent component)
    {
        if (!componentsRaw.Remove(component)) return this;
        foreach (var number in ComponentNumber.AllOf(component)) byNumber[number] = null;
        return this;
    }
}
