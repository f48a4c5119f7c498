/*
 * Carries load errors from SavegameLoaderService to whoever subscribes. The subject replays
 * nothing, so a listener must subscribe before loading starts or it misses the error.
 */
using System.Reactive.Subjects;

namespace Dazidiro.Savegames;

/// <summary>Tells the player why there is no savegame; a panel listens.</summary>
public interface ISavegameLoadingErrorPanelTrigger
{
    IObservable<ILoadError> OnError { get; }
    void OpenErrorPanel(ILoadError error);
}

public sealed class SavegameLoadingErrorPanelTrigger(IDisposer disposer) : ISavegameLoadingErrorPanelTrigger
{
    readonly Subject<ILoadError> onError = new Subject<ILoadError>().AddTo(disposer);

    public IObservable<ILoadError> OnError => onError;

    public void OpenErrorPanel(ILoadError error) => onError.OnNext(error);
}
