using Dazidiro.Common;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Testing;

/// <summary>The first junkyard with its four free stations open.</summary>
public sealed class PlayedYard(PlayedGame game) : IAsyncDisposable
{
    public PlayedGame Game => game;
    public double Cash => Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount.Value;
    public IIdleCurrencyModel IdleCash => Resolve<IIdleCurrencyCollectionModel>()[CurrencyType.Cash];

    /// <summary>What it earns, as the economy estimates it.</summary>
    public double Income => IdleCash.AmountPerSecond.Value;

    /// <summary>What time away has brought, in seconds of income.</summary>
    public double SecondsOffered => IdleCash.UnclaimedAmount.Value / Income;

    public static async Task<PlayedYard> Start(bool withTrucks = true, string? contentFolder = null)
    {
        var yard = new PlayedYard(PlayedGame.Start(contentFolder: contentFolder));
        yard.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.CurrencyPerSecond].Unlock();
        foreach (var type in new[] { StationType.PickUp, StationType.DropOff, StationType.Recycle }) yard.Open(type);
        if (withTrucks) yard.Open(StationType.Garage);
        yard.Game.Run(TimeSpan.FromMinutes(1));
        return yard;
    }

    public void Open(StationType type)
    {
        game.Do(() => Resolve<IAllStationsCollectionModel>()[type, 0].UnlockModel.TryUnlock()); // a garage's trucks leave one by one
        Settle();
    }

    public T Resolve<T>() where T : notnull => game.Resolve<T>();

    public void GoTo(StageId stage)
    {
        Task<bool> arrival = null!;
        var way = (StageSwitchModel)Resolve<Context>().Create(typeof(StageSwitchModel));
        game.Do(() => arrival = way.SwitchToStage(stage, persistAsLastStage: false));
        game.RunUntil(() => arrival.IsCompleted);
        Settle();
    }

    public void ComeBackAfter(TimeSpan away)
    {
        game.Restart(away);
        Settle();
    }

    public void KillAndComeBackAfter(TimeSpan away)
    {
        Resolve<AsyncLocalSavegameFileWriter>().Finish(); // minutes pass here faster than the disk writes
        game.KillAndRestart(away);
        Settle();
    }

    public void Save() => Game.Do(Resolve<ISavegameScheduler>().SaveAll);

    /// <summary>The cash that came at once while something happened, beside what the workshops pay.</summary>
    public double GreatestGain(Action action)
    {
        var greatest = 0d;
        using (Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount.RegisterIncreaseDelta().Subscribe(gain => greatest = Math.Max(greatest, gain)))
            game.Do(action);
        return greatest;
    }

    public ValueTask DisposeAsync() => game.DisposeAsync();

    void Settle() => game.Run(TimeSpan.FromSeconds(3));
}
