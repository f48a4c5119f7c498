namespace Dazidiro.Entities;

/// <summary>
/// The live entities of one level. Entities come and go only when the queue of changes is processed, so the sets that
/// systems walk through never change under them.
/// </summary>
public interface IWorld : IDisposable
{
    IReadOnlyCollection<IEntity> All { get; }
    void Add(IEntity entity);
    void Remove(IEntity entity);

    /// <summary>A live set, kept for the filter array itself: ask with the same array every time.</summary>
    HashSet<IEntity> GetBy(Type[] filter);
    void ProcessEventQueue();
}
