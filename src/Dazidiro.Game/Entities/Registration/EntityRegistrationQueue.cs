namespace Dazidiro.Entities;

public enum EntityRegistrationEventType
{
    Add = 0,
    Disable = 1,
}

public readonly record struct EntityRegistrationEvent(EntityRegistrationEventType EventType, IEntity Entity);

/// <summary>
/// Requests in the order in which they came, at most one for each entity: a newer one takes the older one's place in
/// the line. What does not fit into the ring waits behind it and is never lost.
/// </summary>
public sealed class EntityRegistrationQueue(IEntityRegistrationConfig config, ILogger logger)
{
    readonly EntityRegistrationEvent[] eventsBuffer = new EntityRegistrationEvent[Math.Max(2, config.EntityEventsBufferSize)];
    readonly Queue<EntityRegistrationEvent> pendingEventsOverflowQueue = new();
    int blockStartIndex, blockEndIndex;

    public bool HasNext => blockStartIndex != blockEndIndex;

    bool IsFull => Increment(blockEndIndex) == blockStartIndex;

    public void Enqueue(EntityRegistrationEvent incoming)
    {
        if (IsFull)
        {
            if (pendingEventsOverflowQueue.Count == 0) DEBUG_Log($"More than {eventsBuffer.Length - 1} entities come or go at once: the others wait");
            pendingEventsOverflowQueue.Enqueue(incoming);
            return;
        }
        for (var slot = blockStartIndex; slot != blockEndIndex; slot = Increment(slot))
        {
            if (eventsBuffer[slot].Entity != incoming.Entity) continue;
            eventsBuffer[slot] = incoming;
            return;
        }
        eventsBuffer[blockEndIndex] = incoming;
        blockEndIndex = Increment(blockEndIndex);
    }

    public EntityRegistrationEvent Dequeue()
    {
        var next = eventsBuffer[blockStartIndex];
        eventsBuffer[blockStartIndex] = default;
        blockStartIndex = Increment(blockStartIndex);
        while (pendingEventsOverflowQueue.Count > 0 && !IsFull) Enqueue(pendingEventsOverflowQueue.Dequeue());
        return next;
    }

    /// <summary>For whoever builds levels; players' logs stay without it.</summary>
    void DEBUG_Log(string message) => logger.Log(LogLevel.Debug, message);

    int Increment(int slot) => (slot + 1) % eventsBuffer.Length;
}
