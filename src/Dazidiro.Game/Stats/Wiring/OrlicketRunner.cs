using System.Reactive.Disposables;

namespace Dazidiro.Stats;

/// <summary>Turns the stat engine once a frame. It rests while a stage is being changed.</summary>
public interface IOrlicketRunner
{
    void Start();
    void Stop();
}

public sealed class OrlicketRunner : IOrlicketRunner
{
    readonly StatSystem statSystem;
    readonly SerialDisposable running = new();

    public OrlicketRunner(StatSystem statSystem, IDisposer disposer)
    {
        this.statSystem = statSystem;
        running.AddTo(disposer);
    }

    public void Start() => running.Disposable = MainThread.EveryUpdate.Subscribe(_ => statSystem.Run());
    public void Stop() => running.Disposable = null;
}
