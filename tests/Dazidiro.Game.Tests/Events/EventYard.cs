/*
 * Puts a played game into the event stage so that a test can begin there. Start launches a game,
 * LetBegin unlocks the feature and schedules an event, and Enter travels to it. The order matters,
 * because Enter takes the one current event and throws if there is none. The wrapped game holds
 * all the state, and disposing the yard disposes that game.
 */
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
        LetBegin(yard.Game);
        yard.Enter();
        return yard;
    }

    public static void LetBegin(PlayedGame game)
    {
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        game.Cheat("Event Scheduling/StartInSeconds", "0");
        // The end lies 1,000,000 seconds ahead, about 11.6 days, so a test that pauses for 12 days
        // outlives the event.
        game.Cheat("Event Scheduling/EndInSeconds", "1000000");
        game.Cheat("Event Scheduling/AddEvent");
        game.Run(TimeSpan.FromSeconds(2));
    }

    /// <summary>After a start of the game, too, which always begins at home.</summary>
    public void Enter()
    {
        Game.Run(TimeSpan.FromSeconds(2));
        // Handed out of the callback so that RunUntil can poll the journey while the game goes on
        // running.
        Task arrival = null!;
        var entrance = Resolve<EventYardEntrance>();
        var current = Resolve<IEventDazidiroFeatureModel>().Current.Value.Single();
        Game.Do(() => arrival = entrance.Go(current));
        Game.RunUntil(() => arrival.IsCompleted);
        Game.Do(Resolve<IPanelManagementService>().CloseAllPanels);
        Game.Run(TimeSpan.FromSeconds(3));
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
