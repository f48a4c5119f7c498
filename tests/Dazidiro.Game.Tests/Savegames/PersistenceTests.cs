/*
 * Checks how reactive properties and collections write through to plain savegame records, and how
 * a wrapper keeps one such record for each stage. The first test changes a Persistence before and
 * after its disposer ends. The second resolves PerStage from a small context and watches the
 * records in Section, which the test and the wrapper share.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Tests;

namespace Dazidiro.Savegames.Tests;

public sealed class PersistenceTests
{
    sealed class Record
    {
        public StageId StageId;
        public int Level = 3;
        public List<string> Names = ["a", "b", "a"];
    }

    sealed class Persistence : AbstractPersistence, IPerStagePersistence<Record>
    {
        public Persistence(Record savegame, IDisposer disposer) : base(disposer)
        {
            Savegame = savegame;
            // Counts the calls that reach the record, those during construction included.
            Level = CreateSyncedProperty(savegame.Level, value => { savegame.Level = value; Writes++; });
            Names = CreateSyncedCollection(savegame.Names);
        }

        public Record Savegame { get; }
        public StageId StageId => Savegame.StageId;
        public IReactiveProperty<int> Level { get; }
        public ReactiveCollection<string> Names { get; }
        public int Writes { get; private set; }
    }

    sealed class PerStage(CollectionSavegame<Record> savegame, IFactory<Record, Persistence> factory, IDisposer disposer)
        : PerStageCollectionPersistenceWrapper<Persistence, Record>(savegame, factory, disposer)
    {
        /// <summary>
        /// Level 1 differs from the initial 3 of a Record, so a test can tell a record made here
        /// from any other.
        /// </summary>
        protected override Record CreateSavegame(StageId stageId) => new() { StageId = stageId, Level = 1 };
    }

    readonly Disposer disposer = new(new TestLogger(), DisposerType.Game);

    [Fact]
    public void Every_change_reaches_the_record_until_the_scope_ends()
    {
        var record = new Record();
        var persistence = new Persistence(record, disposer);

        persistence.Level.Value = 4;
        persistence.Level.Value = 4;
        persistence.Names.Insert(0, "first");
        persistence.Names.Remove("a");

        Assert.Equal((4, 2), (record.Level, persistence.Writes));
        // The record has the same names but not the same order. From a, b, a the inserted name
        // goes to the end, although it was put at index 0, and Remove takes away the first a.
        Assert.Equal(["b", "a", "first"], record.Names);

        disposer.Dispose();
        // After the disposal the property still takes the 5 and the collection is still cleared,
        // but the record keeps its 4 and its three names.
        persistence.Level.Value = 5;
        persistence.Names.Clear();

        Assert.Equal((5, 4), (persistence.Level.Value, record.Level));
        Assert.Equal(3, record.Names.Count);
    }

    [Fact]
    public void A_stage_gets_its_record_when_first_asked_for_and_loses_it_for_good()
    {
        using var context = Context.Start(null, "Test", binder =>
        {
            binder.Instance(disposer);
            binder.Bind<PersistenceFactory<Record, Persistence>>();
            // The wrapper gets the very collection that the test holds, so its changes can be seen
            // in Section.
            binder.Bind<PerStage>().With(Section);
        });
        var stages = context.Resolve<PerStage>();

        var existing = stages.GetOrAdd(StageId.Stage_0);
        var added = stages.GetOrAdd(StageId.Stage_1);

        Assert.Equal((7, 1), (existing.Level.Value, added.Level.Value));
        Assert.Same(added, stages.GetOrAdd(StageId.Stage_1));
        Assert.Equal([StageId.Stage_0, StageId.Stage_1], Section.Savegames.Select(record => record.StageId));

        stages.RemoveAll(record => record.StageId == StageId.Stage_0);

        // Record is a class without its own equality, so this demands the same instance, not just
        // equal contents.
        Assert.Equal(added.Savegame, Assert.Single(Section.Savegames));
        // Level 1 shows a newly created record; the removed one had 7, and its persistence must
        // not be handed out again.
        Assert.Equal(1, stages.GetOrAdd(StageId.Stage_0).Level.Value);
    }

    /// <summary>
    /// Starts with one stage at level 7, a value that neither the initializer nor CreateSavegame
    /// gives.
    /// </summary>
    CollectionSavegame<Record> Section { get; } = new() { Savegames = [new() { StageId = StageId.Stage_0, Level = 7 }] };
}
