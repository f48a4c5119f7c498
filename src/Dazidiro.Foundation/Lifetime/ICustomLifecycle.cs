namespace Dazidiro.Foundation;

/// <summary>A disposal scope that can be emptied and used again, until its parent ends.</summary>
public interface ICustomLifecycle : IDisposer
{
    /// <summary>Ends everything that was added since the last reset.</summary>
    void Reset();

    /// <summary>Only once.</summary>
    void SetParentDisposer(IDisposer parent);
}
