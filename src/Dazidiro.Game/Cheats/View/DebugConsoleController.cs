/*
 * Opens and closes the debug console and feeds its view. Tick reads the keys; Open creates the
 * view and ties it, a half-second refresh and the watch on the option containers to one lifecycle,
 * which Close resets. Search, Choose and GoBack are called by the view and end in List, which
 * works out what to show from the search and the visited stack. That stack and atHand outlive the
 * view, so the next opening starts in the last category.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>
/// F1 opens and closes the console, or brings it back where it was hidden. It begins where it was left, and knows what
/// was used last. F2 keeps the game as it is now, whatever is on the screen, for whoever looks into a fault later.
/// </summary>
public sealed class DebugConsoleController(
    IDebugConsole console, DebugLog log, HideUIModel hideUI, UiTree tree, UserInput input, ICameraViewPool cameras, ILogger logger, IDisposer disposer)
    : ITickable
{
    const string AtHand = "At hand";
    const int OptionsAtHand = 14, LogLines = 40;

    readonly ICustomLifecycle opening = CustomLifecycle.Create(disposer);

    /// <summary>What was used last, and before that what everybody needs first.</summary>
    readonly List<string> atHand =
    [
        "Game Items/$$ Give Me All Currencies $$", "Tutorials/SkipAll", "Missions/CompleteAllCurrentMissions", "Stages/Complete Current Stage",
        "Managers/Unlock All Managers", "Idle Cash/Set Idle Time", "Time Scale/x10", "Time Scale/x1", "Savegame/Open Panel", "Debug/Show Overlay",
    ];

    /// <summary>The categories in which the tester has been, the present one on top.</summary>
    readonly ReactiveStack<string> visited = new();

    DebugConsoleView? view;
    CheatSearch search;
    /// <summary>
    /// The log's count when its lines were last shown. Open sets it to -1, which no count equals,
    /// so a new view gets its lines even if nothing was logged meanwhile.
    /// </summary>
    int logSeen;

    string Category => visited.Count > 0 ? visited.Peek() : AtHand;

    public void Tick()
    {
        if (view is not null && input.WasPressed(Key.Escape))
        {
            input.Keep(Key.Escape);
            Close();
        }
        if (input.WasPressed(Key.F2)) CheatSavegamesController.SavegameFileFactory?.SaveCurrentGameToFile();
        if (!input.WasPressed(Key.F1)) return;
        if (hideUI.ShowDebugUI.Value) Toggle();
        else hideUI.ToggleDebug();
    }

    public void Toggle()
    {
        if (view is null) Open();
        else Close();
    }

    void Open()
    {
        (search, logSeen) = (CheatSearch.All, -1);
        // The view is assigned before the subscriptions, because List and Refresh return at once
        // without one.
        view = tree[UiLayer.Debug].Add(new DebugConsoleView(cameras, visited, Run, Search, Choose, GoBack, Close));
        view.StartTyping();
        view.AddTo(opening);
        Observable.Interval(TimeSpan.FromSeconds(0.5), MainThread.UnscaledScheduler).SubscribeBlind(Refresh).AddTo(opening);
        console.Containers.ObserveCountChanged(notifyCurrentCount: true).SubscribeBlind(List).AddTo(opening);
        Refresh();
    }

    void Close()
    {
        // Cleared first, so that a List or Refresh that still comes during the reset finds no view
        // and returns.
        view = null;
        opening.Reset();
    }

    void Search(CheatSearch search)
    {
        this.search = search;
        List();
    }

    void Choose(string category)
    {
        // Choosing the present category again pushes nothing, otherwise Back would seem to do
        // nothing for one press.
        if (category != Category) visited.Push(category);
        ShowCategory();
    }

    void GoBack()
    {
        // The view keeps its Back button active only while the stack holds something, so there is
        // an entry to pop.
        visited.Pop();
        ShowCategory();
    }

    void ShowCategory()
    {
        // Only the term is dropped and the search type stays. With a term left, List would go on
        // searching and ignore the category.
        search = search with { Term = "" };
        view?.ForgetSearch();
        List();
    }

    void List()
    {
        if (view is null) return;
        var options = console.Options.ToArray();
        // AtHand is put in by hand, so the loop below ends at the latest with an empty stack, when
        // Category falls back to it.
        string[] categories = [AtHand, .. options.Select(option => option.Category).Distinct()];
        while (!categories.Contains(Category)) visited.Pop(); // it has gone with its level
        var isSearching = search.Term.Length > 0;
        view.ShowCategories(categories, isSearching ? null : Category);
        if (isSearching) view.ShowOptions(options.Where(search.IsMatch));
        else if (Category != AtHand) view.ShowOptions(options.Where(option => option.Category == Category));
        else view.ShowOptions(atHand.Select(path => options.FirstOrEmpty(option => option.Path == path)).WhereIsPresent(), AtHand);
    }

    void Refresh()
    {
        if (view is null) return;
        view.Refresh();
        if (log.Count == logSeen) return;
        logSeen = log.Count;
        view.ShowLog(log.Last(LogLines).Reverse());
    }

    void Run(CheatOption option, string value)
    {
        // A path used again moves to the front instead of standing there twice. A new one makes 15
        // of 14, and the last, at index 14, goes. This happens before the run, so a cheat that
        // fails is remembered too.
        atHand.Remove(option.Path);
        atHand.Insert(0, option.Path);
        if (atHand.Count > OptionsAtHand) atHand.RemoveAt(OptionsAtHand);
        // Failures end in the logger and not in the view's callback, so Refresh below still runs.
        try
        {
            console.Run(option, value);
        }
        catch (FormatException e)
        {
            logger.Error(e.Message);
        }
        catch (Exception e)
        {
            logger.Error("The cheat {0} failed: {1}", e, option.Path, e.Message);
        }
        Refresh();
    }
}
