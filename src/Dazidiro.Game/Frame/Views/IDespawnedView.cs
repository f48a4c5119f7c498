namespace Dazidiro.Frame;

/// <summary>A view that has something to end when it goes back to its pool.</summary>
public interface IDespawnedView
{
    void DespawnView();
}
