using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;

namespace Dazidiro.Tutorial;

/// <summary>However the first tutorial ends, there is a place for a job: without one the game would stand still.</summary>
public sealed class FirstJobHook(ITutorialCollectionPersistence tutorials, IGameItemCollectionModel gameItems, IDisposer disposer) : IInitializable
{
    public void Initialize() => tutorials[TutorialId.StartGame].IsCompleted.IfTrue().Subscribe(_ =>
    {
        var slots = gameItems[GameItemType.MissionSlot, 0];
        if (!slots.HasAny.Value) slots.SetAmount(1);
    }).AddTo(disposer);
}
