using System.Diagnostics;

namespace Dazidiro.Foundation;

/// <summary>Named after whoever adds to it first: one that is injected is made by the container, which says nothing about its owner.</summary>
sealed class CustomLifecycleDebugDecorator(ICustomLifecycle lifecycle) : ICustomLifecycle
{
    public string Name { get; private set; } = "";
    public StackTrace? Source { get; private set; }
    public DateTimeOffset? LatestReset { get; private set; }

    public void Add(IDisposable disposable)
    {
        if (Source is null) Name = CustomLifecycleDebug.NameOf(Source = new(skipFrames: 1, fNeedFileInfo: true));
        lifecycle.Add(disposable);
    }

    public void Reset()
    {
        LatestReset = MainThread.Scheduler.Now;
        lifecycle.Reset();
    }

    public void SetParentDisposer(IDisposer parent) => lifecycle.SetParentDisposer(parent);
}
