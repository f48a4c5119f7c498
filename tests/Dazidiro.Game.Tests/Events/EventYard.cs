using Dazidiro.Economy;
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
        yard.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        yard.Game.Cheat("Event Scheduling/StartInSeconds", "0");
        yard.Game.Cheat("Event Scheduling/EndInSeconds", "1000000");
        yard.Game.Cheat("Event Scheduling/AddEvent");
        yard.Game.Run(TimeSpan.FromSeconds(2));
        Task arrival = null!;
        var entrance = yard.Resolve<EventYardEntrance>();
        var current = yard.Resolve<IEventDazidiroFeatureModel>().Current.Value.Single();
        yard.Game.Do(() => arrival = entrance.Enter(current));
        yard.Game.RunUntil(() => arrival.IsCompleted);
        yard.Game.Do(yard.Resolve<IPanelManagementService>().CloseAllPanels);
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
