using Dazidiro.Cheats;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

/// <summary>Somebody who plays with the mouse alone: he looks once a second, and presses what can be pressed.</summary>
sealed class MousePlayer(PlayedGame game)
{
    const int SecondsBetweenVisitsToTheTeam = 20, MostLevelsAtOnce = 12;

    SensibleShopper shopper = Think(game);
    int seconds;

    /// <summary>Everything that he has pressed, by name, and how often.</summary>
    public Dictionary<string, int> Pressed { get; } = [];

    /// <summary>Goes home for a while. What came in without him waits at the door.</summary>
    public void Leave(TimeSpan away)
    {
        game.Restart(away);
        shopper = Think(game);
    }

    public void Play(TimeSpan time)
    {
        for (var end = game.Time.GetUtcNow() + time; game.Time.GetUtcNow() < end; game.Run(TimeSpan.FromSeconds(1)))
        {
            seconds++;
            if (TakeWhatIsGiven()) continue;
            shopper.LookRound();
            if (seconds % SecondsBetweenVisitsToTheTeam == 0) LookAfterTheTeam();
            else Shop();
        }
    }

    /// <returns>Whether something had to be looked at first.</returns>
    bool TakeWhatIsGiven() =>
        TryPress("IdleCurrency/Claim") || TryPress("DefaultFeedback/Continue") || TryPress("ToolboxFeedback/Close") || TryPress("ToolboxFeedback/Box")
        || IsAnythingElseOpen() || TryPress("Missions/Complete") || TryPress("CompleteMilestone");

    void LookAfterTheTeam()
    {
        if (!TryPress("OpenCardCollection")) return;
        foreach (var tab in new[] { "Managers", "Trucks" })
        {
            TryPress($"Tab.{tab}");
            game.Run(TimeSpan.FromSeconds(0.5));
            var marked = game.Resolve<Engine.Interface.UiTree>().Find($"CardCollection/{tab}")?.GetAll<CollectionCardButton>()
                .Where(card => card.View.Card.Mark != CardMark.None).Select(card => card.Name).ToArray() ?? [];
            foreach (var card in marked) Train(card, tab == "Managers" ? "ManagerUpgrade" : "SuperTruckUpgrade");
        }
        Press("CardCollection/Close");
        game.Run(TimeSpan.FromSeconds(0.5));
        foreach (var garage in game.Tappable.Where(name => name.StartsWith("FreePlace", StringComparison.Ordinal)).ToArray()) SendClassicTo(garage);
        if (game.Tappable.FirstOrDefault(name => name.StartsWith("Truck.", StringComparison.Ordinal)) is { } truck) TryPress(truck);
        if (game.Resolve<Economy.IInvestmentCollectionModel>().AvailableInvestments.Any(project => project.CanPurchase.Value) && TryPress("OpenInvestment"))
        {
            game.Run(TimeSpan.FromSeconds(0.5));
            if (!TryPress("Investment/Buy")) TryPress("Investment/Close");
            game.Run(TimeSpan.FromSeconds(0.5));
        }
    }

    void Train(string card, string panel)
    {
        if (!TryPress($"CardCollection/{card}")) return;
        game.Run(TimeSpan.FromSeconds(0.5));
        for (var i = 0; i < MostLevelsAtOnce; i++)
            if (!TryPress($"{panel}/Promote") && !TryPress($"{panel}/Upgrade")) break;
        Press($"{panel}/Close");
        game.Run(TimeSpan.FromSeconds(0.5));
    }

    void SendClassicTo(string garage)
    {
        if (!TryPress(garage)) return;
        game.Run(TimeSpan.FromSeconds(0.5));
        var free = game.Resolve<ISuperTruckCollectionModel>().Trucks.Value.First(truck => truck.IsUnlocked.Value && !truck.IsAssigned.Value);
        Press($"Classic.{free.Id}/Assign");
        Press("TruckAssignment/Close");
        game.Run(TimeSpan.FromSeconds(0.5));
    }

    /// <summary>He taps the station that he wants, and presses its button as long as it is green.</summary>
    void Shop()
    {
        if (shopper.Choose(game.Resolve<Economy.IStageCurrencyProvider>()[CurrencyType.Cash].Amount.Value) is not var (station, level)) return;
        var isOpen = station.UnlockModel.IsUnlocked.Value;
        if (isOpen ? !station.UpgradeModel.CanUpgrade.Value : !station.UnlockModel.CanUnlock.Value) return;
        if (!TryPress($"{station.StationType}.{station.Id}")) return;
        game.Run(TimeSpan.FromSeconds(0.4));
        if (!isOpen) TryPress("StationUpgrade/Unlock/Open");
        for (var i = 0; i < MostLevelsAtOnce && isOpen && station.Level.Value < level && station.UpgradeModel.CanUpgrade.Value; i++)
            TryPress("StationUpgrade/MainStats/Upgrade");
        TryPress("StationUpgrade/Close");
        game.Run(TimeSpan.FromSeconds(0.6));
    }

    bool IsAnythingElseOpen() => game.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value;

    void Press(string name)
    {
        Pressed[name] = Pressed.GetValueOrDefault(name) + 1;
        game.Tap(name);
    }

    bool TryPress(string name)
    {
        var node = game.Resolve<Engine.Interface.UiTree>().Find(name);
        if (node is ReactiveButton { IsInteractable.Value: false } || !game.Tappable.Contains(name.Split('/')[^1])) return false;
        try
        {
            Press(name);
            return true;
        }
        catch (Exception e) when (e is InvalidOperationException or ArgumentException)
        {
            return false; // something lies over it
        }
    }

    static SensibleShopper Think(PlayedGame game) => (SensibleShopper)game.Resolve<Context>().Create(typeof(SensibleShopper));
}
