using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Testing;
using Dazidiro.Ui;

namespace Dazidiro.Events.Tests;

/// <summary>A player who has just come to One More Take.</summary>
sealed class EventYard(PlayedGame game) : IAsyncDisposable
{
    public PlayedGame Game => game;
    public double Tickets => Resolve<IStageCurrencyProvider>()[CurrencyType.RngCurrency].Amount.Value;

    public static EventYard Start()
    {
        var game = PlayedGame.Start();
        game.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.EventDazidiro].Unlock();
        game.Cheat("Event Scheduling/EndInSeconds", "36000");
        game.Cheat("Event Scheduling/AddEvent");
        game.RunUntil(() => game.Resolve<IPanelManagementService>().IsPanelOpen(typeof(EventDazidiroAnnouncementPanelView)));
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("EventDazidiroAnnouncement/Enter");
        game.RunUntil(() => game.Resolve<ICurrentStage>().CurrentId.Value == StageId.Event_WildWest && !game.Resolve<ILoadingScreenModel>().IsOffloading);
        game.Run(TimeSpan.FromSeconds(3));
        return new(game);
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
