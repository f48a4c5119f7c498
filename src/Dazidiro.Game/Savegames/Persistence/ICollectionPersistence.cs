/*
 * Offers readers the persistences alone, but writers both underlying lists, which they must then
 * keep in step themselves.
 */
namespace Dazidiro.Savegames;

public interface IReadOnlyCollectionPersistence<out TPers>
{
    IReadOnlyList<TPers> All { get; }
}

public interface ICollectionPersistence<TPers, TSave> : IReadOnlyCollectionPersistence<TPers>
{
    IReadOnlyList<TPers> AddRange(IEnumerable<TSave> savegames);
    TPers Add(TSave savegame);
    List<TPers> Persistences { get; }
    List<TSave> Savegames { get; }
}
