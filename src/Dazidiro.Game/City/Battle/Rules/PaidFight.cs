using System.Reactive.Linq;
using Dazidiro.Savegames;

namespace Dazidiro.City;

/// <summary>
/// A fight that the player has paid to go on with. It is never saved halfway, so until it is over nothing is: whoever quits
/// in the middle finds himself before he paid.
/// </summary>
public sealed class PaidFight
{
    readonly ISavegameScheduler savegameScheduler;
    bool isGoingOn;

    public PaidFight(ISavegameScheduler savegameScheduler, ICityCleanupPersistence persistence, IDispatcher dispatcher, IDisposer disposer)
    {
        this.savegameScheduler = savegameScheduler;
        persistence.HasWonBattle.IfTrue().SubscribeBlind(End).AddTo(disposer);
        dispatcher.OnAppQuit().Subscribe(_ => isGoingOn = false).AddTo(disposer);
        disposer.OnDisposal(End);
    }

    /// <summary>To be called before he pays.</summary>
    public void Begin()
    {
        savegameScheduler.SaveAll();
        savegameScheduler.Suspend();
        isGoingOn = true;
    }

    void End()
    {
        if (!isGoingOn) return;
        isGoingOn = false;
        savegameScheduler.Resume();
    }
}
