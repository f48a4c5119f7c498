using Dazidiro.Ads;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;
using Dazidiro.Savegames;
using Dazidiro.Simulation;
using Dazidiro.Stats;
using Dazidiro.Testing;

namespace Dazidiro.Economy.Tests;

/// <summary>The first junkyard, of which only the income counts: a crane, a sorter and a workshop that earn what the test says.</summary>
sealed class PlayedYard(PlayedGame game, double income) : IAsyncDisposable
{
    /// <summary>
    /// Null until the first Enter, and until then Resolve asks the game's own context. After a
    /// restart it still holds the old context until Enter replaces it.
    /// </summary>
    Context yard = null!;

    public PlayedGame Game => game;
    public Commercials Commercials { get; } = new();
    /// <summary>
    /// Enter alone passes this on to the registry, so a new value counts from the next Enter.
    /// </summary>
    public double Income { get; set; } = income;
    public double Cash => Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount.Value;
    public IIdleCurrencyModel IdleCash => Resolve<IIdleCurrencyCollectionModel>()[CurrencyType.Cash];

    public static async Task<PlayedYard> Start(double income)
    {
        var played = new PlayedYard(await PlayedGame.Start(), income);
        // Comes before Enter, so the feature is already unlocked when the models of the yard
        // start.
        played.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.CurrencyPerSecond].Unlock();
        played.Enter();
        return played;
    }

    public T Resolve<T>() where T : notnull => (yard ?? game.Resolve<Context>()).Resolve<T>();

    public void ComeBackAfter(TimeSpan away)
    {
        game.Restart(away);
        Enter();
    }

    /// <summary>
    /// Unlike ComeBackAfter this skips an orderly end, so only what was saved before counts. Call
    /// Save first where the latest state matters.
    /// </summary>
    public void KillAndComeBackAfter(TimeSpan away)
    {
        game.KillAndRestart(away);
        Enter();
    }

    public void Save()
    {
        // Asking for a save isn't enough: a kill right afterwards could come before the file is
        // written, so the writer has to finish first.
        Resolve<ISavegameScheduler>().SaveAll();
        Resolve<ISavegameFileWriter>().Finish();
    }

    public ValueTask DisposeAsync() => game.DisposeAsync();

    void Enter()
    {
        yard = Context.Start(game.Resolve<Context>(), "Yard", binder =>
        {
            binder.BindDisposers(DisposerType.SubContext, "Yard");
            binder.Instance(new Stations());
            // The same object goes into each new context, so a Result set by a test outlasts a
            // restart.
            binder.Instance(Commercials);
            binder.Install<IdleCashInstaller>();
            binder.Install<InstantCurrencyLevelInstaller>();
        });
        // The game runs before the stat is written and again after it, so a test begins with
        // models that have started and have had two seconds to react to Income.
        game.Run(TimeSpan.FromSeconds(0.5));
        Resolve<IStatRegistry>().UpdateOrRegisterStat(StageActiveCashCalculationModel.StatOf(StageId.Stage_0), Income);
        game.Run(TimeSpan.FromSeconds(2));
    }

    /// <summary>
    /// One open station answers for whatever type and id is asked for, so nothing here depends on
    /// the layout of a level.
    /// </summary>
    sealed class Stations : IAllStationsCollectionModel
    {
        readonly OpenStation station = new();

        public IReadOnlyList<IStationModel> All => [station];
        public IReadOnlyList<IStationModel> this[StationType stationType] => All;
        public IStationModel this[StationType stationType, int id] => station;
    }

    /// <summary>
    /// Is unlocked for good and serves as its own unlock model. The other members throw, so a test
    /// fails at once if the code for the income comes to read levels, costs or workers.
    /// </summary>
    sealed class OpenStation : IStationModel, IStationUnlockModel
    {
        public IReadOnlyReactiveProperty<bool> IsUnlocked { get; } = new ReactiveProperty<bool>(true);
        public IStationUnlockModel UnlockModel => this;

        int IStationModel.Id => throw new NotSupportedException();
        StationType IStationModel.StationType => throw new NotSupportedException();
        IReadOnlyReactiveProperty<int> IStationModel.Level => throw new NotSupportedException();
        IReadOnlyList<UpgradeableStatDTO> IStationModel.UpgradeableStats => throw new NotSupportedException();
        IStationUpgradeModel IStationModel.UpgradeModel => throw new NotSupportedException();
        IStationInvestmentModel IStationModel.InvestmentModel => throw new NotSupportedException();
        IStationWorkersModel IStationModel.WorkersModel => throw new NotSupportedException();
        IManagerModel IStationModel.ManagerModel => throw new NotSupportedException();
        IReadOnlyReactiveProperty<double> IStationUnlockModel.UnlockCost => throw new NotSupportedException();
        IReadOnlyReactiveProperty<bool> IStationUnlockModel.CanUnlock => throw new NotSupportedException();
        void IStationUnlockModel.TryUnlock() => throw new NotSupportedException();
    }
}

/// <summary>
/// Plays both the collection and the single commercial: the indexer returns the object itself for
/// any location, while AdLocation reports IdleCash whatever was asked for.
/// </summary>
sealed class Commercials : IRewardedVideoCollectionModel, IRewardedVideoModel
{
    /// <summary>
    /// Read at the moment of ShowAsync, so it can be changed between two commercials. Unset, it is
    /// the default value of the type.
    /// </summary>
    public RewardedVideoResult Result { get; set; }

    public IRewardedVideoModel this[AdLocation adLocation] => this;
    public AdLocation AdLocation => AdLocation.IdleCash;
    public IReadOnlyReactiveProperty<bool> IsAvailable { get; } = new ReactiveProperty<bool>(true);
    /// <summary>
    /// The task is already complete, so a caller that awaits it goes on without a delay. The
    /// context and the cancellation token are ignored.
    /// </summary>
    public Task<AdResponse> ShowAsync(IReadOnlyDictionary<string, object> context, CancellationToken cancellationToken) => Task.FromResult(new AdResponse(Result));
}
