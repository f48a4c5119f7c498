namespace Dazidiro.Savegames;

public sealed class TutorialCollectionSavegame : CollectionSavegame<TutorialSavegame>;

public sealed class TutorialSavegame
{
    public TutorialId TutorialId;
    public TutorialExecutionState State;
    public int CurrentStepIndex;
}
