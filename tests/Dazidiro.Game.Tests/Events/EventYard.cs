using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Events.Tests;

/// <summary>A player in the film yard.</summary>
sealed class EventYard(PlayedGame game) : IAsyncDisposable
{
    public PlayedGame Game => game;
    public double Tickets => Resolve<IStageCurrencyProvider>()[CurrencyType.RngCurrency].Amount.Value;

    public static EventYard Start()
    {
        var yard = new EventYard(PlayedGame.Start());
        Task<bool> arrival = null!;
        var way = (StageSwitchModel)yard.Resolve<Context>().Create(typeof(StageSwitchModel));
        yard.Game.Do(() => arrival = way.SwitchToStage(StageId.Event_WildWest, persistAsLastStage: false));
        yard.Game.RunUntil(() => arrival.IsCompleted);
        foreach (var classic in (ReadOnlySpan<int>)[16, 17, 18])
            yard.Game.Do(() => yard.Resolve<IGameItemCollectionModel>()[GameItemType.TruckCard, classic].AddAmount(1));
        yard.Game.Run(TimeSpan.FromSeconds(3));
        return yard;
    }

    public T Resolve<T>() where T : notnull => game.Resolve<T>();

    public void Give(CurrencyType type, double amount) => Game.Do(() => Resolve<IStageCurrencyProvider>()[type].SetAmount(amount));

    /// <summary>The raffle wheel.</summary>
    public void Open()
    {
        Game.Tap("OpenLuckyWheel");
        Game.Run(TimeSpan.FromSeconds(1));
    }

    public ValueTask DisposeAsync() => game.DisposeAsync();
}
