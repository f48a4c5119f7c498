using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>F1 opens and closes the console, or brings it back where it was hidden.</summary>
public sealed class DebugConsoleController(IDebugConsole console, HideUIModel hideUI, UiTree tree, UserInput input, ILogger logger, IDisposer disposer)
    : ITickable
{
    readonly ICustomLifecycle opening = CustomLifecycle.Create(disposer);
    DebugConsoleView? view;
    CheatSearch search;

    public void Tick()
    {
        if (!input.WasPressed(Key.F1)) return;
        if (!hideUI.ShowDebugUI.Value) hideUI.ToggleDebug();
        else if (view is null) Open();
        else Close();
    }

    void Open()
    {
        search = CheatSearch.All;
        view = tree[UiLayer.Debug].Add(new DebugConsoleView(Run, Search, Close));
        opening.OnDisposal(view.Destroy);
        Observable.Interval(TimeSpan.FromSeconds(0.5), MainThread.UnscaledScheduler).SubscribeBlind(view.Refresh).AddTo(opening);
        console.Containers.ObserveCountChanged(notifyCurrentCount: true).SubscribeBlind(List).AddTo(opening);
    }

    void Close()
    {
        view = null;
        opening.Reset();
    }

    void Search(CheatSearch search)
    {
        this.search = search;
        List();
    }

    void List() => view?.Show(console.Options.Where(search.IsMatch));

    void Run(CheatOption option, string value)
    {
        try
        {
            option.Run(value);
            if (view is not null) view.Message = "";
        }
        catch (Exception e)
        {
            if (view is not null) view.Message = e.Message;
            if (e is not FormatException) logger.Error("The cheat {0} failed", e, option.Path);
        }
        view?.Refresh();
    }
}
