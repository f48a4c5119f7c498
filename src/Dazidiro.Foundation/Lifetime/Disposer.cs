namespace Dazidiro.Foundation;

/// <summary>The scope of one context, with a name for the log.</summary>
public sealed class Disposer(ILogger logger, DisposerType type, string optionalIdentifier = "") : DisposalScope
{
    public DisposerType Type => type;

    protected override void Report(IDisposable item, Exception e) =>
        logger.Error("Scope {0} {1}: {2} failed to end", e, type, optionalIdentifier, item.GetType().Name);
}
