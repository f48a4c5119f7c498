/*
 * Runs the feature unlocking in a small context instead of a whole game. The nested Player stands
 * in for the current stage, the completed missions and the remote configuration, while the
 * savegame object shows the outcome. Start builds the context, so a test fills the savegame and
 * the remote conditions before it, and changes mission or stage after it. The unlocker reacts to
 * those changes by itself.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;
using Dazidiro.Tests;

namespace Dazidiro.Frame.Tests;

public sealed class FeatureUnlockTests : IDisposable
{
    readonly Player player = new();
    readonly FeatureUnlockCollectionSavegame savegame = new();
    readonly TestLogger logger = new();
    Context? game;

    /// <summary>
    /// Nothing to dispose if a test fails before Start.
    /// </summary>
    public void Dispose() => game?.Dispose();

    [Fact]
    public void A_new_player_has_nothing_but_soon_more()
    {
        Start();
        // Starting adds a locked record for each known feature, in the order of the enum.
        Assert.Equal(Enum.GetValues<FeatureId>().Except([FeatureId.Unknown]), savegame.Savegames.Select(record => record.FeatureId));
        Assert.Empty(Unlocked);

        player.Completed.Add(0);
        player.Completed.Add(10); // also stands for the ones before it
        Assert.Equal([FeatureId.Shop, FeatureId.CurrencyPerSecond, FeatureId.HudProductionTimedBoost], Unlocked);

        player.Stage.Value = StageId.Stage_1; // whatever was left to do in the first junkyard
        Assert.Contains(FeatureId.Investment, Unlocked);
        Assert.Contains(FeatureId.Maintenance, Unlocked);
        Assert.DoesNotContain(FeatureId.Workers, Unlocked); // by hand only
        Assert.Empty(logger.Errors);
    }

    /// <summary>
    /// The remote trigger takes the place of the shipped one, and the savegame holds the state
    /// before. Always unlocks what was locked, Never locks what was already unlocked, and
    /// TriggerManually leaves an unlocked feature as it was. The remote condition names only a
    /// trigger, without a mission or stage.
    /// </summary>
    [Theory]
    [InlineData(TriggerType.Always, false, true)]
    [InlineData(TriggerType.Never, true, false)]
    [InlineData(TriggerType.TriggerManually, true, true)]
    [InlineData(TriggerType.CompleteMission, false, false)] // the shipped condition says which
    [InlineData(TriggerType.ReachStage, false, false)] // no condition anywhere
    public void The_maker_changes_a_condition_from_afar(TriggerType trigger, bool before, bool after)
    {
        savegame.Savegames.Add(new() { FeatureId = FeatureId.Shop, IsUnlocked = before });
        savegame.Savegames.Add(new()); // written by a newer version that knows more features
        // A second blank record has the same id as the first, so a duplicate must not stop the
        // start either.
        savegame.Savegames.Add(new());
        player.Remote = new() { Conditions = [new() { FeatureId = FeatureId.Shop, TriggerType = trigger }] };

        Start();

        Assert.Equal(after, savegame.Savegames.Single(record => record.FeatureId == FeatureId.Shop).IsUnlocked);
    }

    /// <summary>
    /// Evaluated anew at each use, so it follows the savegame as features unlock. The order is that
    /// of the records.
    /// </summary>
    IEnumerable<FeatureId> Unlocked => savegame.Savegames.Where(record => record.IsUnlocked).Select(record => record.FeatureId);

    void Start() => game = Context.Start(null, "Game", binder =>
    {
        binder.BindDisposers(DisposerType.Game);
        binder.Instance(logger);
        binder.Instance(player);
        binder.Bind<FeatureUnlockCollectionPersistence>().With(savegame);
        binder.Bind<PersistenceFactory<FeatureUnlockSavegame, FeatureUnlockPersistence>>();
        binder.Install<FeatureUnlockInstaller>();
    });

    /// <summary>
    /// One object plays three services, so a test changes the stage, the missions or the
    /// configuration in a single place.
    /// </summary>
    sealed class Player : ICurrentStage, ICompletedMissions, IRemoteConfigService
    {
        public ReactiveProperty<StageId> Stage { get; } = new(StageId.Stage_0);
        public ReactiveCollection<int> Completed { get; } = [];
        public FeatureUnlockConditionCollectionRemoteConfig? Remote { get; set; }

        public IReadOnlyReactiveProperty<StageId> CurrentId => Stage;
        public IReadOnlyReactiveCollection<int> Of(StageId stageId) => Completed;

        /// <summary>
        /// Gives one value on subscribing and never completes, like a configuration that stays as
        /// it is. Remote is looked at when the method is called, so it has to be set before Start.
        /// If it is null or of another type than T, the caller gets his own default.
        /// </summary>
        public IObservable<T> GetRemoteConfig<T>(string dataType, T defaultValue, bool initializeMissingProperties) =>
            Observable.Never<T>().StartWith(Remote is T remote ? remote : defaultValue);

        /// <summary>
        /// Throws so that code which starts to use this overload is noticed instead of getting a
        /// made-up answer.
        /// </summary>
        public IObservable<T> GetRemoteConfig<T>(string dataType, Func<T> defaultValue, bool initializeMissingProperties) => throw new NotSupportedException();
        public IEnumerable<T> FindRemoteConfigs<T>(string dataType, bool initializeMissingProperties) => [];
        public T? FindRemoteConfig<T>(string configId, string dataType, bool initializeMissingProperties) => default;
    }
}
