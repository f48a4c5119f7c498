namespace Dazidiro.Entities;

/// <summary>The systems of each phase, by execution order, then in the order in which they came.</summary>
sealed class EntitySystemsRepository
{
    readonly List<IEntitySystem>[] systems = [[], [], []];

    public List<IEntitySystem> this[TickType type] => systems[(int)type];

    public void Sort(TickType type)
    {
        var list = this[type];
        IEntitySystem[] sorted = [.. list.OrderBy(system => system.ExecutionOrder)];
        list.Clear();
        list.AddRange(sorted);
    }
}
