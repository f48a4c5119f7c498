/*
 * Keeps a running model for each usable boost of the savegame. The constructor makes them from
 * what is saved, and CreateBoost saves a new boost before it takes the same way through Add.
 * Boosts that have run out stay listed until ConsumeExhaustedBoosts takes them out of both
 * savegame and list.
 */
namespace Dazidiro.Economy;

public interface ITimedBoostCollectionModel
{
    IReadOnlyReactiveCollection<ITimedBoostModel> All { get; }
    void CreateBoost(TimedBoostType type, TimeSpan duration);
    IEnumerable<ITimedBoostModel> GetExhaustedBoosts();

    /// <summary>Takes them away: the time in which they ran has been paid.</summary>
    void ConsumeExhaustedBoosts();
}

public sealed class TimedBoostCollectionModel : ITimedBoostCollectionModel
{
    readonly ITimedBoostCollectionPersistence persistence;
    readonly ITimedBoostModelFactory factory;
    readonly ReactiveCollection<ITimedBoostModel> all;

    public TimedBoostCollectionModel(ITimedBoostCollectionPersistence persistence, ITimedBoostModelFactory factory, ILogger logger, IDisposer disposer)
    {
        this.persistence = persistence;
        this.factory = factory;
        all = new ReactiveCollection<ITimedBoostModel>().AddTo(disposer);
        foreach (var boost in persistence.All)
        {
            // A boost of unknown type gets no model, but its entry stays in the savegame.
            if (Enum.IsDefined(boost.Type)) Add(boost);
            else logger.Error("Boost {0} of the savegame has an unknown type: {1}", boost.Id, boost.Type);
        }
    }

    public IReadOnlyReactiveCollection<ITimedBoostModel> All => all;

    public void CreateBoost(TimedBoostType type, TimeSpan duration) => Add(persistence.Create(type, duration));
    /// <summary>
    /// The query is lazy and looks at the boosts anew each time it is enumerated.
    /// </summary>
    public IEnumerable<ITimedBoostModel> GetExhaustedBoosts() => all.Where(boost => boost.IsExhausted);

    public void ConsumeExhaustedBoosts()
    {
        // The copy is needed because the loop removes from the collection that the query reads.
        foreach (var boost in GetExhaustedBoosts().ToArray())
        {
            persistence.Remove(boost.Id);
            boost.Dispose();
            all.Remove(boost);
        }
    }

    void Add(ITimedBoostPersistence boost)
    {
        var model = factory.Create(boost);
        // Comes before Add, so whoever watches the collection gets a boost whose stat is already
        // registered, unless it is exhausted.
        model.Initialize();
        all.Add(model);
    }
}
