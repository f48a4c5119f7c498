namespace Dazidiro.Frame;

/// <summary>A view that must be as new whenever a pool hands it out.</summary>
public interface IPooledView
{
    void ResetView();
}
