/*
 * Plays the game in rounds of a second, by looking at the tree of nodes and pressing what a mouse
 * could reach. Play first lets TakeWhatIsGiven deal with rewards, boxes, projects and jobs. Only a
 * round with nothing of that kind goes on to the shop or, now and then, to the team. Named presses
 * go through Press, which notes them in Pressed, and mostly through TryPress, which first checks
 * that the node can be hit. Leave restarts the game and needs a new shopper, since the shopper is
 * created from the context of the running game.
 */
using Dazidiro.Cheats;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

/// <summary>Somebody who plays with the mouse alone: he looks once a second, and presses what can be pressed.</summary>
sealed class MousePlayer(PlayedGame game)
{
    const int SecondsBetweenVisitsToTheTeam = 20, MostLevelsAtOnce = 12;

    SensibleShopper shopper = Think(game);
    /// <summary>
    /// Filled anew by HitsAt at each TryPress and read right after it, so nothing in it outlives
    /// one call.
    /// </summary>
    readonly List<UiHit> hits = [];
    int seconds;

    UiTree Tree => game.Resolve<UiTree>();

    /// <summary>What he has read on boxes.</summary>
    public HashSet<string> Seen { get; } = [];

    /// <summary>Names of what he has pressed.</summary>
    public HashSet<string> Pressed { get; } = [];

    /// <summary>Goes home for a while. What came in without him waits at the door.</summary>
    public void Leave(TimeSpan away)
    {
        game.Restart(away);
        shopper = Think(game);
    }

    public void Play(TimeSpan time)
    {
        // The end is measured on the game's clock, which the visits below move too, so the last
        // one may run a little over. The second at the end of a round also passes after continue,
        // which keeps a waiting player from standing still for ever.
        for (var end = game.Time.GetUtcNow() + time; game.Time.GetUtcNow() < end; game.Run(TimeSpan.FromSeconds(1)))
        {
            seconds++;
            // An open panel also counts as something given. He then lets the round pass and does
            // not reach for jobs or stations behind it.
            if (TakeWhatIsGiven()) continue;
            shopper.LookRound();
            // Counts rounds, also those spent on rewards. If round 20 goes to a reward, the team
            // has to wait until round 40.
            if (seconds % SecondsBetweenVisitsToTheTeam == 0) LookAfterTheTeam();
            else Shop();
        }
    }

    /// <returns>Whether something had to be looked at first.</returns>
    bool TakeWhatIsGiven() =>
        TryPress("IdleCurrency/Claim") || TryPress("MilestoneRewardFeedback/Continue") || TryPress("DefaultFeedback/Continue")
        || TryPress("ToolboxFeedback/Close") || OpenBox() || Build()
        || IsAnythingElseOpen() || TryPress("Missions/Complete") || TryPress("CompleteMilestone");

    bool OpenBox()
    {
        // Read before the tap, because the tap may change what the box says.
        if (Tree.Find("ToolboxFeedback") is not null) Seen.Add(game.TextOf("ToolboxFeedback"));
        return TryPress("ToolboxFeedback/Box");
    }

    void LookAfterTheTeam()
    {
        if (!TryPress("OpenCardCollection")) return;
        foreach (var tab in new[] { "Managers", "Trucks" })
        {
            TryPress($"Tab.{tab}");
            game.Run(TimeSpan.FromSeconds(0.5));
            // The names are copied before anything is opened, as Train runs the game and the tree
            // may change meanwhile. A tab that is not there gives an empty list.
            var marked = Tree.Find($"CardCollection/{tab}")?.GetAll<ManagerCollectionCardView>()
                .Where(card => card.CardView.Card.Mark != CardMark.None).Select(card => card.Name).ToArray() ?? [];
            foreach (var card in marked) Train(card, tab == "Managers" ? "ManagerUpgrade" : "SuperTruckUpgrade");
        }
        Press("CardCollection/Close");
        game.Run(TimeSpan.FromSeconds(0.5));
        for (var garage = 0; garage < 3; garage++) SendClassicTo($"FreePlace.{garage}");
        TryPress("Truck.0"); // hurry up
        // Opened only if something can be bought. Build finds the panel in the next rounds and
        // buys one project in each.
        if (game.Resolve<IInvestmentCollectionModel>().AvailableInvestments.Any(project => project.CanPurchase.Value)) TryPress("OpenInvestment");
    }

    /// <summary>The projects come back by themselves as long as something can be built.</summary>
    bool Build()
    {
        if (Tree.Find("Investment") is not UiNode panel) return false;
        // The green button is chosen by its state and tapped at its place, since its bare name
        // does not tell which project it belongs to. It therefore never gets into Pressed.
        if (panel.GetAll<PushButton>().FirstOrDefault(button => button.Name == "Buy" && button.IsInteractable.Value) is { } green)
            game.Resolve<Finger>().Tap(green.TouchPoint);
        else TryPress("Investment/Close");
        return true;
    }

    void Train(string card, string panel)
    {
        if (!TryPress($"CardCollection/{card}")) return;
        game.Run(TimeSpan.FromSeconds(0.5));
        // A star is tried before a level on every pass, and the loop ends early when neither can
        // be had.
        for (var i = 0; i < MostLevelsAtOnce; i++)
            if (!TryPress($"{panel}/Promote") && !TryPress($"{panel}/Upgrade")) break;
        Press($"{panel}/Close");
        game.Run(TimeSpan.FromSeconds(0.5));
    }

    void SendClassicTo(string garage)
    {
        if (!TryPress(garage)) return;
        game.Run(TimeSpan.FromSeconds(0.5));
        // First throws when no classic is free, so this relies on the place being open to a tap
        // only while there is one.
        var free = game.Resolve<ISuperTruckCollectionModel>().Trucks.Value.First(truck => truck.IsUnlocked.Value && !truck.IsAssigned.Value);
        Press($"Classic.{free.Id}/Assign");
        Press("TruckAssignment/Close");
        game.Run(TimeSpan.FromSeconds(0.5));
    }

    /// <summary>He taps the station that he wants, and presses its button as long as it is green.</summary>
    void Shop()
    {
        if (shopper.Choose(game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount.Value, played: 3600) is not var (station, level)) return;
        // Remembered from before the tap: a station that he has just unlocked gets no levels in
        // the same visit. An open one at level 10 with 30 as its goal gets at most 12 and stops at
        // 22.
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
        Pressed.Add(name);
        game.Tap(name);
    }

    /// <summary>Nothing happens to what is not there, gray, or under something else.</summary>
    bool TryPress(string name)
    {
        if (Tree.Find(name) is not UiNode node || node is ReactiveButton { IsInteractable.Value: false }) return false;
        Tree.HitsAt(node.TouchPoint, hits);
        // The topmost hit must be the node or something inside it. A label on the button is fine,
        // a popup over it is not.
        if (hits is not [var top, ..] || !IsPartOf(top.Node, node)) return false;
        Press(name);
        return true;
    }

    /// <summary>
    /// Climbs from the part towards the root. A node counts as part of itself, and running out of
    /// parents means no.
    /// </summary>
    static bool IsPartOf(UiNode? part, UiNode whole)
    {
        while (part is not null && part != whole) part = part.Parent;
        return part is not null;
    }

    static SensibleShopper Think(PlayedGame game) => (SensibleShopper)game.Resolve<Context>().Create(typeof(SensibleShopper));
}
