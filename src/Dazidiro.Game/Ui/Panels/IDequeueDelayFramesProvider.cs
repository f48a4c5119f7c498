namespace Dazidiro.Ui;

/// <summary>Bind one for another pause than the usual between the end of a panel and the next one that waits.</summary>
public interface IDequeueDelayFramesProvider
{
    int DelayFrames { get; }
}
