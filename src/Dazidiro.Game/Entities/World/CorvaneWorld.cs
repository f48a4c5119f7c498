namespace Dazidiro.Entities;

enum StructureEventOperation
{
    AddEntity = 0,
    RemoveEntity = 1,
}

readonly record struct StructureEvent(StructureEventOperation Operation, IEntity Entity);

public sealed class CorvaneWorld : IWorld
{
    readonly EntitiesRepository entities = new();
    readonly Queue<StructureEvent> eventQueue = new();

    public IReadOnlyCollection<IEntity> All => entities.All;
    public void Add(IEntity entity) => eventQueue.Enqueue(new(StructureEventOperation.AddEntity, entity));
    public void Remove(IEntity entity) => eventQueue.Enqueue(new(StructureEventOperation.RemoveEntity, entity));
    public HashSet<IEntity> GetBy(Type[] filter) => entities.GetBy(filter);

    /// <summary>Applies what was queued before the call; what is queued meanwhile waits for the next one.</summary>
    public void ProcessEventQueue()
    {
        for (var left = eventQueue.Count; left > 0; left--)
        {
            var (operation, entity) = eventQueue.Dequeue();
            if (operation == StructureEventOperation.AddEntity) entities.Add(entity);
            else entities.Remove(entity);
        }
    }

    /// <summary>Ends the scene nodes of all entities that have one, newest first.</summary>
    public void Dispose()
    {
        IEntity[] last = [.. entities.All];
        entities.Clear();
        for (var i = last.Length - 1; i >= 0; i--)
            if (last[i] is MonoEntity entity) entity.Destroy();
    }
}
