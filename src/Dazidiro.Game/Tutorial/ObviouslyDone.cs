/*
 * Looks once, at initialisation, for signs of earlier play and writes Completed into the
 * persistence of the tutorials which that play makes needless.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;

namespace Dazidiro.Tutorial;

/// <summary>Whoever played before anybody explained anything does not begin again: what he has done counts as explained.</summary>
public sealed class ObviouslyDone(
    ITutorialCollectionPersistence tutorials, IGameItemCollectionModel gameItems, ICurrentStage currentStage)
    : IInitializable
{
    public void Initialize()
    {
        // A mission slot is the sign of earlier play. Without one the player is new, and if
        // StartGame is already completed or skipped nothing is touched.
        if (tutorials[TutorialId.StartGame].IsCompleted.Value || !gameItems[GameItemType.MissionSlot, 0].HasAny.Value) return;
        Complete(TutorialId.StartGame);
        // In Stage_1 this completes Investments but not the two below, which need a later stage.
        if (currentStage.CurrentId.Value > StageId.Stage_0) Complete(TutorialId.Investments);
        if (currentStage.CurrentId.Value > StageId.Stage_1)
            foreach (var id in (ReadOnlySpan<TutorialId>)[TutorialId.Maintenance, TutorialId.Managers]) Complete(id);
    }

    void Complete(TutorialId id) => tutorials[id].State.Value = TutorialExecutionState.Completed;
}
