/*
 * Wraps each stored record in a persistence when it is constructed. The lists are not linked
 * afterwards: whoever adds a record later must add its persistence too, as CollectionPersistence
 * does.
 */
using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>One persistence for each record of a list, in the same order.</summary>
public class ReadOnlyCollectionPersistence<TPers, TSave> : AbstractPersistence, IReadOnlyCollectionPersistence<TPers>
{
    protected readonly CollectionSavegame<TSave> Savegame;
    protected readonly IFactory<TSave, TPers> PersistenceFactory;
    protected readonly List<TPers> Persistences;

    public ReadOnlyCollectionPersistence(CollectionSavegame<TSave> savegame, IFactory<TSave, TPers> factory, IDisposer disposer) : base(disposer)
    {
        Savegame = savegame;
        PersistenceFactory = factory;
        Persistences = savegame.Savegames.ConvertAll(factory.Create);
    }

    /// <summary>
    /// This is the live list, so a caller that holds it sees later additions.
    /// </summary>
    public virtual IReadOnlyList<TPers> All => Persistences;
}
