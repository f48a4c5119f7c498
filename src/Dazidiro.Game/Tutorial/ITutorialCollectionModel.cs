namespace Dazidiro.Tutorial;

/// <summary>The tutorials of the level that is being played.</summary>
public interface ITutorialCollectionModel
{
    IReadOnlyCollection<ITutorialModel> All { get; }

    /// <exception cref="KeyNotFoundException">It is played in another level.</exception>
    ITutorialModel this[TutorialId id] { get; }

    /// <param name="model">A tutorial that can begin here.</param>
    /// <param name="disposer">Ends with it.</param>
    void RegisterTutorialModel(ITutorialModel model, IDisposer disposer);
}
